/*
 * Turns a name, in most cases with a seed, into the SVG markup of a small picture: skill symbols,
 * gems, medals, avatar rings, name marks and account badges. The builders look the name up in
 * tables of paths and colours; if it isn't there, they fall back on a choice made from the seed or
 * on a fixed default. The colours usually go into a gradient whose id comes from id(), used both
 * in the definition and in the url() that points to it. The string is then put together from back
 * to front.
 */
import { gear } from '../../../art/shapes/gear';
import { burning, gem, p } from '../../../art/shapes/metal';
import { id, linear, nail, radial, round } from '../../../art/shapes/motifs';
import { glow, pick, random, times } from './shapes';

// Small pictures in a 100 by 100 view box.

const TINTS = {
  ember: ['#FFB066', '#A8391A'],
  frost: ['#BFE6F4', '#255A7A'],
  moss: ['#C4E88A', '#35602A'],
  gold: ['#FFE08A', '#8A6214'],
  blood: ['#FF8A72', '#7A1512'],
  violet: ['#D8B4F0', '#4E2A70'],
} as const;
type Tint = keyof typeof TINTS;
/**
 * The key order matters: tail indexes this list by position, so inserting a tint shifts the
 * colours of the marks after it.
 */
const TINT_NAMES = Object.keys(TINTS) as Tint[];

/** What skills do, each as strokes of light. */
const SIGNS: Record<string, { d: string; tint: Tint; width?: number }> = {
  flame: {
    tint: 'ember',
    d: 'M50,84C28,84 22,64 32,50C36,58 40,58 41,54C36,38 44,24 56,14C54,28 62,34 68,44C72,40 72,36 71,32C84,48 80,84 50,84ZM50,84C40,80 40,68 50,58C60,68 60,80 50,84Z',
  },
  frost: {
    tint: 'frost',
    d: 'M50,12V88M17,31L83,69M17,69L83,31M40,18L50,28L60,18M40,82L50,72L60,82M18,44L31,39L28,26M82,56L69,61L72,74M18,56L31,61L28,74M82,44L69,39L72,26',
  },
  storm: { tint: 'violet', d: 'M58,10L30,52H48L38,90L72,42H52L66,10Z' },
  blade: { tint: 'gold', d: 'M18,82Q48,70 84,16Q64,66 18,82ZM14,58Q36,50 56,18M42,88Q68,76 88,46' },
  ward: { tint: 'gold', d: 'M50,12L82,24C84,54 74,76 50,90C26,76 16,54 18,24ZM50,30V70M34,48H66' },
  blood: {
    tint: 'blood',
    d: 'M50,12C64,36 74,48 74,62C74,78 62,88 50,88C38,88 26,78 26,62C26,48 36,36 50,12ZM38,62C38,72 44,78 52,78',
  },
  root: {
    tint: 'moss',
    d: 'M50,90V46M50,60C34,58 26,46 26,30C42,32 50,42 50,60M50,46C50,30 60,18 78,16C78,36 66,46 50,46M50,76C40,76 32,72 26,64M50,72C62,72 70,66 74,56',
  },
  star: { tint: 'gold', d: nail(50, 50, 40, 0.36, 0.4) + nail(50, 50, 15, 2.6, 0.4) },
  wings: {
    tint: 'frost',
    d: 'M50,74C50,52 40,34 14,24C16,44 24,58 40,64M50,74C50,52 60,34 86,24C84,44 76,58 60,64M22,36L38,52M78,36L62,52',
  },
  skull: {
    tint: 'moss',
    d: 'M50,16C70,16 80,30 78,46C78,56 72,60 68,64V76H32V64C28,60 22,56 22,46C20,30 30,16 50,16ZM38,42A6,6 0 1 0 38.1,42ZM62,42A6,6 0 1 0 62.1,42ZM44,76V86M56,76V86',
  },
  ring: {
    tint: 'violet',
    d: 'M50,18A32,32 0 1 1 49.9,18ZM50,34A16,16 0 1 1 49.9,34ZM50,6V30M50,70V94M6,50H30M70,50H94',
  },
  claw: { tint: 'blood', d: 'M26,14Q40,44 30,86M46,10Q62,46 50,90M68,14Q82,44 70,84' },
  arrows: { tint: 'moss', d: 'M16,84L80,20M58,18H82V42M16,56L46,26M44,86L76,54' },
  eye: { tint: 'ember', d: 'M10,50Q50,14 90,50Q50,86 10,50ZM50,36A14,14 0 1 1 49.9,36ZM50,42V58' },
  hammer: {
    tint: 'ember',
    d: 'M28,18H72V44H28ZM50,44V90M18,84L30,72M82,84L70,72M12,62H26M74,62H88',
  },
  moon: {
    tint: 'frost',
    d: 'M62,14A38,38 0 1 0 86,66A32,32 0 1 1 62,14ZM74,26L78,34L86,38L78,42L74,50L70,42L62,38L70,34Z',
  },
  hourglass: {
    tint: 'gold',
    d: 'M28,12H72M28,88H72M32,12C32,36 48,42 48,50C48,58 32,64 32,88M68,12C68,36 52,42 52,50C52,58 68,64 68,88M42,78H58',
  },
  spiral: {
    tint: 'violet',
    d: 'M50,50C50,44 60,44 60,52C60,64 42,64 40,50C38,34 62,30 70,46C78,66 54,82 36,72C16,60 20,28 46,20C64,14 82,26 86,40',
  },
  chain: { tint: 'blood', d: 'M22,36L36,22L50,36L36,50ZM50,64L64,50L78,64L64,78ZM40,40L60,60' },
  sun: {
    tint: 'gold',
    d: 'M50,34A16,16 0 1 1 49.9,34ZM50,8V24M50,76V92M8,50H24M76,50H92M20,20L32,32M68,68L80,80M20,80L32,68M68,32L80,20',
  },
};
const SIGN_NAMES = Object.keys(SIGNS);

