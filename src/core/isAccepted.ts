import { ECode } from './enums/replyCode';

/** Whether the app server carried a command out. One that never got its answer counts as refused. */
export const isAccepted = (reply: Promise<{ code: number }>): Promise<boolean> =>
  reply.then(({ code }) => code === ECode.OK).catch(() => false);
