import { ws } from '@/core/scale';

/** The palette and the sizes of the whole app. */
export const styleConfig = {
  color: {
    /** God-level numbers beside a role level. */
    $purple: '#8b8cf2',
    /** The same on light panels. */
    $darkPurple: '#532363',
    $green: '#6ed560',
    $success: '#46CA18',
    $fail: '#B74125',
  },
  /** Horizontal padding of pages and lists. */
  $appPaddingX: ws(18),
  border: {
    $radius: ws(3),
    $color: '#927C55',
    $darkColor: '#3B3630',
    /** Hairlines and thin separators. */
    $thinColor: '#46413A',
  },
  tabBar: { $activeColor: '#EDDDBC', $defaultColor: '#D9BA83' },
  icon: { $defaultColor: '#d9ba83' },
  footerBar: {
    $defaultColor: '#AF9F82',
    $activeColor: '#FAEEBA',
    $iconDefaultColor: '#d9ba83',
    $iconActiveColor: '#faeeba',
  },
  /** Border and placeholder of search fields. */
  searchText: { $color: '#70614E' },
  background: {
    $defaultColor: '#2F2822',
    $dark: '#29231D',
    $light: '#4A4037',
    /** Around a picture or a video. */
    $picture: '#151410',
  },
  text: {
    color: {
      $default: '#D8CAAD',
      $secondary: '#A69873',
      /** On the light dialog panels. */
      $black: '#2F2822',
      $dark: '#938D7E',
      /** Also input borders and placeholders. */
      $inactive: '#877D6B',
      $light: '#F4B66E',
      $lighter: '#f5e9b5',
      $label: '#6C635C',
      /** Liked or active. */
      $red: '#99351e',
    },
    size: { $xs: ws(11), $s: ws(14), $m: ws(16), $l: ws(18), $xxl: ws(24) },
  },
  tagColor: {
    $magenta: '#ad68bb',
    $orange: '#c8955a',
    $green: '#538c3a',
    $lightGreen: '#4ea19b',
    $blue: '#5E6E9A',
    $darkBlue: '#5f62d4',
    $red: '#c75846',
    $purple: '#7c5dbd',
    $yellow: '#b9a450',
    $pink: '#af5960',
  },
  dividerColor: { $default: '#3b3630' },
} as const;
