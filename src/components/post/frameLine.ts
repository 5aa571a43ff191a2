/** The thin line inside the edge of every picture in a feed. */
export const frameLine = {
  borderWidth: 0.5,
  borderStyle: 'solid',
  borderColor: '#5D4F3A',
} as const;
