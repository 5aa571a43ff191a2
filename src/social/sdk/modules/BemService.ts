/*
 * Two kinds of request share command number 0 here and are told apart by their frame flag alone;
 * the HTTP one encodes its body going out and decodes the answer coming back.
 */
import { decodeUtf8Base64, encodeUtf8Base64 } from '../base64';
import { FrameFlag, MainCmd } from '../codes';
import { makeSdkLogger } from '../logger';
import { SocialModule } from './SocialModule';

const logger = makeSdkLogger('ingamechat');

/** Relays HTTP requests through the socket and reports until when commands are banned. */
export class BemService extends SocialModule {
  constructor() {
    super(MainCmd.SOCIAL_MESH);
    logger.log('new bem-service');
  }

  protected addClientEventHandler(): void {
    // This main command has no pushes.
  }

  async httpRequest({ post_body, ...request }: Record<string, unknown>) {
    // A falsy `post_body`, such as 0, is left out of the payload altogether.
    const payload = post_body
      ? { ...request, post_body: encodeUtf8Base64(JSON.stringify(post_body)) }
      : request;
    // A reply without a payload rejects here, and a body that isn't JSON rejects in `JSON.parse`.
    const reply = await this.ask<{ response_body: string }>(0, payload, FrameFlag.HTTP_PROXY);
    return { ...reply, response_body: JSON.parse(decodeUtf8Base64(reply.response_body)) };
  }

  queryForbidCmdExpireAt(module: unknown, forbids: unknown) {
    return this.send(0, { module, forbids }, FrameFlag.FORBID_QUERY);
  }
}
