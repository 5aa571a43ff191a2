import { ECode } from './enums/replyCode';
import type { ServerReply } from './records/serverReply';

// Four ways to read a reply in a query. Each throws on a failure, so that it never reads as "empty".

/** Goes by the code: the data of an accepted command, or null if it has none. */
export function acceptedData<Data>(reply: ServerReply<Data>) {
  if (reply?.code !== ECode.OK) throw new Error(reply?.message);
  return reply.data ?? null;
}

/** For a record whose absence would read as no points, no invitations or no reward. */
export function acceptedRecord<Data>(reply: ServerReply<Data>) {
  const data = acceptedData(reply);
  if (!data) throw new Error('reply without data');
  return data;
}

/** Goes by the data: a reply without any is a failure, whatever its code. */
export function requiredData<Data>(reply: ServerReply<Data>) {
  if (!reply?.data) throw new Error(reply?.message);
  return reply.data;
}

/** Takes data under any code; a reply without any is a failure only if it was refused. */
export const optionalData = <Data>(reply: ServerReply<Data>) => reply?.data || acceptedData(reply);
