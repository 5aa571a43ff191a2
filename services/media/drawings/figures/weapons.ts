/*
 * Builds SVG markup for things a figure holds: each entry is a function that returns a string of
 * shapes. Later pieces in the string paint over earlier ones, so the order of the + operands is
 * part of the drawing. y grows downwards, which gives whatever rises above the hand a negative y.
 * No state is kept between calls.
 */
import { burning, gem, p, pair } from '../../../../art/shapes/metal';
import { nail } from '../../../../art/shapes/motifs';
import { glow } from '../shapes';

// Each points upwards and is gripped at 0,0.

const shaft = (top: number, bottom: number) =>
  p(`M-4,${top}H4V${bottom}H-4Z`, 'leather') + p(nail(0, bottom, 11, 0.6, 0.5), 'gold');
/**
 * The heads leave out this last argument and draw around x = 50; held things are centred on x = 0.
 * The paths passed in stay on the side where x is 0 or more.
 */
const halves = (d: string, material: Parameters<typeof pair>[1]) => pair(d, material, 0);
/**
 * {glow} has no $ and stays in the markup as literal text, so a colour has to be put in its place
 * before the SVG is shown.
 */
const light = (y: number, r: number) => glow(0, y, r, r, '{glow}', 0.75);

export const WEAPONS = {
  // The guard comes last because it covers the gap between the blade's foot at y -20 and the
  // shaft's top at -14.
  sword: () =>
    p('M-9,-20L-8,-180L0,-206L8,-180L9,-20Z') +
    burning('M0,-30V-180', 2.4) +
    shaft(-14, 22) +
    p(
      'M0,-12C10,-16 22,-18 36,-12C32,-26 16,-28 0,-32C-16,-28 -32,-26 -36,-12C-22,-18 -10,-16 0,-12Z',
      'gold',
    ),
  dagger: () =>
    p('M-7,-16C-12,-46 -6,-78 10,-104C6,-76 12,-46 7,-16Z', 'bone') +
    burning('M0,-22C-3,-46 0,-68 5,-86', 1.6) +
    shaft(-14, 18) +
    p('M-18,-12L0,-22L18,-12L0,-14Z', 'gold'),
  shield: () =>
    p(
      'M0,-74C14,-62 30,-58 46,-60C48,0 34,56 0,96C-34,56 -48,0 -46,-60C-30,-58 -14,-62 0,-74Z',
      'gold',
    ) +
    p(
      'M0,-64C12,-55 26,-51 39,-52C39,0 28,48 0,84C-28,48 -39,0 -39,-52C-26,-51 -12,-55 0,-64Z',
      'cloth',
    ) +
    p(nail(0, 0, 56, 0.52, 0.16), 'steel') +
    gem(0, 0, 9),
  greatAxe: () =>
    shaft(-190, 50) +
    halves(
      'M4,-166C20,-168 32,-180 38,-198C62,-172 62,-132 38,-106C32,-124 20,-136 4,-138Z',
      'steel',
    ) +
    burning('M42,-184C54,-164 54,-140 42,-120M-42,-184C-54,-164 -54,-140 -42,-120', 1.8) +
    p(nail(0, -162, 48, 0.24, 0.4), 'gold'),
  axe: () =>
    shaft(-112, 34) +
    p(
      'M-10,-104L10,-102C22,-104 32,-112 38,-122C52,-98 48,-68 28,-50C28,-68 20,-80 4,-82L-22,-90Z',
    ) +
    burning('M39,-110C45,-94 42,-76 34,-64', 1.6) +
    p(nail(0, -94, 14, 0.6, 0.5), 'gold'),
  hammer: () =>
    shaft(-140, 60) +
    p('M-30,-152H30V-114H-30Z') +
    halves('M26,-158L42,-162V-104L26,-108Z', 'gold') +
    p(nail(0, -160, 18, 0.45), 'gold') +
    gem(0, -133, 11),
  staff: () =>
    light(-152, 46) +
    shaft(-124, 300) +
    halves('M0,-114C24,-120 38,-150 16,-186C24,-156 16,-136 0,-130Z', 'gold') +
    gem(0, -156, 14),
  scythe: () =>
    shaft(-186, 290) +
    p('M-10,-186C40,-210 104,-190 136,-136C96,-168 50,-172 4,-158Z', 'steel') +
    burning('M14,-166C54,-178 94,-172 122,-150', 1.8) +
    p('M-13,-184C-13,-200 13,-200 13,-184L8,-160H-8Z', 'bone') +
    gem(0, -180, 5),
  // The light comes after the hook and so falls over the bone, while staff puts its light behind
  // everything else.
  crook: () =>
    shaft(-120, 290) +
    halves(
      'M0,-104C10,-122 26,-134 24,-170L32,-150L42,-160L34,-132C24,-118 14,-112 4,-96Z',
      'bone',
    ) +
    light(-142, 36) +
    gem(0, -142, 10),
  // Each limb is drawn downwards from the grip and repeated with y negated, since the two halves
  // lie above and below the hand, not left and right.
  bow: () =>
    `<path d="M-26,-158V158" stroke="#D8CAAD" stroke-width="1.2"/>` +
    [1, -1]
      .map(
        (side) =>
          `<g transform="scale(1 ${side})">${p('M-5,0C-2,30 14,50 10,84C6,116 -24,136 -28,160L-18,176C-20,146 18,122 21,84C23,50 8,30 6,0Z', 'gold')}${p('M14,60L36,78L20,92Z', 'bone')}</g>`,
      )
      .join(''),
  arrow: () =>
    `<path d="M0,-110V40" stroke="#8F8268" stroke-width="3"/>` +
    halves('M1,20L9,30V48L1,40Z', 'cloth') +
    gem(0, -114, 11),
  tome: () =>
    light(-42, 44) +
    halves('M0,-4L38,-16L40,-46L0,-36Z', 'leather') +
    halves('M0,-10C10,-20 22,-22 33,-21L34,-52C22,-54 10,-50 0,-42Z', 'bone') +
    burning('M7,-39L27,-45M7,-31L27,-37M-7,-39L-27,-45M-7,-31L-27,-37', 1.2),
  flame: () =>
    light(-38, 48) +
    `<path d="M0,-16C-22,-22 -18,-42 -8,-54C-8,-46 -4,-44 -2,-46C2,-56 -2,-64 4,-76C8,-58 30,-26 0,-16Z" fill="{glow}"/><path d="${nail(0, -32, 13, 0.6, 0.5)}" fill="#FFF6D2"/>`,
  // Hangs from the hand instead of rising from it: the parts run from y 0 to 80, with the glow
  // centred on the pane at 52.
  lantern: () =>
    light(52, 48) +
    `<path d="M0,0V28" stroke="#8A6231" stroke-width="2.5"/><path d="M-12,38H12L10,68H-10Z" fill="{glow}"/>` +
    p('M0,22L17,40H-17ZM-14,66H14L0,80Z', 'gold') +
    `<path d="M-12,40L-10,66M12,40L10,66M0,40V66" stroke="#38240F" stroke-width="2.5"/>`,
};
