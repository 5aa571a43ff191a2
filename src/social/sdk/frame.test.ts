/** @jest-environment node */
import { decodeUtf8Base64, encodeUtf8Base64 } from './base64';
import { FrameFlag, MainCmd } from './codes';
import { SocialRequestError } from './errors';
import { decodeFrame, decodePayload, encodeFrame, encodePayload } from './frame';

const header = { aid: '12', token: 't', version: '1.7.3', streamid: '', rpcid: '1' };

test.each(['', 'abc', '装备 "a,b" 🐉', '\u007f\u0080\u07ff\u0800\uffff'])(
  'encodes %j as base64 of its UTF-8 bytes and back',
  (text) => {
    const base64 = Buffer.from(text).toString('base64');
    expect(encodeUtf8Base64(text)).toBe(base64);
    expect(decodeUtf8Base64(base64)).toBe(text);
  },
);

test.each(['e30', 'e3 0', '{}==', '/w==', '5aW='])('refuses %j', (text) => {
  expect(() => decodeUtf8Base64(text)).toThrow();
});

test.each([
  [MainCmd.SOCIAL_MESH, FrameFlag.KEEPALIVE, 'AQAB'],
  [MainCmd.SOCIAL_MESH, FrameFlag.FORBID_QUERY, 'AQAG'],
  [MainCmd.RQ_SOCIAL, FrameFlag.REQUEST, 'AwAA'],
])('routes main command %i with flag %i by %s', (mainCmd, flag, prefix) => {
  expect(encodeFrame(mainCmd, flag, header, { cmd: 0, payload: encodePayload() })).toBe(
    `${prefix},{"header":{"aid":"12","token":"t","version":"1.7.3","streamid":"","rpcid":"1"},` +
      '"body":{"cmd":0,"payload":"e30="}}',
  );
});

test('reads everything after the first comma', () => {
  const envelope = {
    header: { errormsg: 'a,b' },
    body: { cmd: 3, payload: encodePayload({ a: '好' }) },
  };
  const frame = decodeFrame(`x{,${JSON.stringify(envelope)}`);
  expect(frame).toEqual(envelope);
  expect(decodePayload(frame.body.payload)).toEqual({ a: '好' });
  expect(() => decodeFrame('x,{')).toThrow();
});

test('puts code, message and trace id into an error text', () => {
  expect(new SocialRequestError('Request Timeout', 408)).toMatchObject({
    message: 'code: 【omnizelkor】：【408】, msg: 【Request Timeout】, traceId: 【】',
    code: 408,
    payload: null,
  });
});
