/** @jest-environment node */
import ts from 'typescript';

const { findPhoneFaults } = require('./phoneFaults');

const PRELUDE = `export {};
declare const count: number | undefined;
const ws = (size: number) => size;
const double = (size: number) => { 'worklet'; return size * 2; };
const done = () => {};
`;

const CASES: [code: string, fault: RegExp | undefined][] = [
  ['[2, 1].toSorted()', /toSorted/],
  ['Map.groupBy([1], (n) => n)', /groupBy/],
  ['new Map().values().map((n) => n)', /"map"/],
  ['localStorage.clear()', /localStorage/],
  ['<View>{count && <X />}</View>', /bare 0/],
  ['<View>{done() ? null : (count && <X />)}</View>', /bare 0/],
  ['useAnimatedStyle(() => ({ top: ws(4) }))', /calls "ws"/],
  ['Gesture.Pan().onEnd(() => ws(4))', /calls "ws"/],
  ['useAnimatedScrollHandler({ onScroll() { ws(4); } })', /calls "ws"/],
  ['useDerivedValue(() => scheduleOnRN(() => {}))', /scheduleOnRN/],
  ["() => { 'worklet'; const end = () => {}; scheduleOnRN(end); }", /scheduleOnRN/],
  ["({ color: count ? '#fff' : 'transparent' })", /clearText/],
  ["({ backgroundColor: 'transparent' })", undefined],
  ['[2, 1].sort().map((n) => n)', undefined],
  ['(({ location }) => location)({ location: 1 })', undefined],
  ['<View>{!!count && <X />}</View>', undefined],
  ['Gesture.Pan().onEnd(() => ws(4)).runOnJS(true)', undefined],
  ['useDerivedValue(() => scheduleOnRN(done, Math.abs(double(4))))', undefined],
];

const options = { target: ts.ScriptTarget.ESNext, jsx: ts.JsxEmit.Preserve, types: [] };
const sources = new Map(CASES.map(([code], index) => [`/case${index}.tsx`, PRELUDE + code]));
const host = ts.createCompilerHost(options);
host.readFile = (file) => sources.get(file) ?? ts.sys.readFile(file);
const program = ts.createProgram([...sources.keys()], options, host);

test.each(CASES.map((row, index) => [...row, index] as const))('%s', (_code, fault, index) => {
  const found = findPhoneFaults(program, [`/case${index}.tsx`]);
  expect(found).toMatchObject(fault ? [{ message: expect.stringMatching(fault) }] : []);
});
