import { insteadOfFailure } from './activeLogin';
import { ECode } from './enums/replyCode';

/** Whether the app server accepted a command. No reply counts as refused. */
export const isAccepted = (reply: Promise<{ code: number }>): Promise<boolean> =>
  reply.then(({ code }) => code === ECode.OK).catch(insteadOfFailure(false));
