/** The thin line inside the edge of every picture in a feed. */
export const frameLine = {
  borderWidth: 0.5,
  borderStyle: 'solid',
  borderColor: 'rgba(217, 186, 131, 0.28)',
} as const;
