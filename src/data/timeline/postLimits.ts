/** The longest text of a post, in UTF-16 code units. */
export const MAX_LENGTH = 1500;
/** The shortest text of an ordinary post, counted without spaces. */
export const MIN_LENGTH = 5;
/** Pictures that a post may have. */
export const IMAGE_LIMIT = 9;
export const MAX_TOPICS_LENGTH = 5;