/** A glowing symbol on a dark background; "claw-frost" is the claw in another tint than its own. */
function burningSign(name: string, seed: number, scale = 1): string {
  // Sign, tint and rays share this one sequence, and the picks draw from it only when a lookup
  // fails, so reordering the steps changes existing pictures.
  const r = random(seed);
  const [motif, tint] = name.split('-');
  const known = SIGNS[motif];
  const sign = known ?? SIGNS[pick(r, SIGN_NAMES)]!;
  // A tint after the hyphen wins, then the sign's own: "claw-frost" gives frost, "claw" gives
  // blood. For an unknown motif without a valid tint, sign and tint are picked separately, so the
  // sign may appear in a colour other than its own.
  const [light, deep] = TINTS[tint as Tint] ?? TINTS[known ? sign.tint : pick(r, TINT_NAMES)];
  const g = id('s');
  // The rays start 40 degrees apart and are each pushed on by up to 20, so neighbours stay 20 to
  // 60 degrees apart. They reach 70 from the centre, to y -20, about the box's half diagonal of
  // 70.7.
  const rays = times(9, (i) => {
    const a = (i / 9) * 360 + r() * 20;
    return `<path transform="rotate(${round(a)} 50 50)" d="M48,50L44,-20H56L52,50Z" fill="${light}" opacity=".09"/>`;
  });
  // The sign is scaled around (50, 50): with 0.74, a stroke at y 12 moves to 50 − 38 × 0.74 =
  // 21.88. The background rects stay outside that group and fill the box at any scale.
  return `<defs>${radial(g, 50, 56, 66, [
    [0, deep],
    [0.6, deep, 0.55],
    [1, '#0E0906'],
  ])}</defs><rect width="100" height="100" fill="#0E0906"/><rect width="100" height="100" fill="url(#${g})"/>${rays}<g transform="translate(50 50) scale(${scale}) translate(-50 -50)" stroke-linejoin="round" stroke-linecap="round">${burning(sign.d, 6, light)}<path d="${sign.d}" fill="${light}" fill-opacity=".2" stroke="#FFF8E4" stroke-width="2.4"/></g>`;
}

