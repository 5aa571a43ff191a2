import { StyleSheet } from 'react-native';

/**
 * Android adds room for a font's tallest glyph to every text. The app's font has glyphs twice as high as its lines, so
 * each label would sit in a box of double height.
 */
export const withoutFontPadding = { includeFontPadding: false } as const;

/** For invisible text. Android takes "transparent" for no colour, and uses an inherited or a black one. */
export const clearText = 'rgba(0,0,0,0.01)';

/** From a weight of 700 on, Android takes a font of its own for what the app's font lacks. */
export const textLink = { fontWeight: '600', textDecorationLine: 'underline' } as const;

export const { flex1, zIndexMinusOne, textActiveShadow } = StyleSheet.create({
  flex1: { flex: 1 },
  /** Puts a background picture behind its siblings. */
  zIndexMinusOne: { zIndex: -1 },
  /** The red glow around the label of a chosen tab. */
  textActiveShadow: {
    textShadowColor: 'rgb(181,50,5)',
    textShadowOffset: { width: 0, height: 0 },
    textShadowRadius: 11,
  },
});
