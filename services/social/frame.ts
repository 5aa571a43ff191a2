/** A command as it arrives, already decoded. */
export interface Request {
  main: number;
  flag: number;
  cmd: number;
  rpcid: string;
  token: string;
  /** Push ids that the client has received. */
  acked: string[];
  payload: Record<string, unknown>;
}

interface Envelope {
  header: {
    rpcid?: string | number;
    streamid?: string;
    token?: string;
    maincmd?: number;
    errorcode?: number;
    errormsg?: string;
    metaData?: Record<string, string>;
  };
  body: { cmd: number; payload?: string; errorcode?: number; errormsg?: string };
}

const encodePayload = (value: unknown) => Buffer.from(JSON.stringify(value)).toString('base64');

/** Null when the message is not a frame. */
export function readRequest(message: string): Request | null {
  const comma = message.indexOf(',');
  try {
    const prefix = Buffer.from(message.slice(0, comma), 'base64');
    const { header, body } = JSON.parse(message.slice(comma + 1)) as Envelope;
    const payload = body.payload && JSON.parse(Buffer.from(body.payload, 'base64').toString());
    return {
      main: prefix[0]! + prefix[1]! * 256,
      flag: prefix[2]!,
      cmd: body.cmd,
      rpcid: String(header.rpcid ?? ''),
      token: String(header.token ?? ''),
      acked: header.metaData?.['retran-ack']?.split(',') ?? [],
      payload: payload || {},
    };
  } catch {
    return null;
  }
}

/** The client doesn't read a reply's prefix. A payload is inserted as is: base64 needs no escaping. */
function write(envelope: Envelope, payload?: string): string {
  const text = `AAAA,${JSON.stringify(envelope)}`;
  return payload ? `${text.slice(0, -2)},"payload":"${payload}"}}` : text;
}

export interface Refused {
  code: number;
  message: string;
  inHeader?: boolean;
}

let traces = 0;

export function replyFrame(
  request: Request,
  streamid: string,
  payload: unknown,
  refused?: Refused,
): string {
  const error = refused && { errorcode: refused.code, errormsg: refused.message };
  const trace = (++traces).toString(16).padStart(16, '0');
  return write(
    {
      header: {
        rpcid: request.rpcid,
        streamid,
        metaData: { 'uber-trace-id': trace },
        ...(refused?.inHeader && error),
      },
      body: { cmd: request.cmd, ...(!refused?.inHeader && error) },
    },
    payload == null ? undefined : encodePayload(payload),
  );
}

export interface Push {
  main: number;
  cmd: number;
  payload?: unknown;
}

/** A server push, resent until its id is acknowledged. */
export function pushFrame(id: number, streamid: string, push: Push): string {
  return write(
    {
      header: { rpcid: id, streamid, maincmd: push.main, metaData: { retran: '1' } },
      body: { cmd: push.cmd },
    },
    encodePayload(push.payload ?? {}),
  );
}
