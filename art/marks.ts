import type { Drawing } from '../src/components/icons/Icon';
import { lettering } from './lettering';
import { bright, edge, glow, id, linear, plate, svg } from './motifs';

// Small things with a meaning: flags, lit tabs, round buttons, medals.

const flagTones = {
  ember: ['#C4471A', '#7A2209', '#F4B66E'],
  brass: ['#8A6A3C', '#4E3A20', '#E7C98A'],
};
export function flag(
  w: number,
  h: number,
  text: string,
  size: number,
  tone: keyof typeof flagTones = 'ember',
) {
  const ground = id();
  const [top, bottom, line] = flagTones[tone];
  return svg(
    w,
    h,
    `<defs>${linear(ground, 0, 0, 0, h, [
      [0, top],
      [1, bottom],
    ])}</defs><path d="${plate(0.4, 0.4, w - 0.8, h - 0.8, 2.4)}" fill="url(#${ground})" stroke="${line}" stroke-width=".6"/><path d="${lettering(text, w / 2, h / 2, size)}" fill="${bright}"/>`,
  );
}

/** The icon of a chosen tab: the same drawing with ember inside and the brightest line. */
export function lit({ line, solid, area }: Drawing, size: number) {
  const [metal, ember, haze] = [id(), id(), id()];
  const defs =
    linear(metal, 0, 2, 0, 22, [
      [0, bright],
      [1, '#E7B06A'],
    ]) +
    glow(ember, 12, 20, 17, 17, [
      [0, '#E8702A'],
      [0.5, '#B53205', 0.85],
      [1, '#5A1B08', 0.5],
    ]) +
    glow(haze, 12, 13, 12, 12, [
      [0, '#B53205', 0.55],
      [1, '#B53205', 0],
    ]);
  return svg(
    size,
    size,
    `<defs>${defs}</defs><circle cx="12" cy="13" r="12" fill="url(#${haze})"/><path d="${area}" fill="url(#${ember})"/><path d="${line}" stroke="url(#${metal})" stroke-width="1.5" stroke-miterlimit="8"/><path d="${solid}" fill="${bright}"/>`,
    '0 0 24 24',
  );
}

/** A round button: a heated boss with four cusps and an icon on it. */
export function boss(size: number, icon: Drawing) {
  const [ground, metal] = [id(), id()];
  const defs =
    glow(ground, 50, 92, 84, 84, [
      [0, '#E0662A'],
      [0.45, '#8A2F10'],
      [1, '#35160C'],
    ]) +
    linear(metal, 0, 0, 0, 100, [
      [0, bright],
      [0.5, '#C79A5A'],
      [1, '#7A5230'],
    ]);
  const scale = 48 / 24;
  return svg(
    size,
    size,
    `<defs>${defs}</defs><circle cx="50" cy="50" r="41" fill="url(#${ground})" stroke="url(#${metal})" stroke-width="2.8"/><circle cx="50" cy="50" r="35.5" stroke="#F4B66E" stroke-opacity=".35" stroke-width="1.2"/><g fill="url(#${metal})">${edge('M34,11.5C42,9.5 47,7 50,1.5C53,7 58,9.5 66,11.5C58,11 53,12.5 50,16C47,12.5 42,11 34,11.5Z')}</g><g transform="translate(26 26) scale(${scale})"><path d="${icon.line ?? ''}" stroke="${bright}" stroke-width="1.6" stroke-miterlimit="8"/><path d="${icon.solid ?? ''}" fill="${bright}"/></g>`,
    '0 0 100 100',
  );
}
