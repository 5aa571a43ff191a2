/*
 * Draws the pet card and what sits on it, again as SVG strings with gradients that are named,
 * defined and used within one call. socket, chaos and attribute use fixed grids that svg fits to
 * size. bar and card follow the given width and height throughout. tail and title mix the two:
 * some parts follow w and h, but the gem, the arcs and the picture frame have fixed measures, so
 * these two need a minimum size.
 */
import { brass, cusp, glow, id, linear, nail, plate, round, svg } from './shapes/motifs';

// The pet card and the frames of skills and features.

const tones = {
  brass: ['#D9BA83', '#55452F', '#3B2A1A'],
  ember: ['#F4A45C', '#7A2A0E', '#8F2A08'],
  iron: ['#A69873', '#46413A', '#3A342C'],
  violet: ['#A99BE8', '#3E3578', '#2C2463'],
};

/** A dark round socket; the icon sits in its middle. */
export function socket(size: number, tone: keyof typeof tones) {
  // The glow sits at the foot of the socket, at y = 46, and reaches 30 upwards, so it is fully
  // clear near the top. That is why an opaque dark disc of the same radius is painted first.
  const [line, light] = [id(), id()];
  const [bright, dark, glowing] = tones[tone];
  const defs =
    linear(line, 0, 0, 0, 48, [
      [0, bright],
      [1, dark],
    ]) +
    glow(light, 24, 46, 26, 30, [
      [0, glowing],
      [1, glowing, 0],
    ]);
  // One nail is drawn at the top and turned about the centre in quarter turns. Its y of 3.4 is 24
  // - 20.6, the ring's radius, so the four nails sit exactly on the ring; a new radius needs a new
  // y.
  const nails = [0, 90, 180, 270]
    .map((turn) => `<path transform="rotate(${turn} 24 24)" d="${nail(24, 3.4, 3.2, 1.1, 0.35)}"/>`)
    .join('');
  return svg(
    size,
    size,
    `<defs>${defs}</defs><circle cx="24" cy="24" r="20.6" fill="#110D07"/><circle cx="24" cy="24" r="20.6" fill="url(#${light})" stroke="url(#${line})" stroke-width="1.5"/><circle cx="24" cy="24" r="18" stroke="${bright}" stroke-opacity=".25" stroke-width=".7"/><g fill="url(#${line})">${nails}</g>`,
    '0 0 48 48',
  );
}

/** Light and dark that turn into each other. */
export function chaos(size: number) {
  const [ground, line] = [id(), id()];
  const defs =
    glow(ground, 25, 46, 30, 34, [
      [0, '#6A4FC0'],
      [1, '#1A1330'],
    ]) +
    linear(line, 0, 0, 0, 50, [
      [0, '#D8CFFF'],
      [1, '#5F4DA8'],
    ]);
  // One pale shape makes the light half; the dark half is the ground left showing. The two nails
  // mirror each other through the centre 25,25 (31 and 19, 16.5 and 33.5), and each takes the tone
  // of the opposite half.
  return svg(
    size,
    size,
    `<defs>${defs}</defs><circle cx="25" cy="25" r="22" fill="url(#${ground})" stroke="url(#${line})" stroke-width="2.4"/><path d="M25,6C36,8 41,17 37,25C34,31 26,30 25,25C24,20 16,19 13,25C9,33 14,42 25,44C10,45 4,32 9,22C12,13 18,7 25,6Z" fill="#C9BCFF"/><path d="${nail(31, 16.5, 4, 0.9)}" fill="#1A1330"/><path d="${nail(19, 33.5, 4, 0.9)}" fill="#C9BCFF"/>`,
    '0 0 50 50',
  );
}

/**
 * Both gradients run across the width, from warm at the left to dark at the right. The ground
 * stops at 0.9 opacity, so a little of what lies behind comes through.
 */
export function bar(w: number, h: number) {
  const [ground, line] = [id(), id()];
  const defs =
    linear(ground, 0, 0, w, 0, [
      [0, '#5A2A14', 0.9],
      [0.6, '#33201A', 0.9],
      [1, '#1d1a16', 0.9],
    ]) +
    linear(line, 0, 0, w, 0, [
      [0, '#927C55'],
      [1, '#46392A'],
    ]);
  return svg(
    w,
    h,
    `<defs>${defs}</defs><path d="${plate(0.5, 0.5, w - 1, h - 1, 2.5)}" fill="url(#${ground})" stroke="url(#${line})" stroke-width=".6"/>`,
  );
}

export function card(w: number, h: number) {
  // The ember is centred on the lower edge and reaches up 0.3 of the height: on a card 400 high it
  // ends at y = 280, and the ground alone colours the rest.
  const [ground, line, ember] = [id(), id(), id()];
  const defs =
    linear(ground, 0, 0, 0, h, [
      [0, '#2B2119'],
      [0.3, '#201A15'],
      [1, '#17120E'],
    ]) +
    linear(line, 0, 0, 0, h, [
      [0, '#D9BA83'],
      [0.3, '#927C55'],
      [1, '#55452F'],
    ]) +
    glow(ember, w / 2, h, w * 0.7, h * 0.3, [
      [0, '#8A2F10', 0.7],
      [1, '#8A2F10', 0],
    ]);
  // Used twice, because one path takes one fill: first the opaque ground, then the ember, which
  // fades to clear and needs the ground beneath it. The stroke goes with the second, so the ember
  // does not cover it.
  const outline = plate(1, 1, w - 2, h - 2, 10);
  return svg(
    w,
    h,
    `<defs>${defs}</defs><path d="${outline}" fill="url(#${ground})"/><path d="${outline}" fill="url(#${ember})" stroke="url(#${line})" stroke-width="1.2"/><path d="${plate(5, 5, w - 10, h - 10, 10)}" stroke="url(#${line})" stroke-opacity=".4" stroke-width=".6"/>`,
  );
}