/** A secret skill's icon: its sign in a ring with a nail on each axis. */
export function sigil(name: string, seed: number): string {
  // Centred 44 from the middle, between the rings at 43 and 48, and added outside the clipped
  // group so that the clip at 49 can't cut them.
  const nails = nail(50, 6, 6) + nail(94, 50, 6) + nail(50, 94, 6) + nail(6, 50, 6);
  return `<defs><clipPath id="sigil"><circle cx="50" cy="50" r="49"/></clipPath></defs><g clip-path="url(#sigil)">${burningSign(name, seed, 0.74)}</g><g fill="none" stroke="#B08F5E"><circle cx="50" cy="50" r="48" stroke-width="3"/><circle cx="50" cy="50" r="43" opacity=".5"/></g><path d="${nails}" fill="#D9BA83"/>`;
}

/** Without a frame, and small enough for the circle that the app crops it to. */
export const bareSkill = (name: string, seed: number) => burningSign(name, seed, 0.78);

const GEMS: Record<string, readonly [string, string]> = {
  ruby: ['#FF7A66', '#7A0F10'],
  topaz: ['#FFD67A', '#8A560C'],
  sapphire: ['#9AB8FF', '#1B2F7A'],
  emerald: ['#9CE89A', '#14562A'],
  amber: ['#FFB45C', '#8A3A0A'],
  onyx: ['#9A9488', '#17130F'],
  opal: ['#E8F4F0', '#4A6A72'],
  amethyst: ['#D9A8F4', '#4A1B6A'],
};

/** The gold around a legendary gem, and how the gem in it is cut. */
const MOUNTS: Record<string, { facets: number; d: string }> = {
  sun: {
    facets: 6,
    d: 'M50,2L62,14H84L88,36L98,50L88,64L84,86H62L50,98L38,86H16L12,64L2,50L12,36L16,14H38Z',
  },
  thorn: {
    facets: 4,
    d: 'M50,1L58,17L92,8L83,42L99,50L83,58L92,92L58,83L50,99L42,83L8,92L17,58L1,50L17,42L8,8L42,17Z',
  },
  drop: {
    facets: 10,
    d: 'M50,0C58,10 93,20 93,54C93,80 72,96 50,96C28,96 7,80 7,54C7,20 42,10 50,0Z',
  },
  wing: {
    facets: 8,
    d: 'M50,10L74,12L99,2L93,28L99,32L90,52L94,60L76,84L50,99L24,84L6,60L10,52L1,32L7,28L1,2L26,12Z',
  },
  claw: {
    facets: 5,
    d: 'M34,4L50,14L66,4L72,18L94,22L86,42L98,60L80,70L78,94L56,88L44,88L22,94L20,70L2,60L14,42L6,22L28,18Z',
  },
};

/** A cut stone: its facets take the light one by one. */
export function stone(name: string, seed: number): string {
  const r = random(seed);
  const legend = name.startsWith('legend');
  // "legend-ruby-thorn" drops its first word and leaves ruby and thorn. A plain "ruby" leaves the
  // mount undefined, and MOUNTS.sun steps in; the mount has an effect only on a legend stone.
  const [color, mount] = name.split('-').slice(legend ? 1 : 0);
  const [light, deep] = GEMS[color] ?? pick(r, Object.values(GEMS));
  const { facets: cut, d: mounting } = MOUNTS[mount] ?? MOUNTS.sun;
  const n = legend ? cut : pick(r, [6, 8, 10]);
  // With six facets, 30 + 30 = 60 degrees sets corners at 0, 60, 120 and so on, which gives a flat
  // edge at the top; 30 alone would put a corner there. With eight, the half step of 22.5 gives a
  // flat top without help.
  const turn = Math.PI / n + (n === 6 ? Math.PI / 6 : 0);
  // Corner i at distance d from the centre. i = n is a full turn and lands on corner 0, so the
  // last facet closes without a special case.
  const at = (i: number, d: number, sy = 1) => {
    const a = (i / n) * Math.PI * 2 + turn;
    return [50 + Math.cos(a) * d, 50 + Math.sin(a) * d * sy] as const;
  };
  const point = ([x, y]: readonly [number, number]) => `${round(x)},${round(y)}`;
  const facets = times(n, (i) => {
    // Brightest at the upper left, darkest opposite.
    const a = ((i + 0.5) / n) * Math.PI * 2 + turn;
    // An angle of 1.25π points to the upper left because y grows downwards. With n = 8, facet 4
    // lies at 225 degrees and gets lit 1, opacity 0.87; facet 0 at 45 degrees gets 0 and 0.12.
    const lit = round(0.5 + 0.5 * Math.cos(a - Math.PI * 1.25));
    return `<path d="M${point(at(i, 38))}L${point(at(i + 1, 38))}L${point(at(i + 1, 21))}L${point(at(i, 21))}Z" fill="${light}" fill-opacity="${round(0.12 + lit * 0.75)}" stroke="${light}" stroke-opacity=".6" stroke-width=".8"/>`;
  });
  const outline = `M${Array.from({ length: n }, (_, i) => point(at(i, 38))).join('L')}Z`;
  const table = `M${Array.from({ length: n }, (_, i) => point(at(i, 21))).join('L')}Z`;
  const g = id('j');
  const setting = legend ? p(mounting, 'gold') : '';
  // The deep outline lies under the facets, whose light colour is partly transparent, so each
  // facet's shade is a mix of the two. The setting has to come before the outline or it would
  // cover the stone.
  return `<defs>${linear(g, 30, 30, 70, 74, [
    [0, '#FFF8E8'],
    [0.4, light],
    [1, deep],
  ])}</defs>${glow(50, 50, 50, 50, light, 0.4)}${setting}<path d="${outline}" fill="${deep}" stroke="#0A0503" stroke-width="4"/>${facets}<path d="${table}" fill="url(#${g})" fill-opacity=".9"/><path d="M38,40L50,35L46,44Z" fill="#FFF" opacity=".8"/>`;
}

