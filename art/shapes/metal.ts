/*
 * Builds SVG markup for shaded plates and glowing gems as plain strings. Plates name their
 * gradients and filters by id, so they need the block from metalDefs in the same picture. Gems and
 * burning lines default to placeholder colours, which toned swaps for a tone's own once the markup
 * is joined; the same drawing can thus take another palette.
 */
import { nail, round } from './motifs';

// Flat plates, each shaded by one light from the upper left and one ember from below.

type Shades = readonly [light: string, middle: string, dark: string];

/**
 * Each key ends up in a gradient id, so steel becomes m-steel. The satisfies check demands three
 * colours per entry yet keeps the keys literal, which Material needs to be a closed union.
 */
export const materials = {
  steel: ['#857C6B', '#453F36', '#1B1713'],
  dark: ['#4A443A', '#27221C', '#100D0A'],
  gold: ['#D9B273', '#8A6231', '#38240F'],
  leather: ['#7A5236', '#48301F', '#22150D'],
  cloth: ['#7E2E1A', '#4A180D', '#210A06'],
  bone: ['#D8CAAD', '#8F8268', '#4A4233'],
  green: ['#64804F', '#2F4524', '#111B0B'],
  blue: ['#7483AE', '#364270', '#141A33'],
  ember: ['#FFE9B0', '#F08A3C', '#A4320C'],
  void: ['#0E0B08', '#0E0B08', '#0A0705'],
} satisfies Record<string, Shades>;

export type Material = keyof typeof materials;

/** A drawing's palette: overrides for some materials, and the colours of its gems. */
export interface Tone {
  glow: string;
  pit: string;
  /** The light that falls on the plates from below; the gems' own if it isn't given. */
  below?: string;
  shades?: Partial<Record<Material, Shades>>;
}

export const EMBER: Tone = { glow: '#F08A3C', pit: '#7A1E08', below: '#D9501C' };
// Filled in when the picture is put together.
const GLOW = '{glow}';
const PIT = '{pit}';
/**
 * Run it after the gems and lines are in the markup, since a placeholder left behind is no valid
 * colour. Colours passed explicitly to gem or burning aren't touched.
 */
export const toned = (svg: string, tone: Tone) =>
  svg.replaceAll(GLOW, tone.glow).replaceAll(PIT, tone.pit);

/**
 * Overrides are spread last, so they replace a material's whole triple. Indexes 0, 1 and 2 become
 * offsets 0, 0.5 and 1, measured across each path's own bounding box.
 */
const gradients = (tone: Tone) =>
  Object.entries({ ...materials, ...tone.shades })
    .map(
      ([name, shades]) =>
        `<linearGradient id="m-${name}" x1=".2" y1="0" x2=".7" y2="1">${shades.map((c, i) => `<stop offset="${i / 2}" stop-color="${c}"/>`).join('')}</linearGradient>`,
    )
    .join('');

type Channels = [red: number, green: number, blue: number];
/**
 * A channel becomes amplitude × value^exponent. For red in dusk, 0.5 gives 1.25 × 0.5^1.75, about
 * 0.37, while 1 gives 1.25 and is clamped to 1: middle tones sink and highlights hold. Alpha is
 * unchanged.
 */
const darker = (name: string, exponents: Channels, amplitudes: Channels) =>
  `<filter id="${name}" color-interpolation-filters="sRGB"><feComponentTransfer>${['R', 'G', 'B'].map((c, i) => `<feFunc${c} type="gamma" exponent="${exponents[i]}" amplitude="${amplitudes[i]}"/>`).join('')}</feComponentTransfer></filter>`;

