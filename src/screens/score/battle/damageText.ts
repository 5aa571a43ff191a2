const WAN = 10_000;

/** `toFixed` alone would round 1.15 down. */
export const oneDecimal = (value: number) => (Math.round(value * 10) / 10).toFixed(1);

/** Above 10000 in 万, however large, so that a battle's figures share one unit. */
export function damageText(
  damage?: number | null,
  formatSmall: (value: number) => string = String,
) {
  if (damage == null) return '';
  return damage > WAN ? `${oneDecimal(damage / WAN)}万` : formatSmall(damage);
}

export const shareText = (percent?: number | null) =>
  `(${percent == null ? 0 : oneDecimal(percent)}%)`;
