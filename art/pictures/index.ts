import { achievements } from './achievements';
import { articles } from './articles';
import { battles } from './battles';
import { builds } from './builds';
import { campaigns } from './campaigns';
import { community } from './community';
import { encyclopedia } from './encyclopedia';
import { equipment } from './equipment';
import { kit } from './kit';
import { person } from './person';
import type { Pictures } from './Picture';
import { roleSheet } from './roleSheet';
import { reports } from './reports';
import { shell } from './shell';
import { welfare } from './welfare';

/**
 * The app's image maps. Images used only by the role and item screens have a separate map, so that start-up doesn't
 * load it.
 */
export const maps: Record<string, Pictures> = {
  images: { ...kit, ...shell, ...community, ...builds },
  articleImages: articles,
  encyclopediaImages: encyclopedia,
  equipmentImages: equipment,
  battleImages: battles,
  welfareImages: welfare,
  campaignImages: campaigns,
  personImages: person,
  reportImages: reports,
  roleSheetImages: roleSheet,
  achievementImages: achievements,
};

/** Every picture by its name, which is also its path under src/assets/images. */
export const pictures: Pictures = Object.assign({}, ...Object.values(maps));
