/*
 * Draws the app's buttons, dividers, tabs, tiles, chips and tags as complete SVG strings for a
 * given size. A drawing usually takes fresh ids from the shared counter in motifs, builds
 * gradients under those ids, and then paints paths that refer to them by url. Paint order matters:
 * grounds come first, light over them, and lines and nails on top. The gradients use the picture's
 * own coordinates, so their end points have to follow the width and height.
 */
import {
  bright,
  cusp,
  fading,
  glow,
  gold,
  id,
  linear,
  nail,
  plate,
  round,
  svg,
} from './shapes/motifs';

// Frames, backgrounds and lines that the app stretches behind its own text.

const metals = {
  /** Iron heated from below. */
  confirm: {
    top: '#4A2416',
    bottom: '#6E2F16',
    heat: '#A8431A',
    line: ['#F0CE92', '#A27A48', '#7A5230'],
    inner: '#E0A868',
    nail: '#F4CF95',
  },
  /** Cold iron. */
  cancel: {
    top: '#3E362E',
    bottom: '#2B251F',
    heat: '',
    line: ['#A8966F', '#76684E', '#5A4F3E'],
    inner: '#A8966F',
    nail: '#A8966F',
  },
  /** Ash grey: the disabled look. */
  operated: {
    top: '#34302B',
    bottom: '#2C2925',
    heat: '',
    line: ['#6A655C', '#56524B', '#4A4640'],
    inner: '',
    nail: '',
  },
};

/**
 * Paints one outline up to three times: ground, heat and edge. Below a height of 22 the corners
 * and cusps shrink, and the inner line and nails are left out because there is no room for them.
 */
export function button(type: keyof typeof metals, w: number, h: number) {
  const metal = metals[type];
  const small = h < 22;
  // All four ids are taken even if the heat or inner line is skipped, so the numbering doesn't
  // depend on the metal or the size.
  const [ground, heat, line, inner] = [id(), id(), id(), id()];
  const point = small ? 1.8 : 3.2;
  const corner = small ? 2.6 : 5;
  // The cusps stick out beyond the plate by point, so the plate moves in by that much plus half a
  // unit for the stroke. For w = 100 and point = 3.2 it spans 3.7 to 96.3, and its tips lie at 0.5
  // and 99.5.
  const x = point + 0.5;
  const [W, H] = [w - 2 * x, h - 1];
  // A corner and half a cusp have to fit into half the height. At h = 22, the smallest large
  // button, that is 5 + 5.04 out of 10.5.
  const outline = plate(x, 0.5, W, H, corner, point, H * 0.24);
  const inset = 2.5;
  const [top, middle, bottom] = metal.line;
  let defs = linear(ground, 0, 0, 0, h, [
    [0, metal.top],
    [1, metal.bottom],
  ]);
  defs += linear(line, 0, 0, 0, h, [
    [0, top],
    [0.45, middle],
    [1, bottom],
  ]);
  let body = `<path d="${outline}" fill="url(#${ground})"/>`;
  if (metal.heat) {
    // Centred one unit below the button, so the hottest part lies at the bottom edge. At h = 30
    // the glow reaches up 23.4 from y = 31 and ends at 7.6. Filling the outline with it keeps it
    // inside the plate.
    defs += glow(heat, w / 2, h + 1, w * 0.46, h * 0.78, [
      [0, metal.heat, small ? 0.7 : 0.95],
      [0.55, metal.heat, 0.35],
      [1, metal.heat, 0],
    ]);
    body += `<path d="${outline}" fill="url(#${heat})"/>`;
  }
  if (metal.inner && !small) {
    defs += linear(inner, 0, 0, w, 0, [
      [0, metal.inner, 0.1],
      [0.5, metal.inner, 0.5],
      [1, metal.inner, 0.1],
    ]);
    // No cusp depth is passed, so this line has straight ends, unlike the outline around it.
    body += `<path d="${plate(x + inset, 0.5 + inset, W - 2 * inset, H - 2 * inset, corner)}" stroke="url(#${inner})" stroke-width=".5"/>`;
  }
  // Comes after the fills, which would otherwise cover the inner half of the stroke.
  body += `<path d="${outline}" stroke="url(#${line})" stroke-width="${small ? 0.7 : 1}"/>`;
  if (metal.nail && !small)
    body += `<path d="${nail(x + point + 2.6, h / 2, 2.6)}${nail(w - x - point - 2.6, h / 2, 2.6)}" fill="${metal.nail}"/>`;
  return svg(w, h, `<defs>${defs}</defs>${body}`);
}

