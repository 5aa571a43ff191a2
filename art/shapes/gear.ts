/*
 * Holds equipment and rewards as SVG fragments and tells which of them are tall. The strings are
 * joined once when the module loads, from back to front, so a part covers those before it. They
 * are not complete pictures: `{glow}` stands where a colour belongs until a tone is filled in, and
 * references such as `url(#m-gold)` or `url(#soft)` need definitions in the surrounding SVG. In
 * the reports, `piece` takes a fragment by name, asks `isTall` where its middle is, passes it
 * through `toned` and places it, while `keystones` and `scene` supply `metalDefs`.
 */
import { gem, p, pair } from './metal';
import { nail } from './motifs';

/** Equipment and rewards. The tall ones are 100 by 200, the others in 100 by 100. */
export const gear = {
  // tall pictures, 100 by 200
  helmet:
    pair('M70,66C84,60 94,42 93,14C104,40 100,76 74,92Z', 'bone') +
    p('M28,120L36,152L50,166L64,152L72,120Z', 'dark') +
    p(
      'M50,38C68,40 79,56 79,78L77,112L62,138L50,146L38,138L23,112L21,78C21,56 32,40 50,38Z',
      'steel',
    ) +
    `<path d="M28,82L46,88V94L30,90ZM72,82L54,88V94L70,90Z" fill="#0A0705"/><path d="M31,85L45,89V92L32,88.5ZM69,85L55,89V92L68,88.5Z" fill="{glow}"/>` +
    p('M50,30L56,48L54,128L50,140L46,128L44,48Z', 'gold') +
    pair('M25,108L42,122L40,128L26,114Z', 'gold') +
    gem(50, 58, 7),
  cloth:
    pair('M54,112L80,110L92,158L76,176L58,164Z', 'dark') +
    p('M36,118H64L68,176L50,196L32,176Z', 'cloth') +
    p(
      'M30,28C38,44 62,44 70,28L88,34C84,50 86,62 94,74C84,88 80,102 80,118L50,130L20,118C20,102 16,88 6,74C14,62 16,50 12,34Z',
      'steel',
    ) +
    p(
      'M19,86C34,92 44,98 50,112C56,98 66,92 81,86C80,98 80,108 79,117L50,129L21,117C20,108 20,98 19,86Z',
      'dark',
    ) +
    p('M28,27C38,46 62,46 72,27L78,31C66,56 34,56 22,31Z', 'gold') +
    p('M19,113L50,125L81,113L82,124L50,138L18,124Z', 'gold') +
    p(nail(50, 80, 25, 0.34, 0.5), 'gold') +
    gem(50, 78, 8),
  shoulder:
    p('M30,138C40,133 62,133 72,138L68,176C60,170 42,170 34,176Z', 'dark') +
    p('M20,110C32,103 68,103 80,110L76,148C64,140 36,140 24,148Z', 'steel') +
    p('M20,62C10,38 16,16 40,2C36,20 44,32 62,40C46,40 32,48 20,62Z', 'bone') +
    p('M52,40C54,24 66,12 86,10C77,24 78,36 88,54C76,44 64,40 52,40Z', 'bone') +
    p(
      'M6,96C4,62 24,38 52,36C80,38 97,60 94,96L88,120C76,111 64,107 50,107C36,107 24,111 12,120Z',
      'steel',
    ) +
    p(
      'M6,94C20,85 34,81 50,81C66,81 80,85 94,94L93,102C80,93 66,89 50,89C34,89 20,93 7,102Z',
      'gold',
    ) +
    gem(50, 62, 10),
  leg:
    pair('M54,52C66,48 80,48 88,54C92,76 88,96 82,112L60,114C56,92 54,72 54,52Z', 'steel') +
    pair(
      'M60,122C70,130 78,130 84,120C91,142 87,160 82,178L62,180C58,160 57,142 60,122Z',
      'steel',
    ) +
    pair('M60,174L84,171L95,190L94,194H60Z', 'dark') +
    pair('M55,108L72,97L91,108L85,129L73,136L60,127Z', 'gold') +
    p('M11,34H89L91,60L70,78L50,64L30,78L9,60Z', 'leather') +
    p('M40,44H60L58,88L50,98L42,88Z', 'cloth') +
    p('M10,32H90V43H10Z', 'gold') +
    gem(50, 38, 7),
  sword:
    `<path d="M50,4L60,30L57,132H43L40,30Z" fill="{glow}" opacity=".55" filter="url(#soft)"/>` +
    p('M50,6L60,28L57,134H43L40,28Z', 'steel') +
    `<path d="M50,18L53,36L52,128H48L47,36Z" fill="#1A0C06"/><path d="M50,30L51.5,44V120H48.5V44Z" fill="{glow}"/>` +
    p('M46,142H54V180H46Z', 'leather') +
    p(
      'M50,122C60,132 72,134 90,126C86,140 74,148 50,148C26,148 14,140 10,126C28,134 40,132 50,122Z',
      'gold',
    ) +
    p(nail(50, 186, 11, 0.8, 0.6), 'gold') +
    gem(50, 138, 7),
  shield:
    p('M50,14C62,24 76,28 92,28C96,90 84,150 50,188C16,150 4,90 8,28C24,28 38,24 50,14Z', 'dark') +
    p(
      'M50,28C60,36 72,39 84,39C86,90 76,140 50,172C24,140 14,90 16,39C28,39 40,36 50,28Z',
      'steel',
    ) +
    p('M47,30H53V168L50,172L47,168Z', 'gold') +
    p('M18,78H82L81,86H19Z', 'gold') +
    p(nail(50, 82, 24, 0.8, 0.4), 'gold') +
    gem(50, 82, 10),
  // the crest of the battle rating, 100 by 140
  crest:
    pair('M56,40L96,10L92,44L60,74Z', 'bone') +
    pair('M54,60L98,52L84,78L60,90Z', 'bone') +
    p('M50,14C64,26 78,30 90,30C92,78 80,112 50,136C20,112 8,78 10,30C22,30 36,26 50,14Z', 'dark') +
    p(
      'M50,28C61,37 71,40 81,40.5C81,78 71,104 50,122C29,104 19,78 19,40.5C29,40 39,37 50,28Z',
      'cloth',
    ) +
    p('M50,30L56,44L54,92H46L44,44Z', 'steel') +
    p('M30,88C38,94 62,94 70,88C66,100 58,102 50,102C42,102 34,100 30,88Z', 'gold') +
    p('M47,100H53V116L50,120L47,116Z', 'gold') +
    p('M30,22L36,2L44,14L50,-4L56,14L64,2L70,22C60,18 40,18 30,22Z', 'gold') +
    gem(50, 95, 7),
  // square pictures, 100 by 100
  necklace:
    `<path d="M18,10C20,40 34,58 50,62C66,58 80,40 82,10" fill="none" stroke="#0A0705" stroke-width="8"/><path d="M18,10C20,40 34,58 50,62C66,58 80,40 82,10" fill="none" stroke="url(#m-gold)" stroke-width="4.5" stroke-dasharray="5 2.5"/>` +
    p(nail(50, 72, 23, 0.8, 0.5), 'gold') +
    gem(50, 72, 13),
  ring:
    p('M50,30A32,32 0 1 1 49.9,30ZM50,42A21,21 0 1 0 50.1,42Z', 'gold', 'fill-rule="evenodd"') +
    p('M32,34L40,16H60L68,34L50,44Z', 'gold') +
    gem(50, 26, 13),
  band:
    p('M50,30A32,32 0 1 1 49.9,30ZM50,42A21,21 0 1 0 50.1,42Z', 'steel', 'fill-rule="evenodd"') +
    p('M36,36L30,14L44,22L50,6L56,22L70,14L64,36L50,44Z', 'steel') +
    gem(50, 29, 9),
  wrist:
    `<g transform="translate(17 0)">` +
    p('M14,8L52,2L58,66L50,74H18L10,66Z', 'leather', 'transform="translate(-2,0)"') +
    p('M10,16L54,10L56,24L10,30Z', 'cloth') +
    p('M10,36L56,30L57,44L10,49Z', 'cloth') +
    p('M10,55L57,50L57,64L12,68Z', 'cloth') +
    p('M14,72H52L56,84L48,98H20L10,86Z', 'dark') +
    `<path d="M24,76V94M33,76V96M42,76V94" stroke="#0A0705" stroke-width="2"/>` +
    gem(33, 40, 8) +
    '</g>',
  belt:
    p('M2,38L98,38V62L2,62Z', 'leather') +
    `<path d="M6,42.5H94M6,57.5H94" stroke="#B38C59" stroke-width="1.5" stroke-dasharray="4 3"/>` +
    pair('M76,34H88V66H76Z', 'steel') +
    p('M24,50L36,26H64L76,50L64,74H36Z', 'steel') +
    p('M34,50L42,34H58L66,50L58,66H42Z', 'dark') +
    gem(50, 50, 10),
  shoe:
    `<g transform="translate(17 0)">` +
    p('M16,4H46L44,50L56,74L58,90H10L14,50Z', 'leather') +
    p('M14,2H48L47,16H15Z', 'gold') +
    p('M14,22H46L44,48L30,56L15,48Z', 'cloth') +
    p('M16,58L42,56L56,76L58,88H12Z', 'cloth') +
    p('M8,88H60V96H8Z', 'dark') +
    gem(30, 36, 7) +
    '</g>',
  coin:
    p('M14,74A22,9 0 0 1 58,74V84A22,9 0 0 1 14,84Z', 'gold') +
    p('M44,62A22,9 0 0 1 88,62V80A22,9 0 0 1 44,80Z', 'gold') +
    p('M50,12A24,24 0 1 1 49.9,12Z', 'gold') +
    p(nail(50, 36, 15, 0.75, 0.4), 'dark') +
    `<ellipse cx="66" cy="62" rx="17" ry="5.5" fill="none" stroke="#38240F" stroke-width="1.5"/><ellipse cx="36" cy="74" rx="17" ry="5.5" fill="none" stroke="#38240F" stroke-width="1.5"/>`,
  shard:
    `<circle cx="50" cy="52" r="34" fill="{glow}" opacity=".3" filter="url(#soft)"/>` +
    p('M50,4L66,34L60,92L50,98L40,92L34,34Z', 'ember') +
    p('M66,40L84,26L86,58L64,90Z', 'cloth') +
    p('M34,40L14,32L18,62L38,92Z', 'cloth') +
    `<path d="M50,8V94M50,40L64,34M50,40L36,34" stroke="#FFE9B0" stroke-opacity=".6" stroke-width="1.5" fill="none"/>`,
  flask:
    p(
      'M40,8H60V34C78,42 86,56 86,68C86,86 70,94 50,94C30,94 14,86 14,68C14,56 22,42 40,34Z',
      'dark',
    ) +
    `<path d="M20,64C34,58 60,70 80,62C82,80 68,89 50,89C32,89 19,80 20,64Z" fill="#B5441A"/><path d="M20,64C34,58 60,70 80,62" stroke="#FFB066" stroke-width="2" fill="none"/>` +
    p('M36,4H64V15H36Z', 'gold') +
    p('M38,30H62V38H38Z', 'gold') +
    `<path d="M26,58C28,50 33,45 40,42" stroke="#FAEEBA" stroke-opacity=".6" stroke-width="3" fill="none"/>`,
  scroll:
    p('M22,18H78V82H22Z', 'bone') +
    `<path d="M32,34H68M32,43H68M32,52H58" stroke="#4A4233" stroke-width="2.5"/>` +
    p('M12,10H88V24H12Z', 'leather') +
    p('M12,76H88V90H12Z', 'leather') +
    p(nail(50, 66, 14, 0.8, 0.5), 'cloth'),
  key:
    p('M50,4A20,20 0 1 1 49.9,4ZM50,15A9,9 0 1 0 50.1,15Z', 'steel', 'fill-rule="evenodd"') +
    p('M45,42H55V96H45Z', 'steel') +
    p('M55,70H74V80H67V76H62V80H55ZM55,86H70V95H55Z', 'steel') +
    p(nail(50, 47, 9, 1.3, 0.5), 'gold'),
  rune:
    p('M50,4L86,26V72L50,96L14,72V26Z', 'dark') +
    p('M50,16L76,32V67L50,84L24,67V32Z', 'steel') +
    `<path d="M50,28V72M50,40L64,32M50,40L36,32M50,58L62,66M50,58L38,66" stroke="#8FD0E0" stroke-width="4" fill="none"/><path d="M50,28V72M50,40L64,32M50,40L36,32M50,58L62,66M50,58L38,66" stroke="#8FD0E0" stroke-width="4" fill="none" filter="url(#soft2)"/>`,
  card:
    p('M22,6H78V94H22Z', 'leather') +
    p('M28,12H72V88H28Z', 'cloth') +
    p(nail(50, 50, 26, 0.7, 0.35), 'gold') +
    gem(50, 50, 9),
  crown:
    p('M8,40L28,58L34,14L50,46L66,14L72,58L92,40L84,88H16Z', 'gold') +
    p('M14,74H86L84,90H16Z', 'gold') +
    gem(50, 68, 8),
  amulet:
    p('M44,2H56V16H44Z', 'gold') +
    p('M50,12A38,40 0 1 1 49.9,12ZM50,26A25,26 0 1 0 50.1,26Z', 'gold', 'fill-rule="evenodd"') +
    `<circle cx="50" cy="52" r="25" fill="#1A0C06"/>` +
    pair('M50,28C64,34 70,44 70,56C62,48 56,46 50,46Z', 'bone') +
    gem(50, 58, 15),

  axe:
    p('M46,20H54L56,190L50,198L44,190Z', 'leather') +
    p('M50,10L62,26L58,84H42L38,26Z', 'dark') +
    pair('M58,30C74,26 88,14 94,2C104,34 100,78 86,104C82,86 72,74 58,70Z', 'steel') +
    pair('M94,6C102,36 98,76 86,100C90,70 92,36 94,6Z', 'bone') +
    p('M40,40H60V58H40Z', 'gold') +
    p(nail(50, 6, 10, 0.7, 0.5), 'gold') +
    p('M43,120H57V126H43ZM43,140H57V146H43Z', 'gold') +
    gem(50, 49, 8),
  bow:
    `<path d="M30,10L24,100L30,190" stroke="#D8CAAD" stroke-opacity=".7" stroke-width="1.4" fill="none"/>` +
    p(
      'M26,4C64,26 84,60 76,96L68,100L76,104C84,140 64,174 26,196C52,170 66,142 60,108L56,100L60,92C66,58 52,30 26,4Z',
      'leather',
    ) +
    p(
      'M28,6C48,20 62,36 70,56L60,58C54,38 44,22 28,6ZM28,194C48,180 62,164 70,144L60,142C54,162 44,178 28,194Z',
      'gold',
    ) +
    p('M56,82H76V118H56Z', 'dark') +
    gem(67, 100, 8),
  staff:
    p('M46,66H54L56,192L50,200L44,192Z', 'leather') +
    p(
      'M44,62C24,56 20,30 34,10C30,32 38,44 50,46C62,44 70,32 66,10C80,30 76,56 56,62L50,74Z',
      'gold',
    ) +
    gem(50, 28, 15) +
    p('M42,84H58V92H42ZM43,150H57V156H43Z', 'gold'),
  hammer:
    p('M45,64H55L56,190L50,198L44,190Z', 'leather') +
    p('M12,14H88L96,28V52L88,66H12L4,52V28Z', 'steel') +
    p('M34,8H66V72H34Z', 'dark') +
    p('M38,4H62L66,14H34ZM38,76H62L66,66H34Z', 'gold') +
    `<path d="M14,24H28M14,40H28M14,56H28M72,24H86M72,40H86M72,56H86" stroke="#0A0705" stroke-width="2"/>` +
    p('M43,110H57V116H43ZM43,150H57V156H43Z', 'gold') +
    gem(50, 40, 13),
  dagger:
    p('M50,20L62,54L58,126H42L38,54Z', 'steel') +
    `<path d="M50,34L52.5,60V120H47.5V60Z" fill="{glow}"/>` +
    p('M45,134H55V174H45Z', 'leather') +
    p(
      'M50,118C62,122 76,116 84,104C86,126 72,140 50,140C28,140 14,126 16,104C24,116 38,122 50,118Z',
      'gold',
    ) +
    p(nail(50, 180, 11, 0.8, 0.6), 'gold') +
    gem(50, 130, 7),
  tome:
    p('M14,40H84L90,48V158L84,164H14Z', 'bone') +
    p('M10,34H82V158H10Z', 'leather') +
    p('M10,34H24V158H10Z', 'dark') +
    p('M30,42H76V54H30ZM30,138H76V150H30Z', 'gold') +
    p(nail(53, 96, 32, 0.62, 0.35), 'gold') +
    gem(53, 96, 12),
  bracelet:
    p('M50,14A36,32 0 1 1 49.9,14ZM50,32A25,18 0 1 0 50.1,32Z', 'gold', 'fill-rule="evenodd"') +
    p(
      'M14,46C18,74 36,88 50,88C64,88 82,74 86,46L84,62C76,82 62,94 50,94C38,94 24,82 16,62Z',
      'dark',
    ) +
    p(nail(50, 78, 17, 0.9, 0.5), 'gold') +
    gem(50, 78, 9) +
    gem(26, 66, 4) +
    gem(74, 66, 4),
  chest:
    `<path d="M20,44L8,6H92L80,44Z" fill="#FFD98A" opacity=".45" filter="url(#soft)"/>` +
    p('M12,48H88V88H12Z', 'leather') +
    p('M10,40C12,18 26,12 50,12C74,12 88,18 90,40Z', 'leather') +
    `<path d="M12,42H88V48H12Z" fill="#FFD98A"/>` +
    p('M20,14L30,12V40H20ZM70,12L80,14V40H70ZM20,48H30V88H20ZM70,48H80V88H70Z', 'gold') +
    p('M42,38H58V60L50,66L42,60Z', 'gold') +
    gem(50, 50, 5),
  feather:
    p('M78,4C92,30 84,62 50,82L34,90C28,70 40,26 78,4Z', 'bone') +
    `<path d="M76,10C62,38 46,66 26,96M62,32L74,40M54,46L68,54M46,60L58,66M60,34L50,30M52,48L42,46" stroke="#4A4233" stroke-width="2.2" fill="none"/>`,
  dust:
    p('M30,40C14,54 10,84 22,94H78C90,84 86,54 70,40Z', 'leather') +
    p('M32,24H68L62,36H38Z', 'leather') +
    p('M34,34H66V42H34Z', 'gold') +
    `<circle cx="50" cy="18" r="16" fill="{glow}" opacity=".5" filter="url(#soft)"/>` +
    p(nail(40, 16, 9, 0.8, 0.5), 'ember') +
    p(nail(58, 12, 11, 0.8, 0.5), 'ember') +
    p(nail(50, 66, 15, 0.8, 0.4), 'gold'),
  ticket:
    p('M8,28H92V44A7,7 0 0 0 92,58V74H8V58A7,7 0 0 0 8,44Z', 'cloth') +
    p('M14,34H66V68H14Z', 'leather') +
    `<path d="M72,32V70" stroke="#D9B273" stroke-width="1.6" stroke-dasharray="3 3"/>` +
    p(nail(40, 51, 15, 1.1, 0.4), 'gold') +
    p(nail(82, 51, 7, 0.8, 0.4), 'gold'),
};

