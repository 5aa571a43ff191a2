import { decodeUtf8Base64, encodeUtf8Base64 } from './base64';

/**
 * One message of the social service: a routing prefix, a comma, and a JSON envelope whose payload is
 * JSON again, as base64.
 */
export interface SocialFrame<Header> {
  header: Header;
  body: FrameBody;
}

export interface FrameBody {
  cmd: number;
  payload?: string;
  errorcode?: number;
  errormsg?: string;
}

export interface OutgoingHeader {
  aid: string;
  token: string;
  version: string;
  streamid: string;
  rpcid: string;
  metaData?: { 'retran-ack': string };
}

export interface IncomingHeader {
  /** The id of the answered request, or a push's own id. */
  rpcid?: string | number;
  streamid?: string;
  errorcode?: number;
  errormsg?: string;
  maincmd?: number;
  metaData?: { 'uber-trace-id'?: string; retran?: string; 'first-push-packet'?: string };
}

export type IncomingFrame = SocialFrame<IncomingHeader>;

export function encodePayload(payload: object = {}): string {
  return encodeUtf8Base64(JSON.stringify(payload));
}

/** The decoded payload, or null when there is none. */
export function decodePayload(payload: string | undefined): unknown {
  return payload ? JSON.parse(decodeUtf8Base64(payload)) : null;
}

export function encodeFrame(
  mainCmd: number,
  flag: number,
  header: OutgoingHeader,
  body: FrameBody,
): string {
  const prefix = encodeUtf8Base64(String.fromCharCode(mainCmd, mainCmd >> 8, flag));
  return `${prefix},${JSON.stringify({ header, body })}`;
}

/** Throws on an invalid frame. An error in the header may come without a body. */
export function decodeFrame(message: string): IncomingFrame {
  const { header, body } = JSON.parse(message.slice(message.indexOf(',') + 1));
  if (!header) throw new Error('Frame without a header');
  return { header, body: body ?? {} };
}
