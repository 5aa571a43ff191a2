import type { DimensionValue, TextStyle, ViewStyle } from 'react-native';

/** One step of the size scale, in design points. */
const STEP = 4;

/** A length in points, a percentage ("50%"), or a step of the size scale as text ("5"). */
export type Size = number | string;

/** Short names for the styles that callers set most: margins, paddings, sizes, colours. */
export interface StyleProps {
  m?: Size;
  mt?: Size;
  mb?: Size;
  ml?: Size;
  mr?: Size;
  mx?: Size;
  my?: Size;
  p?: Size;
  pt?: Size;
  pb?: Size;
  pl?: Size;
  pr?: Size;
  px?: Size;
  py?: Size;
  w?: Size;
  h?: Size;
  flex?: number;
  bg?: string;
  color?: string;
  fontSize?: number;
  fontWeight?: TextStyle['fontWeight'];
  textAlign?: TextStyle['textAlign'];
}

const STYLE_OF: Record<keyof StyleProps, keyof (ViewStyle & TextStyle)> = {
  m: 'margin',
  mt: 'marginTop',
  mb: 'marginBottom',
  ml: 'marginLeft',
  mr: 'marginRight',
  mx: 'marginHorizontal',
  my: 'marginVertical',
  p: 'padding',
  pt: 'paddingTop',
  pb: 'paddingBottom',
  pl: 'paddingLeft',
  pr: 'paddingRight',
  px: 'paddingHorizontal',
  py: 'paddingVertical',
  w: 'width',
  h: 'height',
  flex: 'flex',
  bg: 'backgroundColor',
  color: 'color',
  fontSize: 'fontSize',
  fontWeight: 'fontWeight',
  textAlign: 'textAlign',
};

/** Their texts are no steps of the size scale: the weight "400" stays as it is. */
const NO_LENGTH = new Set(['color', 'backgroundColor', 'fontWeight']);

function toLength(size: Size): DimensionValue {
  return typeof size === 'string' && /^[\d.]+$/.test(size)
    ? Number(size) * STEP
    : (size as DimensionValue);
}

/** Splits props into one style made of the short names, and all other props. */
export function splitStyleProps<Props extends StyleProps>(
  props: Props,
): [ViewStyle & TextStyle, Omit<Props, keyof StyleProps>] {
  const style: Record<string, unknown> = {};
  const rest: Record<string, unknown> = {};
  for (const [name, value] of Object.entries(props)) {
    const property = STYLE_OF[name as keyof StyleProps];
    if (!property) rest[name] = value;
    else if (value !== undefined) {
      style[property] = NO_LENGTH.has(property) ? value : toLength(value as Size);
    }
  }
  return [style as ViewStyle & TextStyle, rest as Omit<Props, keyof StyleProps>];
}
