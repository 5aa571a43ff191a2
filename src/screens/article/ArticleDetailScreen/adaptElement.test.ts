import type { Element } from '@native-html/render';

import { adaptElement } from './adaptElement';

test.each([
  ['p', { style: 'margin:0 200px; padding:10px 15px' }, ' padding:10px 15px'],
  ['div', { style: 'POSITION:absolute;left:500px;border:1px solid #eee' }, 'border:1px solid #eee'],
  ['p', { style: 'line-height:0;font-size:20px' }, 'font-size:20px;line-height:29px'],
  ['p', { style: 'line-height:12px;font-size:200%', align: 'center' }, 'text-align:center'],
  ['div', { style: 'margin:9px auto;border-width:300px;max-height:9px;opacity:0' }, 'margin:9px 0'],
  ['td', { style: 'border:0.666667px solid #ddd' }, 'border:0.666667px solid #ddd'],
  ['td', { style: 'border:1px solid rgb(9, 9, 9)' }, 'border:1px solid rgb(9,9,9)'],
  ['p', { style: 'margin-top:-60px;margin-left:60em;padding:0cm 5.4pt' }, 'padding:0cm 5.4pt'],
  ['p', { style: 'color:rgba(255,255,255,.05);font-size:2px' }, ''],
  ['center', {}, 'text-align:center'],
  ['font', { color: '#ff0000' }, 'color:#ff0000'],
  ['td', { style: 'background:#fff;color:black !important' }, ''],
])('a pasted <%s %j> keeps what suits the page', (name, attribs, style) => {
  const element = { name, attribs, children: [] } as unknown as Element;
  adaptElement(element);
  expect(element.attribs.style).toBe(style);
});