export const divider = {
  // The cusp rises from y = 3.2 to 0.5 and reaches 9 to each side, so the width should be at least
  // 18. The brightest stop is at the middle, right on the tip.
  angle(w: number, h: number) {
    const line = id();
    const defs = linear(line, 0, 0, w, 0, [
      [0, '#46413A'],
      [0.36, '#5A4D3B'],
      [0.5, '#B08F5E'],
      [0.64, '#5A4D3B'],
      [1, '#46413A'],
    ]);
    return svg(
      w,
      h,
      `<defs>${defs}</defs><path d="${cusp(0, w, 3.2, 2.7, 9)}" stroke="url(#${line})" stroke-width=".7"/>`,
    );
  },
  // The same outline in one flat colour; without a gradient it takes no id.
  angleGray: (w: number, h: number) =>
    svg(w, h, `<path d="${cusp(0, w, 3.2, 2.7, 9)}" stroke="#5A554D" stroke-width=".7"/>`),
  shadow(w: number, h: number) {
    const dark = id();
    return svg(
      w,
      h,
      `<defs>${linear(dark, 0, 0, 0, h, [
        [0, '#000', 0.42],
        [1, '#000', 0],
      ])}</defs><rect width="${w}" height="${h}" fill="url(#${dark})"/><rect width="${w}" height=".5" fill="#5A4D3B"/>`,
    );
  },
  // A sliver 1.4 high in the middle that narrows to a point at both ends. Its y values are fixed,
  // so a height under 1.7 cuts it off.
  gradient(w: number, h: number) {
    const line = id();
    return svg(
      w,
      h,
      `<defs>${fading(line, w, gold, 0.9)}</defs><path d="M0,1L${w / 2},.3L${w},1L${w / 2},1.7Z" fill="url(#${line})"/>`,
    );
  },
  gradientDark(w: number, h: number) {
    const line = id();
    return svg(
      w,
      h,
      `<defs>${fading(line, w, '#6C635C', 0.8, 0.15)}</defs><rect width="${w}" height="${h}" fill="url(#${line})"/>`,
    );
  },
  // Two wedges grow from the outer edges and stop 6 short of the middle, leaving the gap for the
  // nail. At w = 60 they end at 24 and 36.
  diamondShort(w: number, h: number) {
    const line = id();
    const m = w / 2;
    return svg(
      w,
      h,
      `<defs>${fading(line, w, '#927C55')}</defs><path d="M0,2.33L${m - 6},1.9V2.77ZM${w},2.33L${m + 6},1.9V2.77Z" fill="url(#${line})"/><path d="${nail(m, 2.33, 2.33, 1.2, 0.35)}" fill="${gold}"/>`,
    );
  },
  /** Beside a title: the line stops short of the words and ends in a nail. */
  title(w: number, h: number, right = false) {
    const line = id();
    // Maps x to w - x. The gradient is resolved in the coordinates of the path that uses it, so it
    // turns round along with the shape.
    const turn = right ? ` transform="translate(${w},0) scale(-1,1)"` : '';
    return svg(
      w,
      h,
      `<g${turn}><defs>${linear(line, 0, 0, w, 0, [
        [0, '#927C55', 0],
        [1, '#B38C59'],
      ])}</defs><path d="M0,2.5L${w - 6},2V3Z" fill="url(#${line})"/><path d="${nail(w - 3, 2.5, 2.5, 1, 0.35)}" fill="#B38C59"/></g>`,
    );
  },
};

const litLine = (name: string, w: number) =>
  linear(name, 0, 0, w, 0, [
    [0, '#F4B66E', 0],
    [0.3, '#F4B66E', 0.9],
    [0.5, bright],
    [0.7, '#F4B66E', 0.9],
    [1, '#F4B66E', 0],
  ]);

/** A cusp lit from below, under the selected tab. */
export function tabIndicator(w: number, h: number) {
  const line = id();
  // The spike takes up 9 on each side of this middle and peaks at y = 0; beyond it the edge slopes
  // down to the bottom corners.
  const m = w / 2;
  return svg(
    w,
    h,
    `<defs>${litLine(line, w)}</defs><path d="M0,${h}L${m - 9},${h - 1.1}C${m - 4},${h - 1.1} ${m - 1.6},${h - 2} ${m},0C${m + 1.6},${h - 2} ${m + 4},${h - 1.1} ${m + 9},${h - 1.1}L${w},${h}Z" fill="url(#${line})"/>`,
  );
}