/** Hangs from the card's lower edge: a point with a gem between two arcs. */
export function tail(w: number, h: number) {
  const [metal, stone] = [id(), id()];
  // Everything across is measured from this middle, but with fixed distances. The arcs end 118 to
  // either side, so w has to be at least 236, and the gem is centred at y = 74 whatever h is.
  const m = w / 2;
  const defs =
    brass(metal, h) +
    glow(stone, m, 74, 16, 20, [
      [0, '#FFD9A0'],
      [0.4, '#E8702A'],
      [1, '#5A1B08'],
    ]);
  // Draws one arc, with side 1 for the right and -1 for the left. Just x is mirrored: with m = 170
  // the tip at 118 lands on 288 or on 52, both at y = 50. As each distance is positive, the two
  // arcs do not cross the middle.
  const arc = (side: number) => {
    const at = (dx: number, y: number) => `${round(m + side * dx)},${y}`;
    return `M${at(14, 66)}C${at(34, 62)} ${at(52, 56)} ${at(74, 62)}C${at(92, 66)} ${at(106, 62)} ${at(118, 50)}C${at(108, 70)} ${at(90, 75)} ${at(72, 70)}C${at(52, 65)} ${at(34, 72)} ${at(14, 80)}Z`;
  };
  // The same nail is painted twice, at 27 in metal and at 19 in stone, so the larger one is left
  // as a setting around the gem.
  return svg(
    w,
    h,
    `<defs>${defs}</defs><path d="${arc(1)}${arc(-1)}" fill="url(#${metal})"/><path d="${nail(m, 74, 27, 0.62, 0.4)}" fill="url(#${metal})"/><path d="${nail(m, 74, 19, 0.62, 0.4)}" fill="url(#${stone})" stroke="#3A1D06" stroke-width="1"/>`,
  );
}

/** Frames the pet's picture at the left and the name beside it. */
export function title(w: number, h: number) {
  // The frame lives in a square of 119: 11 of margin, 97 of frame, 11 of margin. The nails at 12
  // and 107 and the cusp at 59.5, half of 119, depend on it. The line below runs at y = 122, so h
  // has to be greater than that.
  const [metal, veil] = [id(), id()];
  const defs =
    brass(metal, 119) +
    linear(veil, 0, 0, w, 0, [
      [0, '#D9BA83', 0.7],
      [1, '#D9BA83', 0],
    ]);
  return svg(
    w,
    h,
    `<defs>${defs}</defs><path d="${plate(11, 11, 97, 97, 8)}" stroke="url(#${metal})" stroke-width="2"/><path d="${nail(12, 12, 4, 1, 0.35)}${nail(107, 12, 4, 1, 0.35)}${nail(12, 107, 4, 1, 0.35)}${nail(107, 107, 4, 1, 0.35)}" fill="url(#${metal})"/><path d="${cusp(12, w - 12, 122, 5, 16, 59.5)}" stroke="url(#${veil})" stroke-width=".9"/>`,
  );
}

/**
 * A colour and a path on the 30 grid. The keys form the type that attribute accepts, so a new
 * entry is enough to add a sign. The second part of agility is a bare line with no area, so just
 * the stroke shows it.
 */
const signs = {
  life: [
    '#E8702A',
    'M15,10C13.4,6.2 10.8,5 8.4,5.2C5.4,5.5 3.6,8 3.6,11.4C3.6,17 8.2,21.4 15,26C21.8,21.4 26.4,17 26.4,11.4C26.4,8 24.6,5.5 21.6,5.2C19.2,5 16.6,6.2 15,10Z',
  ],
  toughness: [
    '#D9B455',
    'M15,3C18.4,5.4 22,6.6 26,6.8V14C26,20.6 21.8,24.8 15,27.4C8.2,24.8 4,20.6 4,14V6.8C8,6.6 11.6,5.4 15,3Z',
  ],
  agility: [
    '#7DB05E',
    'M4,24C6,14 12,6.6 26.6,3.4C25.4,8 22.8,10.6 19,12.2L22.6,12.6C20,16 16.8,17.6 13,17.8L15.6,19.4C12,21.8 8.4,21.6 4,24ZM4,27L16,12',
  ],
  magic: ['#7F92C8', 'M15,2.6L19,10.4L27.4,15L19,19.6L15,27.4L11,19.6L2.6,15L11,10.4Z'],
};
export function attribute(size: number, kind: keyof typeof signs) {
  // One path serves as both faint filling and full outline, which keeps them aligned. The nail is
  // fixed at 15,15, so a sign has to leave its middle fit to carry it.
  const [color, d] = signs[kind];
  return svg(
    size,
    size,
    `<path d="${d}" fill="${color}" fill-opacity=".35" stroke="${color}" stroke-width="2" stroke-miterlimit="8"/><path d="${nail(15, 15, 4, 0.8)}" fill="#FAEEBA"/>`,
    '0 0 30 30',
  );
}
