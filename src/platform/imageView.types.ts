import type { Ref } from 'react';
import type { AccessibilityProps, ImageStyle, StyleProp, ViewProps } from 'react-native';

export const resizeMode = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'stretch',
  center: 'center',
} as const;
export type ResizeMode = keyof typeof resizeMode;

/** The same choices by their names in style sheets. */
export const OBJECT_FIT = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
} as const satisfies Record<ResizeMode, string>;

/** A picture of the app, as `require` returns it, or a remote one. */
export type ImageSource =
  | number
  | {
      uri?: string;
      /** Sent on phones only: a page can't choose the headers of its pictures. */
      headers?: Record<string, string>;
      [field: string]: unknown;
    };

export interface ImageLoadEvent {
  source: { url: string; width: number; height: number };
}

export interface ImageViewProps extends AccessibilityProps {
  ref?: Ref<never>;
  source: ImageSource;
  resizeMode?: ResizeMode;
  style?: StyleProp<ImageStyle>;
  onLoad?: (event: ImageLoadEvent) => void;
  onLoadEnd?: () => void;
  onLayout?: ViewProps['onLayout'];
  onError?: () => void;
  /** Shown until the picture is there. */
  defaultSource?: ImageSource;
  testID?: string;
}
