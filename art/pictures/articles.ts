/*
 * Draws the pictures of the article pages and lists them by path, with measures and a drawing
 * function. The page header and the round button come from shared functions; the masks and the
 * close button are drawn here.
 */
import type { Drawing } from '../../src/components/icons/Icon';
import { header } from '../grounds';
import { boss } from '../marks';
import { bright, cusp, fading, glow, gold, id, linear, nail, svg } from '../shapes/motifs';
import type { Pictures } from './Picture';

/**
 * Laid out on the 24 grid that boss scales up. It has no area, which boss does not read.
 */
const hourglass: Drawing = {
  line: 'M5,3H19M5,21H19M7.2,3C7.2,8.5 10.6,9.6 11,12C10.6,14.4 7.2,15.5 7.2,21M16.8,3C16.8,8.5 13.4,9.6 13,12C13.4,14.4 16.8,15.5 16.8,21',
  solid: nail(12, 17.6, 2.4),
};

/** Keeps a caption readable on any picture. */
function captionMask(w: number, h: number) {
  // Most of the darkening happens in the first fifth: at a height of 40 it reaches 0.76 by y = 8.
  const fade = id();
  const defs = linear(fade, 0, 0, 0, h, [
    [0, '#110D07', 0],
    [0.2, '#110D07', 0.76],
    [1, '#110D07', 0.9],
  ]);
  return svg(w, h, `<defs>${defs}</defs><rect width="${w}" height="${h}" fill="url(#${fade})"/>`);
}

/** The light of the screen above falls on the title. */
function videoTitle(w: number, h: number) {
  // Centred on the top edge, so just the lower half of the glow falls into the picture.
  const [light, rim] = [id(), id()];
  const defs =
    glow(light, w / 2, 0, w * 0.7, h, [
      [0, '#5A3A20', 0.55],
      [1, '#5A3A20', 0],
    ]) + fading(rim, w, gold, 0.6);
  return svg(
    w,
    h,
    `<defs>${defs}</defs><rect width="${w}" height="${h}" fill="#2F2822"/><rect width="${w}" height="${h}" fill="url(#${light})"/><path d="${cusp(0, w, 1, -4)}" stroke="url(#${rim})" stroke-width=".7"/>`,
  );
}

const close = (size: number) =>
  svg(
    size,
    size,
    `<circle cx="11" cy="11" r="10.3" fill="#1D1A16" fill-opacity=".8" stroke="${gold}" stroke-width=".8"/><path d="M7,7L15,15M15,7L7,15" stroke="${bright}" stroke-width="1.2"/>`,
  );

export const articles: Pictures = {
  'article/header-bg': [375, 138, header],
  'article/version': [50, 50, (w) => boss(w, hourglass)],
  'article/caption-mask': [167, 40, captionMask],
  'article/video-title-bg': [375, 160, videoTitle],
  'article/act-close': [22, 22, close],
};
