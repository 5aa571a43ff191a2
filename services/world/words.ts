/** Words that the sensitive-word check refuses: typical spam from sellers and cheaters. */
const REFUSED = ['代练', '外挂', '加微信', '金币交易', '私服'];

export function isClean(text: string): boolean {
  return !REFUSED.some((word) => text.includes(word));
}
