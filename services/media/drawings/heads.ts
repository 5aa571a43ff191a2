/*
 * Draws portraits as SVG markup, built up back to front because later shapes cover earlier ones.
 * Most wrap the body in dusk and add eyes or burning lines after it, which keeps these out of the
 * shade filter; heads made with face get their eyes from there, inside the group. Paths given to
 * pair cover just the half right of x = 50. The markup refers to the ids shade, soft2 and
 * m-leather and holds the literal text {glow}, so the surrounding document has to supply those
 * definitions and the colour.
 */
import { gear } from '../../../art/shapes/gear';
import { burning, gem, p, pair, type Material } from '../../../art/shapes/metal';
import { nail } from '../../../art/shapes/motifs';
import { hero } from './hero';

// Heads and busts in a 100 by 100 view box, the shoulders cut off at its lower edge.

const eyes = (d: string, color = '{glow}') =>
  `<path d="${d}" fill="${color}"/><path d="${d}" fill="${color}" filter="url(#soft2)"/>`;
/**
 * The filter works on the group as a whole, not shape by shape. Whatever must keep its full
 * brightness is added after the closing tag instead of going into body.
 */
const dusk = (body: string) => `<g filter="url(#shade)">${body}</g>`;

/**
 * Runs down to y 112, past the lower edge at 100, so the foot of the bust falls outside the box.
 * The trim nail is drawn last, over the steel plates.
 */
const shoulders = (material: Material = 'dark', trim: Material = 'gold') =>
  p('M50,82C74,84 96,92 104,112H-4C4,92 26,84 50,82Z', material) +
  pair('M62,84C80,84 96,92 102,104L92,108C86,98 76,92 62,91Z', 'steel') +
  p(nail(50, 97, 8, 0.9, 0.5), trim);

/**
 * Has to come before shoulders and face in the string, as in witch and queen, to hang behind them.
 */
const longHair = (material: Material) =>
  pair(
    'M62,18C82,26 88,48 84,68C82,84 88,94 92,104H70C74,90 70,76 72,62C74,44 70,30 62,18Z',
    material,
  );

/** A face in the shade: one cheek takes the light, the eyes have their own. */
const face = () =>
  p('M50,24C66,24 73,36 72,50C71,64 62,78 50,86C38,78 29,64 28,50C27,36 34,24 50,24Z', 'void') +
  p('M30,47C36,52 42,53 46,52L48,62L44,66C46,70 48,72 50,73L50,84C39,77 31,64 30,47Z', 'leather') +
  `<path d="M41,70C45,72 50,72 54,70" stroke="#0A0604" stroke-width="1.6" fill="none"/>` +
  eyes('M34,48L46,52L44,54.5L36,52.5ZM66,48L54,52L56,54.5L64,52.5Z');

/**
 * The satisfies clause checks that every entry is a function returning a string but keeps the
 * exact keys, which a Record annotation would widen to string.
 */
