/*
 * Turns a catalog picture into a complete SVG document. drawPicture looks up the kind in DRAW,
 * whose entry picks a view box, a metal tone and a drawing function from the other modules. The
 * entries read the picture's name as words joined by "-", often a motif followed by a tone, and
 * use a seed from the name where a word is unknown. The result is wrapped with the metal
 * definitions and passed through toned.
 */
import { gear, isTall, type GearName } from '../../../art/shapes/gear';
import { EMBER, metalDefs, toned, type Tone } from '../../../art/shapes/metal';
import { round, startPicture } from '../../../art/shapes/motifs';
import type { Picture, PictureKind } from '../catalog';
import { buildCard, CARD } from './buildCard';
import { canvas, fog, LIGHTS, sky, vignette, type LightName } from './canvas';
import { banner, entryTitle, ground, startScreen, theme } from './cards';
import { entryPicture, prizes } from './contest';
import { careerBust, careerScene, careerTone } from './figures/figure';
import { HEADS, type HeadName } from './heads';
import { badge, bareSkill, frame, medal, sigil, stone, tail } from './icons';
import { sparks } from './land';
import { battleHeader, towerMark } from './battles';
import { popupPoster } from './posters';
import { bossCard, bossHeader, dungeonHeader, keepsake, mapRow, outfit } from './records';
import { reportPicture } from './reports';
import { drawScene } from './scenes';
import { eye } from './scenes/indoors';
import { secretCard } from './secretCard';
import { secret } from './secrets';
import { pick, random, seedOf } from './shapes';
import { BANNER_SCENES, sceneBanner, tagPlate } from './welfare';

/** A drawing, its view box, and the tone of its metal. */
interface Drawing {
  body: string;
  /**
   * View box units; drawPicture stretches them to the picture's pixel size.
   */
  w: number;
  h: number;
  /**
   * When absent, drawPicture uses EMBER.
   */
  tone?: Tone;
}

/**
 * The order of the keys matters: item picks among the first five for unknown gear, and the pet
 * drawer among the first ten. Moving or inserting a tone recolours those pictures.
 */
const TONES: Record<string, Tone> = {
  white: {
    glow: '#E8DCC2',
    pit: '#4A4233',
    shades: { gold: ['#A69C88', '#5E5748', '#2A261F'], cloth: ['#6A6253', '#3A352C', '#1B1814'] },
  },
  blue: {
    glow: '#8FA3D6',
    pit: '#1E2A5C',
    shades: { gold: ['#A8B4D4', '#56638F', '#1E2747'], cloth: ['#3E4F8A', '#222C55', '#0E1329'] },
  },
  gold: {
    glow: '#FFD67A',
    pit: '#7A4A0C',
    shades: { steel: ['#A8946A', '#5E4E30', '#241C10'], cloth: ['#7A5A1E', '#473210', '#1E1506'] },
  },
  orange: EMBER,
  green: {
    glow: '#8CCB6A',
    pit: '#1F4A14',
    shades: {
      steel: ['#7E8C6E', '#3E4A36', '#161C12'],
      gold: ['#C4C07A', '#6E7036', '#2A2C12'],
      cloth: ['#3F6A2E', '#244019', '#0E1C09'],
    },
  },
  frost: {
    glow: '#9FDCF0',
    pit: '#1A4A62',
    shades: {
      cloth: ['#3A5E72', '#1E3644', '#0B161D'],
      leather: ['#5A666A', '#333D42', '#14191C'],
    },
  },
  moss: {
    glow: '#C4E88A',
    pit: '#35602A',
    shades: { cloth: ['#42602E', '#26391A', '#0F170A'] },
  },
  ash: { glow: '#F4E2B8', pit: '#5A4A30', shades: { cloth: ['#6E6455', '#3E382F', '#1A1713'] } },
  moon: {
    glow: '#C4D4FF',
    pit: '#2C3A74',
    shades: { cloth: ['#45527E', '#262E4C', '#0E1220'] },
  },
  blood: { glow: '#FF6A4E', pit: '#6A0C0A', shades: { steel: ['#8A6A60', '#4A302A', '#1C0F0C'] } },
};

/**
 * Tone words that have no palette of their own under that name.
 */
const LIGHT_OF: Record<string, LightName> = {
  snow: 'frost',
  moon: 'night',
  bone: 'ash',
  brass: 'ember',
  iron: 'ash',
};
/**
 * An alias wins, then a palette of the same name, then ember. So "snow" gives frost, "moss" gives
 * moss and "orange" gives ember.
 */
const lightOf = (tone: string): LightName =>
  LIGHT_OF[tone] ?? (tone in LIGHTS ? (tone as LightName) : 'ember');

const headNames = Object.keys(HEADS) as HeadName[];