/** Its line is at half height, because one of its uses shows only that band. */
export function tabsLine(w: number, h: number) {
  const [line, ember] = [id(), id()];
  // Serves as both the glow's centre and its vertical radius, so the light fades out exactly at
  // the top and bottom edges.
  const y = h / 2;
  const defs =
    litLine(line, w) +
    glow(ember, w / 2, y, w / 2, y, [
      [0, '#B53205', 0.7],
      [1, '#B53205', 0],
    ]);
  return svg(
    w,
    h,
    `<defs>${defs}</defs><rect width="${w}" height="${h}" fill="url(#${ember})"/><path d="M0,${y}L${w / 2},${y - 0.9}L${w},${y}L${w / 2},${y + 0.9}Z" fill="url(#${line})"/>`,
  );
}

export function segmentSlider(w: number, h: number) {
  const [ground, ember, line] = [id(), id(), id()];
  // Inset by half a unit, which leaves room for the outer 0.4 of the stroke.
  const outline = plate(0.5, 0.5, w - 1, h - 1, 4);
  const defs =
    linear(ground, 0, 0, 0, h, [
      [0, '#4A4037'],
      [1, '#3A3028'],
    ]) +
    linear(line, 0, 0, 0, h, [
      [0, gold],
      [1, '#6E5736'],
    ]) +
    glow(ember, w / 2, h, w * 0.45, h * 0.8, [
      [0, '#B53205', 0.55],
      [1, '#B53205', 0],
    ]);
  return svg(
    w,
    h,
    `<defs>${defs}</defs><path d="${outline}" fill="url(#${ground})"/><path d="${outline}" fill="url(#${ember})" stroke="url(#${line})" stroke-width=".8"/>`,
  );
}

/** A tab that is a plate of its own: unselected or selected. */
export function tabPlate(w: number, h: number, chosen: boolean) {
  const [ground, ember, line] = [id(), id(), id()];
  const outline = plate(0.5, 0.5, w - 1, h - 1, 3.4);
  // Both states produce the same elements and differ in colours alone. An unselected tab keeps its
  // ember, with an opacity of 0 throughout.
  const defs =
    linear(
      ground,
      0,
      0,
      0,
      h,
      chosen
        ? [
            [0, '#4A2A1A'],
            [1, '#5A2A16'],
          ]
        : [
            [0, '#2B251F'],
            [1, '#241E19'],
          ],
    ) +
    linear(
      line,
      0,
      0,
      0,
      h,
      chosen
        ? [
            [0, '#F0CE92'],
            [0.5, '#A27A48'],
            [1, '#7A5230'],
          ]
        : [
            [0, '#5A4F3E'],
            [1, '#3B3630'],
          ],
    ) +
    glow(ember, w / 2, h + 1, w * 0.46, h * 0.8, [
      [0, '#A8431A', chosen ? 0.75 : 0],
      [1, '#A8431A', 0],
    ]);
  return svg(
    w,
    h,
    `<defs>${defs}</defs><path d="${outline}" fill="url(#${ground})"/><path d="${outline}" fill="url(#${ember})" stroke="url(#${line})" stroke-width=".7"/>`,
  );
}

/** Fades a row of tabs into the page's colour. */
export function edgeMask(w: number, h: number, right: boolean) {
  const fade = id();
  const list: [number, string, number][] = [
    [0, '#2F2822', 1],
    [0.35, '#2F2822', 0.85],
    [1, '#2F2822', 0],
  ];
  // Swapping the end points puts the opaque end on the right. With w = 40 the 0.85 stop then lies
  // at x = 26 instead of 14.
  const defs = right ? linear(fade, w, 0, 0, 0, list) : linear(fade, 0, 0, w, 0, list);
  return svg(w, h, `<defs>${defs}</defs><rect width="${w}" height="${h}" fill="url(#${fade})"/>`);
}

/** The background of a role's portrait: a dark disc behind the bust. */
export function portraitGround(size: number) {
  const [ground, ring] = [id(), id()];
  // Coordinates refer to the fixed 100 by 100 view box, which scales to size along with the stroke
  // widths. The ring reaches 48 + 0.7 from the centre and so stays inside.
  const defs =
    glow(ground, 50, 92, 78, 78, [
      [0, '#8A3413'],
      [0.45, '#3B1D12'],
      [1, '#13100E'],
    ]) +
    linear(ring, 0, 0, 0, 100, [
      [0, '#F0D6A0'],
      [0.5, '#A27F4C'],
      [1, '#5C4930'],
    ]);
  return svg(
    size,
    size,
    `<defs>${defs}</defs><circle cx="50" cy="50" r="48" fill="url(#${ground})" stroke="url(#${ring})" stroke-width="1.4"/><circle cx="50" cy="50" r="45" stroke="${gold}" stroke-opacity=".25" stroke-width=".6"/>`,
    '0 0 100 100',
  );
}