export const HEADS = {
  hood: () =>
    dusk(
      p(
        'M50,6C74,10 84,34 82,60C92,68 98,82 100,104H0C2,82 8,68 18,60C16,34 26,10 50,6Z',
        'cloth',
      ) +
        p('M50,16C64,20 72,36 70,56L58,82L50,88L42,82L30,56C28,36 36,20 50,16Z', 'void') +
        p('M38,62L50,70L62,62L58,80L50,87L42,80Z', 'dark') +
        pair('M62,70L94,80L102,104H60Z', 'dark') +
        p(nail(50, 96, 9, 0.9, 0.5), 'gold'),
    ) + eyes('M36,50L46,54V57L38,55ZM64,50L54,54V57L62,55Z'),

  // Scale and shift still leave the bust larger than the box: its foot at y 130 lands at 130 ×
  // 0.96 − 8 = 116.8. The helmet is lifted by 6 before that scaling, so it moves 5.76 in the box.
  horn: () =>
    dusk(
      `<g transform="translate(2 -8) scale(.96)">${p('M50,96C80,98 100,112 106,130H-6C0,112 20,98 50,96Z', 'dark')}<g transform="translate(0 -6)">${gear.helmet}</g></g>`,
    ),

  // The transform reads right to left: the point (150, 4) of hero's drawing moves to the origin,
  // is scaled by 0.66 and lands at (50, 9). The eyes are given in box units and don't follow it; y
  // 51 here is (51 − 9) / 0.66 + 4, about 67.6 in hero's units. Change one and the other must move
  // too.
  king: () =>
    dusk(`<g transform="translate(50 9) scale(.66) translate(-150 -4)">${hero()}</g>`) +
    eyes('M39.5,48.300L48,51V52.600L40,50.600ZM60.5,48.300L52,51V52.600L60,50.600Z'),

  // nail gives path data, so two of them can be joined into one d for eyes. They are centred at x
  // 35 and 65, in the middle of the void sockets.
  skull: () =>
    dusk(
      shoulders('cloth') +
        p(
          'M50,12C75,12 87,29 86,49C86,58 82,64 77,68L74,80H62L60,88H40L38,80H26L23,68C18,64 14,58 14,49C13,29 25,12 50,12Z',
          'bone',
        ) +
        p(
          'M24,44C28,39 40,40 45,46C46,56 40,62 32,62C25,61 21,52 24,44ZM76,44C72,39 60,40 55,46C54,56 60,62 68,62C75,61 79,52 76,44ZM50,58L56,69H44Z',
          'void',
        ) +
        `<path d="M42,76V88M47,76V89M53,76V89M58,76V88M38,77H62" stroke="#1B120B" stroke-width="1.6"/><path d="M62,14L58,26L64,32L60,40" stroke="#1B120B" fill="none"/>`,
    ) + eyes(nail(35, 51, 5, 0.8) + nail(65, 51, 5, 0.8)),

  wolf: () =>
    dusk(
      pair('M50,60C80,60 100,80 106,110H50Z', 'leather') +
        pair('M56,30L66,20L84,0L90,36L98,58L84,72L72,92L50,104Z', 'dark') +
        pair('M72,24L82,10L85,34Z', 'cloth') +
        pair('M50,26L62,34L80,42L90,56L76,66L62,66L56,84L50,90Z', 'steel') +
        p('M42,62L50,54L58,62L60,82L50,96L40,82Z', 'bone') +
        p('M43,78H57L54,87H46Z', 'void'),
    ) + eyes('M28,48L44,54L40,58L30,54ZM72,48L56,54L60,58L70,54Z'),

  raven: () =>
    dusk(
      pair(
        'M50,4L60,12L68,-2L75,14L88,4L87,24L102,20L94,40L107,46L92,56L102,72L87,74L98,108H50Z',
        'dark',
      ) +
        pair('M62,80L84,88L94,108H58Z', 'blue') +
        p(
          'M50,20C67,20 77,32 77,48C75,64 66,74 50,78C34,74 25,64 23,48C23,32 33,20 50,20Z',
          'void',
        ) +
        pair('M53,26C66,22 77,30 80,44L64,47L53,40Z', 'steel') +
        p('M50,38L62,50L60,76L50,108L40,76L38,50Z', 'bone') +
        `<path d="M50,46V100M43,62L47,65M57,62L53,65" stroke="#2A2118" stroke-width="1.6" fill="none"/>`,
    ) + eyes('M26,50L38,53L36,59L29,57ZM74,50L62,53L64,59L71,57Z'),

  // The slits are painted dark first; the eyes then go into the same slits a little smaller, which
  // leaves a dark rim around the glow.
  knight: () =>
    dusk(
      shoulders() +
        pair('M50,14C60,2 78,-2 92,6C80,8 74,16 72,26Z', 'cloth') +
        p(
          'M50,8C66,10 77,22 78,36L80,66L66,90L50,96L34,90L20,66L22,36C23,22 34,10 50,8Z',
          'steel',
        ) +
        p('M47,8H53L55,92L50,97L45,92ZM22,42L48,47V55L21,50ZM78,42L52,47V55L79,50Z', 'gold') +
        `<path d="M25,45.500L45,49.500V52L25,48ZM75,45.500L55,49.500V52L75,48Z" fill="#050201"/><path d="M58,66h3v6h-3ZM64,64h3v6h-3ZM58,76h3v6h-3ZM39,66h3v6h-3ZM33,64h3v6h-3ZM39,76h3v6h-3Z" fill="#050201"/>`,
    ) + eyes('M29,46.800L43,49.600V51.400L30,48.600ZM71,46.800L57,49.600V51.400L70,48.600Z'),

  // The hat goes over the face. Its brim stays above y 46, just clear of the eyes that face draws
  // from 48 on; lowering it would cover them.
  witch: () =>
    dusk(
      longHair('dark') +
        shoulders('cloth') +
        face() +
        p(
          'M50,28C66,28 84,32 98,40C82,46 64,44 50,44C36,44 18,46 2,40C16,32 34,28 50,28Z',
          'cloth',
        ) +
        p('M28,33C34,18 42,2 62,-8C60,4 66,18 72,33C60,38 40,38 28,33Z', 'cloth') +
        p('M27,29C40,35 60,35 73,29L74,35C60,41 40,41 26,35Z', 'gold'),
    ),

  dragon: () =>
    dusk(
      pair('M58,30C70,22 80,8 82,-6C96,10 94,32 78,46Z', 'bone') +
        pair('M70,50L104,44L84,62ZM68,64L98,70L74,76Z', 'dark') +
        p('M50,10L66,24L80,42L78,62L66,74L62,94L50,106L38,94L34,74L22,62L20,42L34,24Z', 'green') +
        pair('M56,24L74,42L72,50L56,50Z', 'dark') +
        p('M50,14L56,34L55,64L60,84L50,96L40,84L45,64L44,34Z', 'steel') +
        `<path d="M43,84L47,88M57,84L53,88" stroke="#050201" stroke-width="2.6"/>`,
    ) + eyes('M24,44L42,54L34,57L26,52ZM76,44L58,54L66,57L74,52Z'),

  mask: () =>
    dusk(
      p('M50,4C78,6 90,32 88,62C94,76 100,90 102,106H-2C0,90 6,76 12,62C10,32 22,6 50,4Z', 'dark') +
        p(
          'M50,18C66,18 76,28 76,44C76,64 66,84 50,94C34,84 24,64 24,44C24,28 34,18 50,18Z',
          'gold',
        ) +
        p(
          'M28,42C34,36 44,40 46,48C40,54 30,52 28,42ZM72,42C66,36 56,40 54,48C60,54 70,52 72,42ZM41,73C46,71 54,71 59,73C54,76 46,76 41,73Z',
          'void',
        ) +
        p('M48,46H52L55,64H45Z', 'gold') +
        gem(50, 28, 5),
    ) + eyes(nail(37.5, 45, 2.6, 1.4) + nail(62.5, 45, 2.6, 1.4)),

  // The bow's stave comes first and shows only where the hood doesn't cover it. The cloth over the
  // lower face starts at y 56 and hides the mouth at 70, while the leather brow ends at 46, so the
  // eyes, from 48 to 54.5, stay free between them.
  archer: () =>
    dusk(
      `<path d="M88,-4C106,30 106,72 88,108" stroke="url(#m-leather)" stroke-width="5" fill="none"/>` +
        p(
          'M50,6C76,8 86,34 80,58C90,70 98,84 100,106H0C2,84 10,70 20,58C14,34 24,8 50,6Z',
          'green',
        ) +
        face() +
        p('M28,56C40,62 60,62 72,56L74,74L50,94L26,74Z', 'cloth') +
        p(
          'M50,14C66,14 76,28 74,46C66,34 58,30 50,30C42,30 34,34 26,46C24,28 34,14 50,14Z',
          'leather',
        ) +
        pair('M66,74L92,80L100,106H62Z', 'leather'),
    ),

  // The beard is drawn after face to cover its mouth. Its strands are mirrored by hand: the x
  // values of partners add up to 100, as 42 and 58 do.
  sage: () =>
    dusk(
      p('M50,4C76,6 88,30 84,58C94,70 100,86 102,106H-2C0,86 6,70 16,58C12,30 24,6 50,4Z', 'blue') +
        face() +
        p(
          'M28,54C34,62 42,62 46,60L50,64L54,60C58,62 66,62 72,54C76,74 66,96 50,110C34,96 24,74 28,54Z',
          'bone',
        ) +
        `<path d="M42,72C44,84 47,92 50,100M58,72C56,84 53,92 50,100M36,68C37,78 40,86 43,92M64,68C63,78 60,86 57,92" stroke="#4A4233" fill="none"/>` +
        p(
          'M50,12C68,12 78,26 76,44C68,30 60,26 50,26C40,26 32,30 24,44C22,26 32,12 50,12Z',
          'blue',
        ) +
        gem(50, 22, 5),
    ),

  // Burning rings take the place of eyes here. Each arc starts at x 33 and ends at 32.9, because
  // SVG drops an arc whose two ends coincide. Its top at y 37 is the disc's centre at 44 less the
  // radius of 7, which keeps the ring inside the disc of radius 10.
  owl: () =>
    dusk(
      p(
        'M50,20C66,8 82,6 92,2C90,20 92,34 90,54C88,84 72,102 50,104C28,102 12,84 10,54C8,34 10,20 8,2C18,6 34,8 50,20Z',
        'leather',
      ) +
        pair('M50,28C62,18 82,26 82,46C82,62 66,68 50,60Z', 'bone') +
        p('M44,52L50,46L56,52L50,70Z', 'gold') +
        pair('M56,74L64,80L56,86ZM66,68L76,74L66,82ZM56,90L64,94L56,100Z', 'dark'),
    ) +
    `<circle cx="33" cy="44" r="10" fill="#0A0503"/><circle cx="67" cy="44" r="10" fill="#0A0503"/>` +
    burning('M33,37A7,7 0 1 1 32.9,37M67,37A7,7 0 1 1 66.9,37', 2.6),

  boar: () =>
    dusk(
      pair('M60,24L80,4L88,28L98,60C94,84 76,100 50,102Z', 'leather') +
        pair('M50,20L70,28L84,50L74,72L50,84Z', 'dark') +
        pair('M62,86C76,88 84,76 82,58C94,72 88,96 66,98Z', 'bone') +
        p('M34,66C40,60 60,60 66,66L68,84C60,92 40,92 32,84Z', 'cloth') +
        `<ellipse cx="42" cy="77" rx="4" ry="5.5" fill="#050201"/><ellipse cx="58" cy="77" rx="4" ry="5.5" fill="#050201"/>` +
        p('M46,2L50,22L54,2L58,24H42Z', 'dark'),
    ) + eyes('M28,46L42,52L36,56ZM72,46L58,52L64,56Z'),

  stag: () =>
    dusk(
      pair(
        'M56,34C62,20 66,12 82,8L92,-8L90,8L104,4L92,16C82,18 74,24 70,34ZM70,14L68,-6L76,12Z',
        'bone',
      ) +
        pair('M64,38L92,32L80,50L66,50Z', 'leather') +
        p('M50,28C64,30 72,42 70,56L62,84L50,98L38,84L30,56C28,42 36,30 50,28Z', 'leather') +
        p('M50,34L58,52L56,78H44L42,52Z', 'bone') +
        p('M41,82H59L54,94H46Z', 'void'),
    ) + eyes('M33,54L42,58L38,62ZM67,54L58,58L62,62Z'),

  // The glowing spots sit on the wings, two to a side, with x values that add up to 100, such as
  // 82 and 18.
  moth: () =>
    dusk(
      pair('M54,36C66,10 90,0 106,8C104,32 92,50 60,54Z', 'leather') +
        pair('M56,54C80,54 94,68 90,88C76,94 62,82 54,66Z', 'cloth') +
        p('M44,30C46,22 54,22 56,30L58,62L50,90L42,62Z', 'dark') +
        `<path d="M46,24C42,12 36,6 28,4M54,24C58,12 64,6 72,4" stroke="#8F8268" stroke-width="2" fill="none"/>`,
    ) + eyes(nail(82, 26, 8, 0.9) + nail(18, 26, 8, 0.9) + nail(76, 74, 5) + nail(24, 74, 5)),

  // The cracks are one uneven path given to burning, not to pair, so they differ from side to
  // side.
  golem: () =>
    dusk(
      pair('M62,74L96,66L108,104H56Z', 'dark') +
        p('M50,6L74,14L84,36L80,66L66,86H34L20,66L16,36L26,14Z', 'steel') +
        p('M22,30L48,38V50L24,46ZM78,30L52,38V50L76,46Z', 'dark') +
        p('M34,64H66L60,78H40Z', 'dark'),
    ) +
    eyes('M27,38L44,43V47L28,43ZM73,38L56,43V47L72,43Z') +
    burning('M50,10L46,22L52,30M62,60L70,54L74,60M38,86L32,76', 1.6),

  queen: () =>
    dusk(
      longHair('cloth') +
        shoulders('cloth') +
        face() +
        p('M24,34L18,4L34,20L40,-4L50,16L60,-4L66,20L82,4L76,34C66,26 34,26 24,34Z', 'gold') +
        gem(50, 22, 5),
    ),

  hound: () =>
    dusk(
      pair('M56,30L74,10L96,10L84,38L90,60L74,78L62,98L50,102Z', 'cloth') +
        pair('M50,28L66,38L76,54L62,66L50,70Z', 'dark') +
        p('M36,64L50,56L64,64L66,86L50,98L34,86Z', 'dark') +
        p('M38,80L42,92L46,82L50,93L54,82L58,92L62,80Z', 'bone'),
    ) +
    eyes('M28,46L44,53L38,58ZM72,46L56,53L62,58Z') +
    burning('M40,99L44,94M60,99L56,94', 2),
} satisfies Record<string, () => string>;

/**
 * Follows the keys of HEADS by itself, so a renamed head shows up as a type error wherever the old
 * name is used.
 */
export type HeadName = keyof typeof HEADS;
