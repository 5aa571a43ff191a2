declare module 'react-native-web' {
  import type { ReactElement } from 'react';

  /** Makes an element of the page that takes the toolkit's styles. */
  export function unstable_createElement(type: string, props: object): ReactElement;
}
