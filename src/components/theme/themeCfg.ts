const shared = {
  $colorMain: '#962429',
  $colorGray: '#F0F0F0',
  $M10: '#FFE5E7',
  $M20: '#C66469',
  $M40: '#5E0004',
  $N00: '#FFFFFF',
  $N10: '#F7F7F7',
  $N30: '#E5E5E5',
  $N40: '#D9D9D9',
  $N50: '#BFBFBF',
  $N60: '#8C8C8C',
  $N70: '#595959',
  $N80: '#262626',
  $N100: '#000000',
};

/** Stylesheet variables of the two palettes; only `light` is ever built. */
export const ThemeCfg = {
  light: {
    $theme: 'light',
    $text: '#000',
    $background: '#fff',
    $backgroundDark: '#595959',
    $colorLabel: '#8C8C8C',
    ...shared,
  },
  dark: { $theme: 'dark', $text: '#fff', $background: '#000', ...shared },
};
