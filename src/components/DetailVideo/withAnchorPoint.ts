import type { ViewStyle } from 'react-native';

interface Point {
  x: number;
  y: number;
}
interface Size {
  width: number;
  height: number;
}
type Turned = { transform?: readonly object[] };

/** Rotates or scales a view around an anchor point, given as fractions of its size, instead of its centre. */
export function withAnchorPoint<Style extends Turned>(style: Style, anchor: Point, size?: Size) {
  if (!size || !(size.width > 0) || !(size.height > 0) || !style.transform) return style;
  let transform = [...style.transform];
  const shift = (axis: 'translateX' | 'translateY', length: number, share: number) => {
    if (share === 0.5) return;
    transform = [
      { [axis]: length * (share - 0.5) },
      ...transform,
      { [axis]: length * (0.5 - share) },
    ];
  };
  shift('translateX', size.width, anchor.x);
  shift('translateY', size.height, anchor.y);
  return { transform } as Pick<ViewStyle, 'transform'>;
}
