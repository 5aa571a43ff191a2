/** The reward for the first entry. */
export enum FirstRewardStatus {
  UNDO = 0,
  /** Earned, to be claimed. */
  TODO = 1,
  DONE = 2,
}

/** The picture that the server generates for an entry. */
export enum MakeImgStatus {
  initial = -2,
  error = -1,
  going = 0,
  done = 1,
  timeout = 5,
}

export enum BestItemType {
  /** The editors' choice. */
  jingxuan = 1,
  /** The most popular. */
  renqi = 2,
}
