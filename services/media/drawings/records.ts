import { gear, isTall, type GearName } from '../../../art/shapes/gear';
import { id, linear } from '../../../art/shapes/motifs';
import { canvas, fog, sky, vignette, type Canvas, type LightName } from './canvas';
import { HEADS, type HeadName } from './heads';
import { frame, medal } from './icons';
import {
  crystals,
  flames,
  host,
  ravens,
  ridge,
  runeCircle,
  shape,
  sparks,
  teeth,
  town,
} from './land';
import { drawScene } from './scenes';
import { glow, group, seedOf } from './shapes';

// Pictures of a role's records: bosses, dungeons, maps and collections.

const DARK = '#1D1A16';

/** Darkens a picture from one point (clear) to another, where text will lie. */
function shade(w: number, h: number, line: [number, number, number, number], strength: number) {
  const g = id('d');
  return `<defs>${linear(g, ...line, [
    [0, DARK, 0],
    [1, DARK, strength],
  ])}</defs><rect width="${w}" height="${h}" fill="url(#${g})"/>`;
}

/** A scene drawn at the size that it was composed for, cropped to fill w by h. */
const cropped = (name: string, w: number, h: number, [sw, sh] = [384, 216]) =>
  `<svg width="${w}" height="${h}" viewBox="0 0 ${sw} ${sh}" preserveAspectRatio="xMidYMid slice">${drawScene(name, sw, sh)}</svg>`;

const head = (name: string) => (HEADS[name as HeadName] ?? HEADS.hood)();

/** The backdrop of each boss. */
const LAIRS: Record<string, (c: Canvas) => string> = {
  horn: (c) => town(c, c.h * 0.95, 0.8, c.mid),
  hound: (c) => teeth(c, 0.4, c.near) + teeth(c, 0.3, c.near, 2, true),
  queen: (c) => [0.05, 0.5, 0.92].map((x, i) => crystals(c, c.w * x, c.h, 0.6, 6, i + 1)).join(''),
  dragon: (c) => ravens(c, 9),
  king: (c) => host(c, c.h, 0.7, c.near) + flames(c.w * 0.06, c.h, 1.6),
};

/** A boss before its lair, `at` a part of the width. */
function lair(name: string, light: LightName, w: number, h: number, at: number): string {
  const [boss] = name.split('-');
  const c = canvas(w, h, light, seedOf(name));
  const k = h / 104;
  return (
    sky(c, { at: [at, 0.4], reach: 0.42 }) +
    shape(ridge(c, 0.72, 0.3), c.far) +
    fog(c, 0.5, 1) +
    (LAIRS[boss]?.(c) ?? '') +
    group(w * at - 50 * k, h - 100 * k, k, head(boss)) +
    fog(c, 0.78, 1.15, 0.3) +
    sparks(c, 30)
  );
}

/** The boss stands at the left; the right is dark for its figures. */
export const bossCard = (name: string, light: LightName, w: number, h: number) =>
  lair(name, light, w, h, 0.27) + shade(w, h, [w * 0.4, 0, w * 0.6, 0], 0.88);

const headerShade = (w: number, h: number) =>
  shade(w, h, [0, h * 0.3, 0, h], 0.92) + shade(w, h, [0, h * 0.5, 0, 0], 0.45);

export const bossHeader = (name: string, light: LightName, w: number, h: number) =>
  lair(name, light, w, h, 0.72) + headerShade(w, h);

export const dungeonHeader = (name: string, w: number, h: number) =>
  cropped(name, w, h) + headerShade(w, h);

/** The land at the left end of a row that is otherwise plain. */
export const mapRow = (name: string, w: number, h: number) =>
  cropped(name, w * 0.38, h) + shade(w, h, [w * 0.18, 0, w * 0.37, 0], 1);

/** "knight-siege-ember": who wears the outfit, where, and in which light. */
export function outfit(name: string, w: number, h: number): string {
  const [wearer, ...place] = name.split('-');
  const k = h / 96;
  return (
    cropped(place.join('-'), w, h) +
    shade(w, h, [w * 0.75, 0, w * 0.1, 0], 0.45) +
    glow(w * 0.36, h * 0.5, h * 0.7, h * 0.7, '{glow}', 0.5) +
    group(w * 0.36 - 50 * k, h - 99 * k, k, head(wearer))
  );
}

/** "gear-sword-ember", "head-wolf-frost", "frame-…", "medal-…" on a stage; "scene-gate-fire" whole. */
export function keepsake(name: string, light: LightName, w: number, h: number): string {
  const [type, what, ...rest] = name.split('-');
  if (type === 'scene') return cropped([what, ...rest].join('-'), w, h, [270, 356]);
  const c = canvas(w, h, light, seedOf(name));
  const stage = sky(c, { at: [0.5, 0.38], reach: 0.5, clouds: 0.4, grain: '.02 .04' });
  const finish = sparks(c, 18, 0, 1, c.spark, 0.7) + vignette(c, 0.7);
  if (type === 'head') {
    return (
      stage + group(w / 2 - 46, 18, 0.92, head(what)) + shade(w, h, [0, 90, 0, 112], 1) + finish
    );
  }
  const draw = { frame, medal }[type];
  const body = draw ? draw(what, seedOf(what)) : (gear[what as GearName] ?? gear.chest);
  const [k, y] = !draw && isTall(what) ? [0.56, 6] : [0.8, 18];
  return (
    stage +
    shape(ridge(c, 0.84, 0.1), c.near) +
    runeCircle(w / 2, h * 0.9, w * 0.4, 0.2, c.spark, c.seed) +
    group(w / 2 - 50 * k, y, k, body) +
    finish
  );
}
