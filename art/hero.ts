/*
 * Draws an armoured figure as SVG markup and sets it in a dark hall. `hero` describes one side of
 * most pieces, lets `pair` or `flip` supply the other, and returns a bare group. That group refers
 * to a filter it doesn't define, so `heroScene` puts `gearDefs` ahead of it in the same image.
 * Shapes are painted in the order they are written, so a shape's place in a template decides what
 * it covers.
 */
import { flip, gearDefs, p, pair } from './gear';
import type { Material } from './gear';
import { nail, round, svg } from './motifs';

/** The role's full figure, 300 by 510: cloak, plate armour, great sword planted in front. */
export function hero() {
  // The figure's axis, half its width of 300. `heroScene` repeats this 150 when it centres the
  // figure, so the two must change together.
  const c = 150;
  // For pieces that come in twos, such as greaves and shoulders. Pieces that span the axis or
  // differ from side to side, such as the helmet and the hands, are written out whole.
  const M = (d: string, m: Material) => pair(d, m, c);
  // Both sides share one path element. The lines are open, so they have no fill; one that starts
  // at x = 156 has its twin at 2 × 150 − 156 = 144.
  const inlay = (d: string) =>
    `<path d="${d}${flip(d, c)}" fill="none" stroke="#F0D39A" stroke-width="1.1" stroke-opacity=".6"/>`; // a thin brass line that follows a plate's edge
  // The right half, with its ragged hem. It closes along x = 150 and meets its mirror image there;
  // moving an end point off the axis would open a slit or an overlap.
  const cloak =
    'M150,96C176,92 202,100 214,124C230,190 242,290 250,400C253,440 258,470 266,498L248,486L240,504L224,485L211,502L198,483L184,499L150,490Z';
  // From back to front: cloak and blurred folds, legs, torso, arms, shoulders, helmet, sword,
  // hands. The sword follows the body it stands before, and the hands come last because they close
  // over the grip, which runs from y = 226 to 268.
  return `<g>${p(cloak, 'cloth')}${p(flip(cloak, c), 'cloth')}
  <path d="M212,150C224,240 236,360 240,480M196,160C208,260 216,370 216,482M88,150C76,240 64,360 60,480M104,160C92,260 84,370 84,482" stroke="#050201" stroke-opacity=".7" stroke-width="7" fill="none" filter="url(#soft2)"/>
  ${M('M157,286L199,286C202,316 197,340 190,362L164,364Z', 'dark')}
  ${M('M162,368C170,378 182,378 190,366C197,400 195,436 190,468L166,470C160,436 158,400 162,368Z', 'steel')}${inlay('M167,379C172,385 181,385 186,378C191,404 190,434 186,459')}
  ${M('M164,462L192,460C200,470 209,480 213,493L208,501H160Z', 'dark')}${M('M169,474L196,471L200,478L166,482Z', 'steel')}
  ${M('M159,352L176,338L195,350L186,378L176,384L165,376Z', 'steel')}
  ${M('M154,228C168,226 180,222 187,217C198,240 204,268 204,296L186,312L168,296L156,302Z', 'steel')}${M('M190,220C205,238 215,262 217,290L205,302C205,268 199,240 187,219Z', 'dark')}${inlay('M160,236C170,235 179,232 185,228C193,246 198,268 199,292L186,304L170,290')}
  ${M('M158,250C172,248 186,244 197,240L200,252C188,257 172,261 158,262Z', 'dark')}
  ${p('M138,222H162C164,270 168,330 173,388L161,402L150,388L139,402L127,388C132,330 136,270 138,222Z', 'cloth')}
  ${p('M150,100C166,101 182,106 192,116C197,140 192,166 182,210L150,222L118,210C108,166 103,140 108,116C118,106 134,101 150,100Z', 'dark')}
  ${M('M152,196C162,188 172,182 184,174L181,190C172,196 160,204 152,212Z', 'steel')}
  ${p('M150,110C170,108 185,114 191,127C191,150 176,170 150,194C124,170 109,150 109,127C115,114 130,108 150,110Z', 'steel')}${inlay('M156,117C171,115 181,119 185,129C184,147 171,165 156,182')}
  ${p(nail(150, 146, 34, 0.22, 0.5), 'gold')}
  ${p('M115,205C128,212 140,216 150,217C160,216 172,212 185,205L187,217C172,226 160,229 150,230C140,229 128,226 113,217Z', 'gold')}
  ${M('M198,166L227,178C229,194 227,204 221,213L199,206Z', 'dark')}
  ${M('M204,214L224,222C208,243 185,254 166,256L160,244C176,240 192,232 204,214Z', 'steel')}
  ${M('M195,198L225,202L232,216L214,230L195,216Z', 'steel')}
  ${M('M192,154C206,152 221,158 231,169L227,186C217,175 206,171 195,172Z', 'dark')}
  ${M('M184,136C204,132 224,140 234,152L231,170C219,157 204,152 189,154Z', 'steel')}
  ${M('M170,114C181,96 206,91 223,107C234,119 238,136 234,152C221,139 200,133 180,137C173,131 169,121 170,114Z', 'steel')}${inlay('M178,120C189,102 206,98 219,111C227,121 230,133 229,142')}
  ${M('M176,110C186,84 206,66 234,58C220,76 216,92 219,105C204,95 188,98 176,110Z', 'dark')}${inlay('M184,101C193,84 206,73 221,68')}
  ${M('M180,137C200,133 221,139 234,152L234,157C220,145 200,138 182,142Z', 'gold')}
  ${p('M116,108C124,92 138,88 150,97C162,88 176,92 184,108L172,122L150,131L128,122Z', 'dark')}
  ${p('M150,34C164,35 172,46 172,60L170,77L160,91L150,99L140,91L130,77L128,60C128,46 136,35 150,34Z', 'steel')}
  <path d="M132,62L148,66.5V71L134,68ZM168,62L152,66.5V71L166,68Z" fill="#050302"/><path d="M134,63.5L147,67.5V70L135,67ZM166,63.5L153,67.5V70L165,67Z" fill="#FF9A45"/>
  ${p('M127,58L121,22L135,43L139,6L150,37L161,6L165,43L179,22L173,58C160,51 140,51 127,58Z', 'gold')}
  ${p('M147,58H153L152,92L150,98L148,92Z', 'gold')}
  ${p('M141,272H159L158,470L150,496L142,470Z', 'steel')}<path d="M148.5,282H151.5L151,462L150,474L149,462Z" fill="#FF9A45"/>
  ${p('M150,262C162,270 180,272 206,262C200,279 180,287 150,287C120,287 100,279 94,262C120,272 138,270 150,262Z', 'gold')}
  ${p('M145,226H155V268H145Z', 'leather')}${p(nail(150, 222, 12, 0.9, 0.6), 'gold')}
  ${p('M139,236L165,234L168,247L141,250Z', 'dark')}${p('M134,250L160,248L163,261L136,264Z', 'dark')}</g>`;
}
/** Behind the equipment panel: the figure stands between the two columns. */
export function heroScene(w: number, h: number, fx = 168, s = 0.86) {
  // `x` is the outer edge of a left pillar, and `k` stretches it sideways only. The heights are
  // fixed, so the shape needs an `h` above 140. With `fx` = 168 the outer pillar stands at 18 and
  // is 22 wide, the inner one at 72 and 13.6 wide. Their mirror images use 2 × `fx` − x, which
  // turns 18 into 318.
  const col = (x: number, k: number) =>
    `<path d="M${x},${h}V130C${x},70 ${x + 26 * k},30 ${x + 56 * k},8L${x + 60 * k},0H${x + 74 * k}L${x + 72 * k},20C${x + 44 * k},50 ${x + 24 * k},86 ${x + 22 * k},140V${h}Z" fill="#0E0B08" opacity=".75"/>`;
  // The figure's x = 150 lands on `fx` and its y = 506 on the lower edge: by default it is moved
  // right by 168 − 150 × 0.86 = 39. Both groups need the same transform, because the second
  // redraws the eyes and the blade's light above the veil that dulls them. The sparks come from
  // remainders instead of random numbers, so each run places them alike, and squaring `u` gathers
  // them near the floor. For i = 1, t = 0.75 and u = 0.46 give x = 226 and y = h − 76.
  return svg(
    w,
    h,
    `${gearDefs}<defs>
  <radialGradient id="hg" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="1" gradientTransform="translate(${fx} ${h * 0.42}) scale(150 220)"><stop offset="0" stop-color="#6B4A2C"/><stop offset=".5" stop-color="#3E2D20" stop-opacity=".8"/><stop offset="1" stop-color="#29231D" stop-opacity="0"/></radialGradient>
  <radialGradient id="hf" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="1" gradientTransform="translate(${fx} ${h}) scale(200 120)"><stop offset="0" stop-color="#C4471A" stop-opacity=".85"/><stop offset=".5" stop-color="#7A2A0E" stop-opacity=".4"/><stop offset="1" stop-color="#29231D" stop-opacity="0"/></radialGradient>
   <linearGradient id="hd" x1="0" y1="0" x2="0" y2="1"><stop offset=".12" stop-color="#130D09" stop-opacity=".12"/><stop offset=".5" stop-color="#130D09" stop-opacity=".5"/><stop offset="1" stop-color="#130D09" stop-opacity=".62"/></linearGradient><linearGradient id="hb" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#29231D"/><stop offset=".14" stop-color="#29231D" stop-opacity="0"/><stop offset=".8" stop-color="#29231D" stop-opacity="0"/><stop offset="1" stop-color="#1d1a16" stop-opacity=".9"/></linearGradient>
  <filter id="haze" x="0" y="0" width="100%" height="100%"><feTurbulence type="fractalNoise" baseFrequency=".006 .018" numOctaves="4" seed="11"/><feColorMatrix values="0 0 0 0 .62  0 0 0 0 .44  0 0 0 0 .28  1.5 0 0 0 -.62"/></filter></defs>
  <rect width="${w}" height="${h}" fill="#29231D"/><rect width="${w}" height="${h}" fill="url(#hg)"/>
  ${col(fx - 150, 1)}<g transform="translate(${fx * 2},0) scale(-1,1)">${col(fx - 150, 1)}</g>${col(fx - 96, 0.62)}<g transform="translate(${fx * 2},0) scale(-1,1)">${col(fx - 96, 0.62)}</g>
  <rect width="${w}" height="${h}" filter="url(#haze)" opacity=".35"/><rect width="${w}" height="${h}" fill="url(#hf)"/>
  <g filter="url(#dusk)"><g transform="translate(${fx - 150 * s} ${h - 506 * s}) scale(${s})">${hero()}</g></g>
  <rect width="${w}" height="${h}" fill="url(#hd)"/><rect width="${w}" height="${h}" filter="url(#haze)" opacity=".16"/><rect width="${w}" height="${h}" fill="url(#hf)" opacity=".5"/>
  <g transform="translate(${fx - 150 * s} ${h - 506 * s}) scale(${s})"><path d="M134,63.5L147,67.5V70L135,67ZM166,63.5L153,67.5V70L165,67Z" fill="#FFB066"/><path d="M134,63.5L147,67.5V70L135,67ZM166,63.5L153,67.5V70L165,67ZM148.5,290H151.5L151,462L150,474L149,462Z" fill="#FF8A3A" filter="url(#soft2)"/></g>
  ${Array.from({ length: 34 }, (_, i) => {
    const t = ((i * 73) % 97) / 97,
      u = ((i * 41) % 89) / 89;
    return `<circle cx="${round(fx + (t - 0.5) * 230)}" cy="${round(h - u * u * 330 - 6)}" r="${round(0.4 + (i % 5) * 0.22)}" fill="#FFB066" opacity="${round(0.9 - u * 0.7)}"/>`;
  }).join('')}
  <rect width="${w}" height="${h}" fill="url(#hb)"/>`,
  );
}
