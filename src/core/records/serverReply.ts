/** The body of every app-server reply; `code` 200 is success. */
export interface ServerReply<Data = Record<string, unknown>> {
  code: number;
  message?: string;
  data?: Data;
}
