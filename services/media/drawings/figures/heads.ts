/*
 * Builds the heads from shared pieces such as hoods, caps, hair and beards, each placed in the
 * same space as the body. A head is a function that joins its pieces from back to front: what
 * hangs behind comes first, then face or shadow, then what sits on the brow. The eyes are not part
 * of a head but are exported for the caller to paint later, so each piece near them has to suit
 * that fixed spot between y = 63.5 and y = 70.
 */
import { gem, p, type Material } from '../../../../art/shapes/metal';
import { nail } from '../../../../art/shapes/motifs';
import { times } from '../shapes';
import { both } from './body';

// Every head has its eyes at the same place, so that their light can be laid over the finished figure.

export const EYES = 'M136,63.5L147,67.5V70L137,67.5ZM164,63.5L153,67.5V70L163,67.5Z';

/**
 * Dark openings slightly larger than `EYES` on every side, so the light appears to come from
 * within.
 */
const slits = `<path d="M133,61.5L148,66V71.5L135,69ZM167,61.5L152,66V71.5L165,69Z" fill="#050302"/>`;
/**
 * A dark hollow in place of a face. Under a hood it is all that surrounds the eyes; `face` lays
 * the lit part over it.
 */
const shadow = `<path d="M150,42C164,42 170,52 169,66C168,80 160,92 150,97C140,92 132,80 131,66C130,52 136,42 150,42Z" fill="#080504"/>`;
/** Only cheeks and chin take the light. */
const face = () =>
  shadow +
  p('M133,71L145,74L150,68L155,74L167,71C165,82 158,92 150,96C142,92 135,82 133,71Z', 'bone') +
  `<path d="M145,86Q150,88 155,86M148,80H152" stroke="#1B120B" stroke-width="1.4" fill="none"/>`;
/**
 * Brings its own slits, because the closed plate would otherwise leave the eyes lying on bare
 * metal.
 */
const helm = (material: Material = 'steel') =>
  p(
    'M150,34C164,35 172,46 172,60L170,77L160,91L150,99L140,91L130,77L128,60C128,46 136,35 150,34Z',
    material,
  ) + slits;
/**
 * Open over the face: its lower edge passes above the eyes, and the two sides run down past them
 * to y = 84.
 */
const cap = (material: Material) =>
  p(
    'M150,32C166,33 175,46 174,64L168,84L166,60L150,65L134,60L132,84L126,64C125,46 134,33 150,32Z',
    material,
  );
/**
 * Belongs before the face and the cap, which cover its inner edges. The halves start 2 units
 * either side of the middle, so something has to close the gap on top.
 */
const hair = (material: Material) =>
  both(
    'M152,36C176,36 182,60 180,84C180,108 192,128 184,160L174,140L168,152C170,126 160,104 164,84Z',
    material,
  );
/**
 * Six beads on each side, 14 apart from y = 84 to y = 154 and drifting outwards by 0.8 each. The
 * last one is gold, as a clasp.
 */
const braids = () =>
  times(6, (i) => both(nail(171 + i * 0.8, 84 + i * 14, 10, 0.62, 0.7), i === 5 ? 'gold' : 'bone'));
/**
 * A solid shape without an opening. Shadow, face or mask must follow it, or there would only be
 * cloth where the face belongs.
 */
const hood = (material: Material) =>
  p('M150,20C172,30 184,54 182,84L188,104L150,122L112,104L118,84C116,54 128,30 150,20Z', material);
/**
 * The front edge of a hood, painted late so that it overhangs the face. Its lower edge is at about
 * y = 61 above the outer corners of the eyes, which start at 63.5.
 */
const brim = (material: Material) =>
  p(
    'M150,28C166,36 176,52 176,76C170,62 160,56 150,60C140,56 130,62 124,76C124,52 134,36 150,28Z',
    material,
  );
/**
 * Starts at y = 72, just under the lowest point of the eyes, and so hides the face without
 * touching them.
 */
const scarf = (material: Material) => p('M130,72L150,76L170,72L172,90L150,114L128,90Z', material);
const beard = () =>
  p(
    'M131,72C138,80 144,78 150,76C156,78 162,80 169,72C172,98 162,124 150,142C138,124 128,98 131,72Z',
    'bone',
  ) + `<path d="M143,92L148,124M157,92L152,124M144,85H156" stroke="#3A3226" stroke-width="1.3"/>`;
/**
 * Seven points at -90 to 90 degrees in steps of 30, which fill only the upper half of the ring.
 * They lie 45 from its centre on a ring of radius 44, and every second one is larger.
 */
const halo = () =>
  `<circle cx="150" cy="58" r="44" fill="none" stroke="url(#m-gold)" stroke-width="3.5"/>` +
  times(
    7,
    (i) =>
      `<g transform="rotate(${(i - 3) * 30} 150 58)">${p(nail(150, 13, i % 2 ? 12 : 8, 0.5), 'gold')}</g>`,
  );
/**
 * Exactly as wide as the gap between the eyes, from x = 147 to x = 153.
 */
const noseGuard = () => p('M147,36H153L152,92L150,98L148,92Z', 'gold');
/**
 * Covers the whole face, so it carries its own slits like the helm.
 */
const mask = (material: Material) =>
  p(
    'M150,44C162,44 169,52 169,64C168,80 160,92 150,100C140,92 132,80 131,64C131,52 138,44 150,44Z',
    material,
  ) +
  slits +
  `<path d="M150,70V82M144,88H156M139,72L141,86M161,72L159,86" stroke="#1B120B" stroke-width="1.2"/>`;

