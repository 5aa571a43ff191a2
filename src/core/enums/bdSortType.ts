/** How a list of builds is sorted. */
export enum BD_SORT_TYPE {
  LASTEST = 0,
  HOT = 1,
  COMMENT = 2,
  LIKE = 3,
  FAVORITE = 4,
  SAVE_TO_GAME = 5,
}

export const BD_SORT_TYPE_TEXT: Record<BD_SORT_TYPE, string> = {
  [BD_SORT_TYPE.LASTEST]: '最新',
  [BD_SORT_TYPE.HOT]: '最热',
  [BD_SORT_TYPE.COMMENT]: '最多评论',
  [BD_SORT_TYPE.LIKE]: '最多点赞',
  [BD_SORT_TYPE.FAVORITE]: '最多收藏',
  [BD_SORT_TYPE.SAVE_TO_GAME]: '最多使用',
};
