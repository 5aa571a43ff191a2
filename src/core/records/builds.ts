/** A build that the user saved into the game. */
export interface SaveHistoryRow {
  /** Deletes name the record by it. */
  id: string;
  /** The build's post. */
  messageId: string;
  /** Milliseconds. */
  saveTime: number;
  svrName: string;
  roleName: string;
  title: string;
  career: number;
  topics: string[];
  /** The build's card picture. */
  media: string;

  // Added by the app: the place in the cached pages.
  page?: number;
  pageIndex?: number;
}
