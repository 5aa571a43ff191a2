import * as icons from './index';

/** All icons by name, for the developer's gallery. */
export const iconList = Object.entries(icons).sort(([a], [b]) => a.localeCompare(b));
