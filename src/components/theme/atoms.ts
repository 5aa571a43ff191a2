import { StyleSheet } from 'react-native';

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