/**
 * The key order is the ranking: medal takes a metal's position as its rank, so a new metal has to
 * be inserted at its level.
 */
const METALS = {
  bronze: ['#C98A5A', '#5A3018'],
  silver: ['#D8D4CA', '#56524A'],
  gold: ['#F4D488', '#7A5214'],
  platinum: ['#C8E4E8', '#3A5A64'],
  ember: ['#FFB066', '#8A2A0C'],
  crown: ['#FFE9A8', '#8A5A14'],
} as const;

/** A rank's shield with laurels; the higher, the more of them. */
export function medal(name: string, seed: number): string {
  if (name === 'tower') return towerMedal();
  if (name === 'chest') return gear.chest;
  const names = Object.keys(METALS) as (keyof typeof METALS)[];
  const key = name.split('-')[0] as keyof typeof METALS;
  const metal = METALS[key] ?? METALS[names[seed % names.length]!];
  // Repeats the fallback used for metal so that colour and rank agree. The seed has to be a
  // non-negative whole number, since a negative remainder indexes nothing; 8 gives 8 % 6 = 2,
  // which is gold.
  const rank = names.indexOf(METALS[key] ? key : names[seed % names.length]!);
  const g = id('m');
  // Bronze gets 2 pairs, silver 3, and so on up to 6 for both ember and crown. Angles run from 38
  // to 143 in steps of 21; the group is later turned by 180 degrees, so the first pair sits near
  // the bottom and further ones climb.
  const leaves = times(2 + Math.min(rank, 4), (i) =>
    [1, -1]
      .map(
        (side) =>
          `<path transform="translate(50 50) scale(${side} 1) rotate(${round(38 + i * 21)}) translate(0 -44)" d="M0,-7C6,-3 6,5 0,10C-6,5 -6,-3 0,-7Z"/>`,
      )
      .join(''),
  );
  return `<defs>${linear(g, 20, 0, 80, 100, [
    [0, metal[0]],
    [1, metal[1]],
  ])}</defs>${glow(50, 50, 50, 50, metal[0], 0.35)}<g fill="url(#${g})" stroke="#120A05" stroke-width="1.2" transform="rotate(180 50 50)">${leaves}</g><path d="M50,8C60,16 70,18 80,18C82,50 74,74 50,90C26,74 18,50 20,18C30,18 40,16 50,8Z" fill="#17100B" stroke="url(#${g})" stroke-width="5"/><path d="M50,18C58,24 66,26 73,26C74,52 66,70 50,81C34,70 26,52 27,26C34,26 42,24 50,18Z" fill="url(#${g})" fill-opacity=".4"/><path d="${nail(50, 48, 25, 0.5, 0.34)}${nail(50, 48, 11, 2, 0.34)}" fill="url(#${g})" stroke="#120A05" stroke-width="1"/>${rank > 3 ? `<path d="M32,12L30,-2L41,6L50,-6L59,6L70,-2L68,12C58,6 42,6 32,12Z" fill="url(#${g})" stroke="#120A05"/>` : ''}`;
}

