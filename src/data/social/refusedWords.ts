/** The message shown when the service's word filter blocks a text. */
export const REFUSED_WORDS = '内容包含敏感词，无法发布，请修改后重新发布';
