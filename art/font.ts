import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

import subsetFont from 'subset-font';

import { fontFile } from './lettering';

// npm run art:font: subsets the app's one font to the characters of GB 2312, ASCII and common punctuation. The phone's
// own font fills in the rest.

const folder = path.join(__dirname, '../src/assets/fonts');

/** Every two-byte code of the standard: rows 1 to 9 hold symbols and letters, 16 to 87 the Han characters. */
function gb2312() {
  const decoder = new TextDecoder('gb18030');
  const codes: number[] = [];
  for (let row = 0xa1; row <= 0xf7; row++)
    for (let cell = 0xa1; cell <= 0xfe; cell++)
      if (row <= 0xa9 || row >= 0xb0) codes.push(row, cell);
  return decoder.decode(Uint8Array.from(codes));
}

const ascii = Array.from({ length: 95 }, (_, i) => String.fromCharCode(32 + i)).join('');
// Symbols that the standard lacks and that posts and the app's own texts use.
const more =
  '\u00a0·•–—‘’“”…‹›«»€£¥©®™°±×÷½¼¾←↑→↓↔✓✔★☆♥♡●○■□▲△▼▽◆◇〇「」『』【】〔〕《》〈〉、。，．：；！？～％＋－＝／＼｜（）［］｛｝＃＆＠＊';

async function main() {
  const whole = readFileSync(fontFile);
  const text = [...new Set(ascii + gb2312() + more)]
    .filter((letter) => letter !== '\ufffd')
    .join('');
  mkdirSync(folder, { recursive: true });
  for (const [ending, targetFormat] of [
    ['ttf', 'truetype'],
    ['woff2', 'woff2'],
  ] as const) {
    const cut = await subsetFont(whole, text, {
      targetFormat,
      noHinting: true,
      // No vertical layout, and no glyph variants that the text doesn't use.
      noLayoutClosure: true,
      dropTables: ['vhea', 'vmtx'],
    });
    writeFileSync(path.join(folder, `NotoSerifSC-SemiBold.${ending}`), cut);
    console.log(
      `${ending}: ${[...text].length} characters, ${(cut.length / 1024 / 1024).toFixed(2)} MB`,
    );
  }
}

main().catch((error) => {
  console.error(error);
  process.exit(1);
});
