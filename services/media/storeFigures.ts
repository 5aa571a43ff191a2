import { writeFile } from 'node:fs/promises';

import { PICTURES } from './catalog';
import { drawFile, figureFile } from './render';

// Run after a change to drawings/figures: npx tsx services/media/storeFigures.ts

void Promise.all(
  PICTURES.figure.map(async (picture) => writeFile(figureFile(picture), await drawFile(picture))),
);
