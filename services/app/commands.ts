import { accountCommands } from './account';
import { buildCommands } from './builds';
import type { Commands } from './command';
import { communityCommands } from './community';
import { configCommands } from './config';
import { fileCommands } from './files';
import { ornamentCommands } from './ornaments';
import { roleCommands } from './roles';
import { supportCommands } from './support';

/** Every command of the app server; a domain adds its own module here. */
export const commands: Commands = {
  ...accountCommands,
  ...roleCommands,
  ...ornamentCommands,
  ...configCommands,
  ...communityCommands,
  ...buildCommands,
  ...supportCommands,
  ...fileCommands,
};
