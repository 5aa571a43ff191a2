/*
 * Turns a picture's name into a finished drawing. The whole name is looked up first among the
 * special pictures, which carry their own fixed light; otherwise the first word picks the motif
 * and the second the light. Whatever is not found is chosen by the seed made from the name. Light
 * and seed go into a canvas, and the drawing function gets that canvas and the second word.
 */
import { canvas, type Canvas, type LightName } from '../canvas';
import { seedOf } from '../shapes';
import { chart, longGuide, tower } from './charts';
import { dragonWatch, writingDesk } from './feedback';
import { gamePage } from './gameMenu';
import * as inside from './indoors';
import * as land from './outdoors';
import { bag, battlefield, fight } from './screenshots';

/**
 * The second argument is the second word of the name, or an empty string when there is none.
 * Functions that take only the canvas fit this type too, so they can be listed directly.
 */
type Draw = (c: Canvas, kind: string) => string;

const GUIDE = [
  { name: '塔顶 · 月门', text: '满月时点燃左侧火盆，|门后必出一件传奇武器。' },
  { name: '九层 · 渡鸦回廊', text: '先打信使，再打首领，|否则会一直召唤。' },
  { name: '七层 · 铸火厅', text: '地面变红就往石柱后躲，|带一瓶抗火药剂。' },
  { name: '五层 · 霜喉井', text: '四人分站四角踩符文，|站错重来，别催。' },
  { name: '三层 · 暗门', text: '书架第三排有一本红书，|抽出来就是捷径。' },
  { name: '一层 · 余烬王座', text: '第二阶段留好爆发，|血量三成时打断咏唱。' },
  { name: '深渊 · ？？？', text: '还没有人回来过。' },
];

// What the game's own menus contain, for the guides that send a player there.
const MENU = ['背包', '技能', '公会', '活动', '邮件', '系统设置'];
/**
 * The bar separates label and value, as gamePage splits them. The last row must stay last, because
 * guide-settings marks SETTINGS.length - 1, here row 4.
 */
const SETTINGS = ['画面|精致', '声音|80', '按键|默认', '推送|开启', '角色编号|70010001'];
/**
 * The picture guide-recruit marks row 1 by its number, so a row inserted above it would move the
 * highlight to another entry.
 */
const EVENTS = ['每日签到|已领取', 'Zanthe邀约|进行中', '战歌之巅|周末开启', '烬月预热|还有三天'];
const SHARE = ['ZantheTarnel|社区', '公会频道', '好友'];

/** The palette named by a picture's last word: "castle-frost". */
const LIGHT_OF: Record<string, LightName> = {
  ember: 'ember',
  fire: 'ember',
  frost: 'frost',
  snow: 'frost',
  moss: 'moss',
  blood: 'blood',
  mist: 'ash',
  ash: 'ash',
  dawn: 'dawn',
  dusk: 'dawn',
  moon: 'night',
  night: 'night',
  storm: 'night',
  rain: 'night',
  gold: 'gold',
  lantern: 'ash',
  rune: 'frost',
  gorge: 'frost',
  war: 'dawn',
  arena: 'dawn',
  hall: 'ember',
  candles: 'ember',
};

/**
 * Keys are matched against the first word only. Gates, relics and bosses have no entry here, so
 * such a name gets a motif by seed unless SINGLE lists it in full.
 */
const MOTIFS: Record<string, Draw> = {
  castle: land.castle,
  wood: land.wood,
  camp: land.camp,
  bridge: land.bridge,
  graves: land.graves,
  harbour: land.harbour,
  dragon: land.dragonFlight,
  siege: land.siege,
  swamp: land.swamp,
  volcano: land.volcano,
  pass: land.pass,
  duel: land.duel,
  street: land.street,
  strip: land.panorama,
  cavern: inside.cavern,
  crystal: inside.crystalVein,
  throne: inside.throne,
  forge: inside.forge,
  altar: inside.altar,
  circle: inside.ritual,
  chest: inside.treasure,
};

