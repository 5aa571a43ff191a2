import { builds } from './builds';
import { community } from './community';
import { kit } from './kit';
import type { Pictures } from './Picture';
import { shell } from './shell';

/** Every picture by its name, which is also its path under src/assets/images. */
export const pictures: Pictures = { ...kit, ...shell, ...community, ...builds };
