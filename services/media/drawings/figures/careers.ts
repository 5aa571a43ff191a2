/*
 * Holds the look of each career as plain data: which dress, shoulders, cape and head to use, in
 * which colours, and how the man and the woman stand. The imports are types only, so nothing is
 * drawn here and the keys are checked against the tables of parts when the code is compiled.
 * `figure.ts` picks an entry by career and passes its keys to those tables. Clothing and colours
 * are shared by both sexes, while head, arms and leg spread belong to the pose.
 */
import type { Material } from '../../../../art/shapes/metal';
import type { CAPES, DRESSES, Point, SHOULDERS, Spread } from './body';
import type { FIGURE_HEADS } from './heads';
import type { WEAPONS } from './weapons';

/** An arm by its joints, then what the hand holds and by how many degrees that leans to the right. */
export type ArmPose = [elbow: Point, hand: Point, holds?: keyof typeof WEAPONS, lean?: number];

/**
 * Joints are in the figure's own space, with the middle at x = 150 and y growing downwards. Only
 * elbow and hand are given; the shoulder is worked out from the breadth of the body. These points
 * are final and are not narrowed for a woman.
 */
export interface Pose {
  /**
   * Drawn at full width for both sexes, so that the eyes stay in their shared place.
   */
  head: keyof typeof FIGURE_HEADS;
  /** As the viewer sees them. */
  left: ArmPose;
  /**
   * If this hand holds something it is painted before the left one, otherwise after it. An empty
   * hand thus closes over what the other holds, as with the king, whose right hand lies on the axe
   * held by his left.
   */
  right: ArmPose;
  /**
   * Leg angles, straight down when left out. The robe ignores them, so the poses in robes give
   * none.
   */
  spread?: Spread;
}

/**
 * A lean near 180 in a pose turns the held thing upside down, as with a sword at 184 that points
 * to the ground.
 */
export interface CareerLook {
  dress: keyof typeof DRESSES;
  shoulders: keyof typeof SHOULDERS;
  /**
   * Left out for a figure without a cape. It is also skipped in the bust.
   */
  cape?: keyof typeof CAPES;
  /**
   * 'cloth' does more than colour the arm: it makes `arm` draw a wide sleeve without an elbow
   * plate.
   */
  sleeves: Material;
  /** The colours of its cloth, light to dark, and of its light. */
  cloth: [string, string, string];
  /**
   * Lights the backdrop behind the head and goes into the tone as its glow.
   */
  glow: string;
  backdrop: 'arches' | 'banners' | 'circle' | 'trees';
  male: Pose;
  female: Pose;
}

/** By career id, from 1. */
// prettier-ignore
export const CAREER_LOOKS: CareerLook[] = [
  {
    dress: 'plate', shoulders: 'round', cape: 'long', sleeves: 'steel',
    cloth: ['#4A5E96', '#27345C', '#10162C'], glow: '#FFD67A', backdrop: 'arches',
    male: { head: 'knight', left: [[84, 204], [80, 240], 'sword', -4], right: [[222, 204], [196, 250], 'shield', 4], spread: [4, 4] },
    female: { head: 'winged', left: [[90, 202], [98, 266], 'sword', 184], right: [[214, 198], [188, 212], 'shield', -8], spread: [0, 5] },
  },
  {
    dress: 'plate', shoulders: 'spiked', cape: 'long', sleeves: 'steel',
    cloth: ['#8E321A', '#54190C', '#240A06'], glow: '#FF9A45', backdrop: 'banners',
    male: { head: 'king', left: [[84, 210], [148, 268], 'greatAxe', 180], right: [[216, 206], [152, 244]], spread: [3, 3] },
    female: { head: 'horned', left: [[88, 204], [112, 264]], right: [[216, 206], [196, 256], 'greatAxe', 10], spread: [7, 5] },
  },
  {
    dress: 'robe', shoulders: 'mantle', sleeves: 'cloth',
    cloth: ['#7A3C74', '#431E44', '#1C0B20'], glow: '#FF8A5A', backdrop: 'circle',
    male: { head: 'mitre', left: [[88, 214], [70, 190], 'staff', 0], right: [[220, 208], [180, 226], 'tome', 6] },
    female: { head: 'witch', left: [[98, 208], [72, 182], 'flame', -6], right: [[210, 204], [212, 232], 'staff', 9] },
  },
  {
    dress: 'leather', shoulders: 'light', cape: 'blown', sleeves: 'leather',
    cloth: ['#55703A', '#2E421E', '#121C0B'], glow: '#FFB066', backdrop: 'trees',
    male: { head: 'hood', left: [[82, 202], [80, 258], 'lantern', 0], right: [[216, 202], [218, 256], 'bow', 4], spread: [2, 7] },
    female: { head: 'huntress', left: [[88, 194], [140, 208], 'arrow', 128], right: [[208, 204], [204, 262], 'bow', 32], spread: [8, 1] },
  },
  {
    dress: 'robe', shoulders: 'feathers', cape: 'ragged', sleeves: 'cloth',
    cloth: ['#3E5650', '#202F2C', '#0C1312'], glow: '#9CE8A8', backdrop: 'arches',
    male: { head: 'raven', left: [[84, 214], [72, 204], 'scythe', -2], right: [[218, 206], [218, 262], 'lantern', 0] },
    female: { head: 'skull', left: [[96, 208], [134, 216], 'flame', 0], right: [[208, 210], [224, 200], 'crook', 3] },
  },
  {
    dress: 'leather', shoulders: 'light', cape: 'ragged', sleeves: 'dark',
    cloth: ['#8A2430', '#4C1018', '#20060A'], glow: '#C4D4FF', backdrop: 'banners',
    male: { head: 'mask', left: [[78, 198], [84, 262], 'dagger', 192], right: [[222, 198], [216, 262], 'dagger', 172], spread: [9, 9] },
    female: { head: 'veiled', left: [[92, 204], [132, 176], 'dagger', -48], right: [[212, 198], [218, 258], 'sword', 186], spread: [-2, 9] },
  },
  {
    dress: 'hide', shoulders: 'fur', cape: 'blown', sleeves: 'leather',
    cloth: ['#5A7078', '#303F46', '#131B1F'], glow: '#9FDCF0', backdrop: 'trees',
    male: { head: 'wolf', left: [[78, 200], [82, 262], 'dagger', 186], right: [[224, 206], [206, 226], 'axe', 8], spread: [8, 6] },
    female: { head: 'antlers', left: [[94, 210], [76, 204], 'crook', -3], right: [[212, 200], [204, 260], 'axe', 168], spread: [1, 6] },
  },
  {
    dress: 'robe', shoulders: 'round', cape: 'long', sleeves: 'cloth',
    cloth: ['#B8AC90', '#746A54', '#332E22'], glow: '#FFE9B0', backdrop: 'circle',
    male: { head: 'priest', left: [[82, 206], [84, 270], 'hammer', 180], right: [[220, 208], [204, 204], 'tome', 8] },
    female: { head: 'priestess', left: [[98, 206], [146, 212], 'tome', 0], right: [[210, 208], [226, 214], 'hammer', 5] },
  },
];