function portrait(name: string, wide: boolean): Drawing {
  const [motif = '', tone = ''] = name.split('-');
  const seed = seedOf(name);
  const r = random(seed);
  // A known motif takes no number from r, so a missing tone is then chosen with the first draw;
  // with an unknown motif it takes the second. Swapping these two lines would change the pictures.
  const head = motif in HEADS ? (motif as HeadName) : pick(r, headNames);
  const light = tone ? lightOf(tone) : pick(r, ['ember', 'frost', 'moss', 'ash', 'night'] as const);
  const c = canvas(100, 100, light, seed);
  // Hides the imported ground inside this function.
  const ground = sky(c, { at: [0.5, 0.36], reach: 0.62, clouds: 0.35, grain: '.02 .04' });
  const scale = wide ? 0.86 : 0.94;
  // A wide portrait has a smaller, lower head with fog over its base. Snow borrows the frost
  // metal, as TONES has no entry for it.
  return {
    w: 100,
    h: 100,
    tone: TONES[tone] ?? (tone === 'snow' ? TONES.frost : undefined),
    body: `${ground}<g transform="translate(50 ${wide ? 62 : 56}) scale(${scale}) translate(-50 -50)">${HEADS[head]()}</g>${wide ? fog(c, 0.7, 1.1, 0.4) : ''}${sparks(c, 16, 0, 1, c.spark, 0.7)}${vignette(c, 0.6)}`,
  };
}

const gearNames = Object.keys(gear) as GearName[];

function item(name: string): Drawing {
  const [what = '', tone = ''] = name.split('-');
  const seed = seedOf(name);
  // An unknown word still gives a piece of gear, chosen by the seed.
  const known = what in gear ? (what as GearName) : gearNames[seed % gearNames.length]!;
  const toneNames = Object.keys(TONES);
  // Known gear without a known tone is EMBER. Unknown gear takes one of the first five tones: a
  // seed of 7 gives the third, gold.
  const own = TONES[tone] ?? (what in gear ? EMBER : TONES[toneNames[seed % 5]!]);
  // The drawing is 100 wide and 100 or 200 high, with a margin of 4 on each side.
  const h = isTall(known) ? 208 : 108;
  return { w: 108, h, tone: own, body: `<g transform="translate(4 4)">${gear[known]}</g>` };
}

/**
 * For drawings made on the 100 grid.
 */
const square = (body: string, tone?: Tone): Drawing => ({ w: 100, h: 100, body, tone });

/** View box of a drawing at half the picture's pixel size. */
const half = ({ width, height }: Picture) => [width / 2, height / 2] as const;

/** Reads a name such as "3-female". */
function roleOf(name: string) {
  const [career, gender] = name.split('-');
  // A career that is not a number, or is 0, becomes one from 1 to 8 by the seed. Anything but
  // "female" in second place counts as male.
  return { career: Number(career) || 1 + (seedOf(name) % 8), female: gender === 'female' };
}

/** Page backgrounds are shown side by side when a player chooses one, so each has a motif of its own. */
const GROUND_SCENES: Record<string, string | undefined> = {
  ash: 'volcano-ash',
  moss: 'wood-moss',
  moon: 'harbour-moon',
  frost: 'pass-snow',
  gold: 'camp-gold',
};

/** A drawing in the palette named by the last word of its name. */
const inTone =
  (w: number, h: number, draw: (name: string, light: LightName, w: number, h: number) => string) =>
  ({ name }: Picture): Drawing => {
    // Without a "-" lastIndexOf gives -1, so the whole name is read as the tone. "tower-moss"
    // gives moss for both light and metal.
    const tone = name.slice(name.lastIndexOf('-') + 1);
    return { w, h, tone: TONES[tone], body: draw(name, lightOf(tone), w, h) };
  };

/**
 * Typed by PictureKind, so a new kind does not compile until it has a drawer here.
 */