/**
 * As a const declared below its user, it has no value until the module has loaded, so medal can't
 * be asked for a tower before then.
 */
const towerMedal = () =>
  p('M28,96V40H22V26H32V34H42V26H58V34H68V26H78V40H72V96Z', 'steel') +
  p('M40,96V70C40,60 50,54 50,54C50,54 60,60 60,70V96Z', 'void') +
  p('M36,26L50,-2L64,26Z', 'cloth') +
  gem(50, 45, 6);

const RINGS: Record<string, readonly [string, string, string]> = {
  brass: ['#F0D6A0', '#A27F4C', '#5C4930'],
  ember: ['#FFE2A8', '#D9813F', '#7A2A10'],
  iron: ['#B8AF9C', '#77705F', '#46413A'],
  frost: ['#E4F4F8', '#7FA8B8', '#2C4A5A'],
  moss: ['#D8EBA8', '#7A9A4C', '#34481F'],
  crown: ['#FFF0B8', '#D9A83F', '#7A5210'],
  thorn: ['#D88A72', '#8A2A1A', '#3A0E0A'],
  wing: ['#F4EBD8', '#B8A480', '#5A4C38'],
  moon: ['#DCE4F8', '#7E90C4', '#2C3763'],
  season: ['#FFD9A0', '#E0662A', '#7A2209'],
};

/** A ring around an avatar: its band fills the outer 14 %, cusps on the four axes. */
export function frame(name: string, seed: number): string {
  const tones = Object.values(RINGS);
  // An unknown name borrows tones by seed, such as 23 % 10 = 3 for frost, but gets no extras,
  // since those are looked up by the name itself.
  const [top, middle, bottom] = RINGS[name] ?? tones[seed % tones.length]!;
  const g = id('f');
  // An ornament is drawn once, at twelve o'clock, and copied by turning it around the centre.
  const around = (angles: number[], d: string) =>
    angles.map((a) => `<path transform="rotate(${a} 50 50)" d="${d}"/>`).join('');
  const axes = [0, 90, 180, 270];
  const cusps = around(
    axes,
    'M36,12.8C43,10.5 47.5,8.5 50,3.5C52.5,8.5 57,10.5 64,12.8C57,12.3 53,13.2 50,16.2C47,13.2 43,12.3 36,12.8Z',
  );
  // Left out for thorn, whose spikes at 50, 140, 230 and 320 degrees would run into them.
  const stars = around([45, 135, 225, 315], nail(50, 8.8, 3, 0.8));
  const extras: Record<string, string> = {
    crown: '<path d="M35,13L30,-1L41,6L50,-5L59,6L70,-1L65,13C56,8 44,8 35,13Z"/>',
    thorn: around([20, 50, 80, 110, 140, 170, 200, 230, 260, 290, 320, 350], 'M46,11L50,0L52,11Z'),
    wing: [1, -1]
      .map(
        (side) =>
          `<path transform="translate(50 0) scale(${side} 1)" d="M30,24C40,20 46,10 50,2C52,14 50,24 46,30C50,28 52,28 54,26C52,38 46,46 40,50C40,40 36,30 30,24Z"/>`,
      )
      .join(''),
    moon: '<path d="M40,8A10.5,10.5 0 0 0 60,8A11,11 0 0 1 40,8Z" transform="translate(0 -7)"/><path d="M36,90A15,15 0 0 0 64,90A18,18 0 0 1 36,90Z"/>',
    season: around([-24, -12, 12, 24], 'M48,11C46,6 50,4 50,-1C54,4 53,8 52,11Z'),
    frost: around([30, 60, 120, 150, 210, 240, 300, 330], 'M48.6,11L50,2L51.4,11Z'),
    moss: around([30, 60, 120, 150, 210, 240, 300, 330], 'M50,12C45,8 46,3 52,1C54,6 53,10 50,12Z'),
    ember: around(
      [-14, 0, 14].map((a) => a + 180),
      'M47,12C45,7 49,4 50,0C51,4 55,7 53,12Z',
    ),
  };
  // The dark ring covers radii 35.45 to 38.95 and the coloured one 38.2 to 40.8; the overlap keeps
  // a gap from opening between them.
  return `<defs>${linear(g, 0, 0, 0, 100, [
    [0, top],
    [0.5, middle],
    [1, bottom],
  ])}</defs><circle cx="50" cy="50" r="37.2" fill="none" stroke="#13100E" stroke-width="3.5"/><circle cx="50" cy="50" r="39.5" fill="none" stroke="url(#${g})" stroke-width="2.6"/><g fill="url(#${g})" stroke="#13100E" stroke-width=".4">${cusps}${name === 'thorn' ? '' : stars}${extras[name] ?? ''}</g>`;
}

