import { accountCommands } from './account';
import { buildCommands } from './builds';
import type { Commands } from './command';
import { communityCommands } from './community';
import { configCommands } from './config';
import { contestCommands } from './contest';
import { encyclopediaCommands } from './encyclopedia';
import { fileCommands } from './files';
import { ornamentCommands } from './ornaments';
import { roleCommands } from './roles';
import { roleSheetCommands } from './roleSheets';
import { scoreCommands } from './scores';
import { statisticsCommands } from './statistics';
import { supportCommands } from './support';
import { welfareCommands } from './welfare/commands';

/** Every command of the app server; a domain adds its own module here. */
export const commands: Commands = {
  ...accountCommands,
  ...roleCommands,
  ...ornamentCommands,
  ...configCommands,
  ...communityCommands,
  ...buildCommands,
  ...roleSheetCommands,
  ...scoreCommands,
  ...statisticsCommands,
  ...encyclopediaCommands,
  ...welfareCommands,
  ...contestCommands,
  ...supportCommands,
  ...fileCommands,
};