/**
 * Follows the keys of `gear`, so a new drawing extends it by itself and a misspelt name in a call
 * to `piece` fails to compile. A new tall drawing has to be added to the list below as well. For a
 * new ring, keep the form of the others: an outer and an inner circle in one path, with the
 * even-odd rule leaving the inner one open. Each circle ends 0.1 beside its start, because SVG
 * draws nothing for an arc that ends where it began. In `ring`, the outer circle runs from y 30 to
 * 94 and the inner from 42 to 84.
 */
export type GearName = keyof typeof gear;
/**
 * The names whose box is 200 high, so their middle is at 50,100 instead of 50,50. These are plain
 * words in a set of strings, so the compiler notices neither a misspelt nor a forgotten one; the
 * drawing would just sit in the wrong place. For the sword on the orange tile, scaled by 0.36, a
 * missing name would shift it by 50 times 0.36, which is 18 points along its turned axis, and it
 * would also turn about a point in its upper half.
 */
const TALL = new Set<string>(
  'helmet cloth shoulder leg sword axe bow staff hammer dagger shield tome'.split(' '),
);
/**
 * Takes any string, so a caller with an unchecked name can ask too; a name that isn't in the list,
 * known or not, gives false. That includes `crest`, which is 100 by 140 and starts slightly above
 * its box, so false doesn't prove that a drawing is square. `piece` uses the answer only for the
 * vertical middle, before scaling and turning: at a scale of 0.4 a tall box takes 40 by 80 points
 * around the given place, and a square one 40 by 40.
 */
export const isTall = (name: string) => TALL.has(name);