const TAILS: Record<string, string> = {
  flame:
    'M50,94C24,94 16,70 28,50C34,60 38,60 40,56C34,36 44,18 60,4C56,24 68,34 74,48C78,42 78,36 76,30C92,50 86,94 50,94Z',
  star: nail(50, 50, 46, 0.7, 0.3) + nail(50, 50, 22, 2, 0.3),
  moon: 'M60,6A46,46 0 1 0 94,66A38,38 0 1 1 60,6Z',
  wing: 'M8,16C34,14 60,26 92,8C90,30 78,40 66,44C74,46 80,44 84,42C76,60 62,66 52,64C58,70 62,70 66,70C50,88 24,80 16,52C12,40 10,28 8,16Z',
  crown: 'M10,34L30,54L36,10L50,40L64,10L70,54L90,34L82,86H18Z',
  leaf: 'M14,88C10,40 40,10 90,10C92,60 62,90 30,78L50,52L22,84Z',
};

/** A small mark behind a name. */
export function tail(name: string, seed: number): string {
  const keys = Object.keys(TAILS);
  const d = TAILS[name] ?? TAILS[keys[seed % keys.length]!]!;
  // A known name takes the tint at its own position: moon at 2 is moss. Otherwise the seed picks
  // both, and as both lists have six entries, 8 gives 2 in either, so moon is still moss. Lists of
  // different lengths would break that match.
  const tint = TINTS[TINT_NAMES[(TAILS[name] ? keys.indexOf(name) : seed) % TINT_NAMES.length]!];
  const g = id('t');
  return `<defs>${linear(g, 0, 0, 0, 100, [
    [0, tint[0]],
    [1, tint[1]],
  ])}</defs>${glow(50, 50, 50, 50, tint[0], 0.3)}<path d="${d}" fill="url(#${g})" stroke="#FFF3D0" stroke-width="3" stroke-linejoin="round"/>`;
}

/** The mark of an official account: a heated plate with its sign. */
export function badge(name: string): string {
  // Tone and sign are looked up separately by the same name, so a new kind of account needs an
  // entry in both; without one it gets violet or the plain nail shape.
  const tones = { official: TINTS.ember, creator: TINTS.gold, moderator: TINTS.frost };
  const [light, deep] = tones[name as keyof typeof tones] ?? TINTS.violet;
  const sign =
    {
      official: 'M27,50L43,67L74,32',
      creator: 'M30,72L34,56L64,26L74,36L44,66ZM30,72L44,66',
      moderator: 'M50,26L70,33C71,53 65,66 50,76C35,66 29,53 30,33Z',
    }[name] ?? nail(50, 50, 24, 0.7);
  const g = id('b');
  return `<defs>${radial(g, 50, 86, 84, [
    [0, light],
    [0.5, deep],
    [1, '#24110A'],
  ])}</defs><circle cx="50" cy="50" r="44" fill="url(#${g})" stroke="#FAEEBA" stroke-width="6"/><path d="${sign}" fill="none" stroke="#FFF6DC" stroke-width="9" stroke-linejoin="round" stroke-linecap="round"/>`;
}
