// Words that the content check refuses.
const REFUSED = ['外挂', '代练', '私服', '刷金', '加微信', '脚本挂机', 'goldseller'];

export function hasRefusedWord(text: string): boolean {
  const plain = text.replace(/\s/g, '').toLowerCase();
  return REFUSED.some((word) => plain.includes(word));
}
