/** An animation as data: lines that draw themselves while the progress runs from `from` to `to`. */
export interface VectorAnimation {
  /** Width and height of the drawing's grid. */
  size: [number, number];
  lines: {
    path: string;
    color: string;
    width: number;
    /** How long the path is; a little more does no harm. */
    length: number;
    from: number;
    to: number;
  }[];
}
