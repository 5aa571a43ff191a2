import { transformFileSync } from '@babel/core';

/** What the table's module registers, in order. */
function load(plugins: string[]) {
  const { code } = transformFileSync('node_modules/pinyin-pro/dist/esm/data/dict1.mjs', {
    configFile: false,
    plugins: [...plugins, '@babel/plugin-transform-modules-commonjs'],
  })!;
  const readings: string[] = [];
  class FastDictFactory {
    set(character: string, reading: string) {
      readings.push(`${character} ${reading}`);
    }
  }
  new Function('exports', 'require', code!)({}, () => ({ FastDictFactory }));
  return { code, readings };
}

test('the packed table gives every character the same readings', () => {
  const plain = load([]);
  const packed = load(['./scripts/packPinyinTable']);
  expect(plain.readings).toContain('重 zhòng chóng');
  expect(packed.readings).toEqual(plain.readings);
  expect(packed.code).not.toContain(': [');
});
