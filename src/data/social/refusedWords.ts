/** What the player is told when the service's word check holds a text back. */
export const REFUSED_WORDS = '内容包含敏感词，无法发布，请修改后重新发布';
