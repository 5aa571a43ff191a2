/** Width and height in design points, then the drawing for that size. */
export type Picture = [w: number, h: number, draw: (w: number, h: number) => string];
export type Pictures = Record<string, Picture>;