export function rewardTile(s: number, claimable = false) {
  const [ground, line] = [id(), id()];
  // Either branch defines its gradient under the same id, so the fill below needn't know whether
  // it is radial or linear.
  const defs =
    (claimable
      ? glow(ground, s / 2, s, s * 0.8, s * 0.8, [
          [0, '#D4571C'],
          [0.5, '#7A2A0E'],
          [1, '#24130C'],
        ])
      : linear(ground, 0, 0, 0, s, [
          [0, '#1B1713'],
          [1, '#2E2720'],
        ])) +
    linear(
      line,
      0,
      0,
      0,
      s,
      claimable
        ? [
            [0, '#F4B66E'],
            [1, bright],
          ]
        : [
            [0, '#927C55'],
            [1, '#4A3E2D'],
          ],
    );
  const inner = claimable
    ? ''
    : `<path d="${plate(2.6, 2.6, s - 5.2, s - 5.2, round(s * 0.1))}" stroke="#927C55" stroke-opacity=".3" stroke-width=".5"/>`;
  return svg(
    s,
    s,
    `<defs>${defs}</defs><path d="${plate(0.5, 0.5, s - 1, s - 1, round(s * 0.1))}" fill="url(#${ground})" stroke="url(#${line})" stroke-width="${claimable ? 1.2 : 0.8}"/>${inner}`,
  );
}

/**
 * A topic's chip in three pieces, each as high as the chip: the middle stretches under both ends, so the ends cover its
 * line and its background where their hollow corners are.
 */
export const chip = {
  // Just two horizontal lines, which sideways stretching can't distort. They lie at 0.4 and h -
  // 0.4, where the arcs of the end pieces stop.
  middle(h: number) {
    const line = id();
    return svg(
      h,
      h,
      `<defs>${linear(line, 0, 0, 0, h, [
        [0, '#927C55'],
        [1, '#5A4B36'],
      ])}</defs><path d="M0,.4H${h}M0,${h - 0.4}H${h}" stroke="url(#${line})" stroke-width=".6"/>`,
    );
  },
  end(h: number, right: boolean) {
    const line = id();
    const corner = h * 0.17;
    // Paints a quarter disc around a corner in the colour that edgeMask also uses, hiding the
    // middle piece there. It starts at x = -1 and one unit beyond the edge so that no sliver
    // shows. The bottom corner is a reflection, hence the opposite sweep and a down of -1. At h =
    // 24 the radius is 4.08.
    const cut = (y: number, sweep: number, down: number) =>
      `<path d="M-1,${y - down}H${round(corner)}V${y}A${corner},${corner} 0 0 ${sweep} 0,${round(y + down * corner)}H-1Z" fill="#2F2822"/>`;
    // The piece is as wide as it is high, so h is also the width to mirror across.
    const turn = right ? ` transform="translate(${h},0) scale(-1,1)"` : '';
    return svg(
      h,
      h,
      `<defs>${linear(line, 0, 0, 0, h, [
        [0, '#927C55'],
        [1, '#5A4B36'],
      ])}</defs><g${turn}>${cut(0, 1, 1)}${cut(h, 0, -1)}<path d="M${round(corner)},.4A${corner},${corner} 0 0 1 .4,${round(corner)}V${round(h - corner)}A${corner},${corner} 0 0 1 ${round(corner)},${h - 0.4}" stroke="url(#${line})" stroke-width=".6"/></g>`,
    );
  },
};

/** A coloured tag. It sits on a dark box of its own that has no hollow corners, so its line keeps to the edge. */
export function tag(color: string, w: number, h: number) {
  const [line, light] = [id(), id()];
  const defs =
    linear(line, 0, 0, 0, h, [
      [0, color, 0.95],
      [1, color, 0.5],
    ]) +
    glow(light, w / 2, h, w * 0.6, h * 0.9, [
      [0, color, 0.34],
      [1, color, 0],
    ]);
  // The rectangle is inset by 0.35, half its stroke, so the line's outer side meets the picture's
  // edge exactly. The fainter plate inside it adds the hollow corners.
  return svg(
    w,
    h,
    `<defs>${defs}</defs><rect width="${w}" height="${h}" fill="url(#${light})"/><path d="M.35,.35H${w - 0.35}V${h - 0.35}H.35Z" stroke="url(#${line})" stroke-width=".7"/><path d="${plate(0.5, 0.5, w - 1, h - 1, 2.6)}" stroke="url(#${line})" stroke-opacity=".6" stroke-width=".5"/>`,
  );
}