/** Pictures that need more than their motif's defaults. */
const SINGLE: Record<string, [LightName, Draw]> = {
  'gate-fire': ['ember', (c) => inside.gate(c, 'fire')],
  'gate-frost': ['frost', (c) => inside.gate(c, 'frost')],
  'gate-moss': ['moss', (c) => inside.gate(c, 'moss')],
  'gate-sealed': ['blood', (c) => inside.gate(c, 'sealed')],
  'relic-sword': ['ember', (c) => inside.relic(c, 'sword')],
  'relic-shield': ['frost', (c) => inside.relic(c, 'shield')],
  'relic-crown': ['gold', (c) => inside.relic(c, 'crown')],
  'relic-axe': ['blood', (c) => inside.relic(c, 'axe')],
  'relic-staff': ['night', (c) => inside.relic(c, 'staff')],
  'boss-king': ['ember', inside.king],
  'boss-hood': ['frost', inside.hood],
  'boss-horn': ['ash', inside.horn],
  'boss-wyrm': ['dawn', inside.wyrm],
  'boss-eye': ['blood', inside.eye],
  'map-north': [
    'gold',
    (c) => chart(c, { title: '北境行军图', places: ['霜喉门', '渡鸦哨', '灰烬堡', '王座'] }),
  ],
  'map-gorge': ['gold', (c) => chart(c, { title: '峡谷三层', places: ['入口', '火盆', '暗门'] })],
  'map-isles': [
    'gold',
    (c) =>
      chart(c, {
        title: '群岛海图',
        places: ['灯塔', '沉船湾', '鲸骨', '雾岛', '宝藏'],
        sea: true,
      }),
  ],
  'fight-boss': [
    'ember',
    (c) => fight(c, inside.king(c), { boss: '余烬之王 · 奥斯玛', life: 0.31 }),
  ],
  'fight-cave': [
    'frost',
    (c) => fight(c, inside.cavern(c) + inside.warden(c), { boss: '霜喉守望者', life: 0.64 }),
  ],
  'fight-arena': [
    'dawn',
    (c) => fight(c, land.duel(c, 'arena'), { boss: '竞技场 · 决胜局', life: 0, call: '胜利' }),
  ],
  'fight-gate': [
    'blood',
    (c) => fight(c, battlefield(c, inside.horn(c)), { boss: '守门人 · 第二阶段', life: 0.49 }),
  ],
  'bag-orange': ['ember', (c) => bag(c, 'orange')],
  'bag-green': ['moss', (c) => bag(c, 'green')],
  'guide-menu': [
    'dawn',
    (c) =>
      gamePage(c, { title: '菜单', rows: MENU, marked: MENU.indexOf('系统设置'), isMenu: true }),
  ],
  'guide-settings': [
    'ash',
    (c) => gamePage(c, { title: '系统设置', rows: SETTINGS, marked: SETTINGS.length - 1 }),
  ],
  'guide-events': [
    'dawn',
    (c) => gamePage(c, { title: '菜单', rows: MENU, marked: MENU.indexOf('活动'), isMenu: true }),
  ],
  'guide-recruit': ['ember', (c) => gamePage(c, { title: '活动', rows: EVENTS, marked: 1 })],
  'guide-share': ['ember', (c) => gamePage(c, { title: '分享至', rows: SHARE, marked: 0 })],
  'feedback-app': ['ember', writingDesk],
  'feedback-game': ['frost', dragonWatch],
  'strip-range': ['ember', land.panorama],
  'strip-host': ['dawn', land.panorama],
  'long-guide': ['ember', (c) => longGuide(c, '余烬高塔全层攻略', GUIDE)],
  'long-tower': ['night', tower],
};

/**
 * Order and number of the entries decide what an unknown name gets, so adding a motif can change
 * the picture of such names.
 */
const motifs = Object.values(MOTIFS);
/**
 * Repeats are kept, which weights the choice by seed: ember, frost, dawn and night each fill 4 of
 * the 22 places, gold just one.
 */
const lights = Object.values(LIGHT_OF);

/** The named scene in a w by h view box; an unknown name gets a random one. */
export function drawScene(name: string, w: number, h: number): string {
  const seed = seedOf(name);
  const single = SINGLE[name];
  // Only two words count: castle-frost-old would still give castle and frost. Without a dash the
  // tone stays empty, and the light then comes from the seed.
  const [motif = '', tone = ''] = name.split('-');
  if (single) return single[1](canvas(w, h, single[0], seed), tone);
  // With seed 100, an unknown motif becomes entry 100 % 21 = 16, the throne, and an unknown light
  // entry 100 % 22 = 12, which is night. The index relies on a seed that is whole and not
  // negative.
  const draw = MOTIFS[motif] ?? motifs[seed % motifs.length]!;
  return draw(canvas(w, h, LIGHT_OF[tone] ?? lights[seed % lights.length]!, seed), tone);
}