/**
 * The keys are the values that a pose may name as its head. Each entry is a function, so only the
 * chosen head is built.
 */
export const FIGURE_HEADS = {
  // The plume comes first so that the helmet covers its root. The helmet is an outline of its own
  // here, so the slits are added by hand.
  knight: () =>
    p('M144,36C136,12 152,-2 184,6C170,10 172,18 190,28C174,26 162,28 156,38Z', 'cloth') +
    p('M150,32L170,38L175,58L173,88L150,100L127,88L125,58L130,38Z') +
    both('M152,60L175,55V60L152,65Z', 'gold') +
    slits +
    noseGuard() +
    `<path d="M158,78V88M163,76V86M142,78V88M137,76V86" stroke="#050201" stroke-width="2"/>`,
  // The wings go between hair and cap: they stand out over the hair, while the steel covers the
  // ends where they are fastened.
  winged: () =>
    hair('gold') +
    both('M168,58C174,36 186,22 204,12L198,30L204,30L194,46L199,47L174,70Z', 'bone') +
    face() +
    cap('steel') +
    p(nail(150, 48, 20, 0.3), 'gold'),
  king: () =>
    helm() +
    p(
      'M127,58L121,22L135,43L139,6L150,37L161,6L165,43L179,22L173,58C160,51 140,51 127,58Z',
      'gold',
    ) +
    p('M147,58H153L152,92L150,98L148,92Z', 'gold'),
  // Horns come first and the cap near the end, which hides where they grow from the head.
  horned: () =>
    both('M166,42C184,42 192,30 190,8C208,30 200,58 172,60Z', 'bone') +
    braids() +
    face() +
    cap('dark') +
    gem(150, 48, 6),
  mitre: () =>
    hood('dark') +
    shadow +
    beard() +
    p('M128,60L126,32L150,-2L174,32L172,60C160,54 140,54 128,60Z', 'cloth') +
    p('M127,53C140,47 160,47 173,53V61C160,55 140,55 127,61Z', 'gold') +
    gem(150, 30, 8),
  witch: () =>
    hair('bone') +
    face() +
    p(
      'M150,42C172,42 194,48 210,60C190,64 170,60 150,60C130,60 110,64 90,60C106,48 128,42 150,42Z',
      'cloth',
    ) +
    p('M128,48C134,26 146,6 178,0C166,14 168,32 173,48C160,53 140,53 128,48Z', 'cloth') +
    p('M129,41C142,46 158,46 171,41L173,49C160,54 140,54 127,49Z', 'gold'),
  // `scarf` and `brim` close in on the shadow from below and above and leave a dark band for the
  // eyes.
  hood: () => hood('cloth') + shadow + scarf('dark') + brim('leather'),
  huntress: () =>
    p('M168,50C172,28 184,14 202,6C198,26 188,42 174,56Z', 'bone') +
    hood('cloth') +
    braids() +
    face() +
    brim('cloth'),
  raven: () =>
    hood('dark') +
    shadow +
    both('M151,42C164,40 172,48 174,62L152,64Z', 'steel') +
    p('M150,52L160,74L156,98L150,124L144,98L140,74Z', 'bone'),
  skull: () =>
    hair('dark') +
    both('M152,46L156,10L163,42L176,18L172,48L190,38L172,62Z', 'bone') +
    mask('bone'),
  mask: () => hood('dark') + mask('gold') + brim('dark'),
  veiled: () =>
    p('M150,36C146,10 180,4 194,34C202,54 198,76 210,96C184,88 186,40 160,38Z', 'dark') +
    shadow +
    cap('dark') +
    scarf('cloth') +
    p('M127,52L150,57L173,52V57L150,63L127,57Z', 'gold'),
  // The beast's head worn on the hood has small lit eyes of its own, near y = 43. They are part of
  // the head, so they are dimmed with the figure, unlike the wearer's eyes, which are added later.
  // Here too `{glow}` remains as literal text.
  wolf: () =>
    hood('steel') +
    shadow +
    beard() +
    both('M158,30L180,4L180,44Z', 'steel') +
    p('M150,22L174,34L180,58L162,56L150,64L138,56L120,58L126,34Z', 'dark') +
    p('M143,38L150,32L157,38L158,56L150,63L142,56Z', 'bone') +
    `<path d="M145,55H155L150,62Z" fill="#050302"/><path d="M131,40L141,44L138,47ZM169,40L159,44L162,47Z" fill="{glow}"/>`,
  // The antlers are drawn even before the hair, so that hair and cap both cover their base.
  antlers: () =>
    both(
      'M160,42C168,28 172,22 172,2L180,22L194,16L200,-2L202,18L218,16L200,26C186,28 176,36 170,50Z',
      'bone',
    ) +
    hair('cloth') +
    face() +
    cap('leather') +
    gem(150, 50, 6),
  // The halo must come first, since it stands behind the head and the hood covers its lower part.
  priest: () => halo() + hood('cloth') + shadow + beard() + brim('gold'),
  priestess: () =>
    halo() +
    hair('cloth') +
    face() +
    cap('cloth') +
    p('M128,58L126,38L138,48L150,26L162,48L174,38L172,58C160,53 140,53 128,58Z', 'gold'),
};
