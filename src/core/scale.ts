import { Dimensions, Platform, StatusBar } from 'react-native';

export const DESIGN_WIDTH = 375;
export const DESIGN_HEIGHT = 812;

// Read once: the app restarts on any size change other than a rotation.
const { width, height } = Dimensions.get('window');
const widthFactor = Math.min(width, height) / DESIGN_WIDTH;
const heightFactor = Math.max(width, height) / DESIGN_HEIGHT;

function scale(x: number, factor: number) {
  if (x === 0) return 0;
  return (Number.isInteger(x) ? x + 0.33 : x) * factor;
}

/** Scales a design length with the window's shorter side. */
export const ws = (x: number) => scale(x, widthFactor);

/** Scales a design length with the window's longer side. */
export const vs = (x: number) => scale(x, heightFactor);

/** `ws` moderated by `f`: 0 keeps x, 1 gives `ws(x)`. */
export const ms = (x: number, f: number) => x + (ws(x) - x) * f;

/** The factor that fits a box of w1 by h1 into one of w2 by h2. */
export const get_factor = (w1: number, h1: number, w2: number, h2: number) =>
  h1 / w1 > h2 / w2 ? h2 / h1 : w2 / w1;

export const margin = (top: number, right = top, bottom = top, left = right) => ({
  marginTop: top,
  marginRight: right,
  marginBottom: bottom,
  marginLeft: left,
});

export const padding = (top: number, right = top, bottom = top, left = right) => ({
  paddingTop: top,
  paddingRight: right,
  paddingBottom: bottom,
  paddingLeft: left,
});

export const FONT_FAMILY = 'FontA';
export const HEADER_HEIGHT = ws(50);
/** How far a header's background reaches below its bar where there is no status bar. */
export const HEADER_HANG = ws(36);
export const FOOTER_BAR_HEIGHT = ws(70);
export const REFRESH_HEIGHT = ws(80);

/** Height of Android's own navigation bar; other platforms have none. */
export function getBottomNavbarHeight() {
  if (Platform.OS !== 'android') return 0;
  const bars = Dimensions.get('screen').height - Dimensions.get('window').height;
  // An edge-to-edge window is as tall as the screen.
  return Math.max(0, bars - (StatusBar.currentHeight ?? 0));
}