const DRAW: Record<PictureKind, (picture: Picture) => Drawing> = {
  scene: (picture) => {
    const [w, h] = half(picture);
    return { w, h, body: drawScene(picture.name, w, h) };
  },
  avatar: ({ name }) => portrait(name, false),
  // The eye is a drawing of its own with a fixed seed. "wyrm" is renamed before the seed is taken,
  // so it gives the same portrait as "dragon".
  boss: ({ name }) =>
    name === 'eye'
      ? { w: 300, h: 300, body: eye(canvas(300, 300, 'blood', 5)) }
      : portrait(name === 'wyrm' ? 'dragon' : name, true),
  role: ({ name }) => {
    const { career, female } = roleOf(name);
    return square(careerBust(career, female), careerTone(career));
  },
  figure: ({ name }) => {
    const { career, female } = roleOf(name);
    return {
      w: 375,
      h: 440,
      body: careerScene(career, female, 375, 440),
      tone: careerTone(career),
    };
  },
  gear: ({ name }) => item(name),
  skill: ({ name }) => square(bareSkill(name, seedOf(name))),
  sigil: ({ name }) => square(sigil(name, seedOf(name))),
  gem: ({ name }) => square(stone(name, seedOf(name))),
  pet: ({ name }) => {
    const [motif = '', tone = ''] = name.split('-');
    const animals = ['wolf', 'raven', 'dragon', 'owl', 'boar', 'stag', 'moth', 'golem'] as const;
    // Renamed after the split, so "wyrm-ash" is a dragon too and keeps its tone.
    const own = motif === 'wyrm' ? 'dragon' : (motif as HeadName);
    const head = own in HEADS ? own : animals[seedOf(name) % animals.length]!;
    // A fixed id is enough here, because the body holds a single clipped head.
    const cut = '<clipPath id="pet"><circle cx="50" cy="50" r="48"/></clipPath>';
    return square(
      `<defs>${cut}</defs><g clip-path="url(#pet)"><g transform="translate(50 52) scale(.84) translate(-50 -48)">${HEADS[head]()}</g></g>`,
      TONES[tone] ?? Object.values(TONES)[seedOf(name) % 10],
    );
  },
  bossCard: inTone(339, 120, bossCard),
  bossHeader: inTone(375, 189, bossHeader),
  dungeon: ({ name }) => ({ w: 300, h: 300, body: drawScene(name, 300, 300) }),
  dungeonHeader: ({ name }) => ({ w: 375, h: 189, body: dungeonHeader(name, 375, 189) }),
  battleHeader: inTone(375, 220, battleHeader),
  towerMark: ({ name }) => square(towerMark(name)),
  mapRow: ({ name }) => ({ w: 339, h: 64, body: mapRow(name, 339, 64) }),
  outfit: inTone(339, 133, (name, _, w, h) => outfit(name, w, h)),
  keepsake: inTone(106, 140, keepsake),
  report: (picture) => {
    const [w, h] = half(picture);
    // One report needs green metal; the others keep the default.
    const tone = picture.name === 'goods-2' ? TONES.green : undefined;
    return { w, h, tone, body: reportPicture(picture.name, w, h) };
  },
  medal: ({ name }) => square(medal(name, seedOf(name))),
  secret: ({ name, width, height }) => {
    // These pictures have three pixels to a unit, where half assumes two.
    const [w, h] = [width / 3, height / 3];
    return { w, h, body: secret(name, w, h) };
  },
  secretCard: ({ name, width, height }) => {
    const [w, h] = [width / 3, height / 3];
    return { w, h, body: secretCard(name, w, h) };
  },
  // CARD supplies the view box, 323 by 118. The content comes from the build record, not from the
  // name.
  build: ({ build }) => ({ ...CARD, body: buildCard(build) }),
  // A name listed in BANNER_SCENES gets its own scene; others get the castle banner with the same
  // arguments.
  banner: ({ name, about }) => ({
    w: 375,
    h: 165,
    body: (name in BANNER_SCENES ? sceneBanner : banner)(name, about, 375, 165),
  }),
  // parseInt reads just the leading digits, so a name starting "3-" gives the metal of career 3,
  // the same number entryPicture uses for the figure.
  contestEntry: ({ name }) => ({
    w: 339,
    h: 149,
    body: entryPicture(name, 339, 149),
    tone: careerTone(parseInt(name, 10) || 1),
  }),
  contestPrizes: () => ({ w: 339, h: 185, body: prizes(339, 185) }),
  popup: ({ about }) => ({ w: 279, h: 362, body: popupPoster(about, 279, 362) }),
  entry: ({ name }) => ({ w: 258, h: 120, body: ground(name, 258, 120, false) }),
  title: ({ about }) => ({ w: 339, h: 90, body: entryTitle(about, 90) }),
  screen: ({ name }) => ({ w: 300, h: 650, body: startScreen(name, 300, 650) }),
  frame: ({ name }) => square(frame(name, seedOf(name))),
  tail: ({ name }) => square(tail(name, seedOf(name))),
  // Listed names show a full scene; the rest fall back to the quiet landscape.
  ground: ({ name }) => {
    const scene = GROUND_SCENES[name];
    return {
      w: 375,
      h: 250,
      body: scene ? drawScene(scene, 375, 250) : ground(name, 375, 250, true),
    };
  },
  flag: ({ about }) => ({ w: 46, h: 36, body: tagPlate(about) }),
  badge: ({ name }) => square(badge(name)),
  theme: ({ name }) => ({ w: 375, h: 86, body: theme(name, 375, 86) }),
};

/** The whole picture as an SVG document of its own size. */
export function drawPicture(picture: Picture): string {
  // Comes before the drawer, which takes its ids from the same motifs module while it builds the
  // body.
  startPicture();
  // The default applies when the drawer leaves the tone out or returns undefined, as happens for a
  // tone word that TONES lacks.
  const { body, w, h, tone = EMBER } = DRAW[picture.kind](picture);
  // The same tone goes to the definitions and to toned, so they must not be changed apart. A 750
  // by 440 picture over a 375 by 220 view box is drawn at twice its size; if the proportions
  // differ, SVG centres the drawing and leaves bands at two sides.
  return toned(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${picture.width}" height="${picture.height}" viewBox="0 0 ${round(w)} ${round(h)}">${metalDefs(tone)}${body}</svg>`,
    tone,
  );
}