/** Gradients and filters that the plates refer to; once in each picture that has some. */
export const metalDefs = (tone = EMBER) => `<defs>${gradients(tone)}
<filter id="bevel" x="-15%" y="-15%" width="130%" height="130%" color-interpolation-filters="sRGB">
  <feGaussianBlur in="SourceAlpha" stdDeviation="1.5" result="b"/>
  <feTurbulence type="fractalNoise" baseFrequency=".11 .07" numOctaves="3" seed="4" result="n"/>
  <feColorMatrix in="n" values="0 0 0 0 0  0 0 0 0 0  0 0 0 0 0  .5 .5 0 0 -.18" result="n1"/>
  <feComposite in="b" in2="n1" operator="arithmetic" k2="1" k3=".34" result="h"/>
  <feSpecularLighting in="h" surfaceScale="3.4" specularConstant="1.55" specularExponent="18" lighting-color="#FFDFA8" result="s"><feDistantLight azimuth="238" elevation="38"/></feSpecularLighting>
  <feComposite in="s" in2="SourceAlpha" operator="in" result="s1"/>
  <feSpecularLighting in="b" surfaceScale="3.2" specularConstant=".9" specularExponent="15" lighting-color="${tone.below ?? tone.glow}" result="e"><feDistantLight azimuth="75" elevation="26"/></feSpecularLighting>
  <feComposite in="e" in2="SourceAlpha" operator="in" result="e1"/>
  <feColorMatrix in="n" values="0 0 0 0 .04  0 0 0 0 .03  0 0 0 0 .02  0 1.7 0 0 -.7" result="g"/><feComposite in="g" in2="SourceAlpha" operator="in" result="g1"/>
  <feMorphology in="SourceAlpha" operator="dilate" radius=".6" result="o"/><feFlood flood-color="#070503" flood-opacity=".95"/><feComposite in2="o" operator="in" result="o1"/>
  <feMerge><feMergeNode in="o1"/><feMergeNode in="SourceGraphic"/><feMergeNode in="g1"/><feMergeNode in="e1"/><feMergeNode in="s1"/></feMerge>
</filter>
<filter id="rough" x="-5%" y="-5%" width="110%" height="110%"><feTurbulence type="fractalNoise" baseFrequency=".22" numOctaves="2" seed="2"/><feDisplacementMap in="SourceGraphic" scale="2.2" xChannelSelector="R" yChannelSelector="G"/></filter>
${darker('dusk', [1.75, 1.85, 1.9], [1.25, 1.2, 1.15])}${darker('dusk2', [1.4, 1.45, 1.45], [1.25, 1.2, 1.15])}${darker('shade', [1.6, 1.68, 1.7], [1.18, 1.12, 1.08])}
<filter id="soft" x="-50%" y="-50%" width="200%" height="200%"><feGaussianBlur stdDeviation="5"/></filter>
<filter id="soft2" x="-50%" y="-50%" width="200%" height="200%"><feGaussianBlur stdDeviation="2"/></filter>
</defs>`;

/** One plate. */
export const p = (d: string, material: Material = 'steel', more = '') =>
  `<path d="${d}" fill="url(#m-${material})" filter="url(#bevel)" ${more}/>`;

/** The same path, mirrored at x = c. */
export const flip = (d: string, c = 50) =>
  d.replace(/([MLCQHV])([^MLCQHVZ]*)/g, (_, key: string, list: string) => {
    // Expects absolute commands with numbers parted by spaces or commas. An arc's A isn't in the
    // pattern and would turn into NaN, so outlines from plate don't fit here. With c = 50,
    // M10,20H30 becomes M90 20H70.
    const values = list.trim().split(/[ ,]+/).map(Number);
    // V carries a y alone, which mirroring at a vertical axis leaves as it is.
    if (key === 'V') return key + values.join(' ');
    return (
      key + values.map((v, i) => (key === 'H' || i % 2 === 0 ? round(2 * c - v) : v)).join(' ')
    );
  });

/** A plate and its mirror image at x = c. */
export const pair = (d: string, material: Material = 'steel', c = 50) =>
  p(d, material) + p(flip(d, c), material);

/**
 * Painted back to front: blurred halo, body with a rim, small highlight. For r = 5 the halo's
 * radius is 10, the rim 0.8 wide, and the highlight sits 0.5 left and 1 up.
 */
export const gem = (x: number, y: number, r: number, color = GLOW, ground = PIT) =>
  `<circle cx="${x}" cy="${y}" r="${r * 2}" fill="${color}" opacity=".35" filter="url(#soft)"/><path d="${nail(x, y, r, 0.72, 0.5)}" fill="${ground}" stroke="${color}" stroke-width="${round(r * 0.16)}"/><path d="${nail(x - r * 0.1, y - r * 0.2, r * 0.5, 0.6, 0.5)}" fill="${color}"/>`;

/** A line of light: a rune, a crack, the edge of a blade. */
export const burning = (d: string, width: number, color = GLOW) =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}"/><path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" filter="url(#soft2)"/>`;
