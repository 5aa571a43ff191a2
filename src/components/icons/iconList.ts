import * as icons from './index';

/** All icons sorted by name, for developers. */
export const iconList = Object.entries(icons).sort(([a], [b]) => (a < b ? -1 : 1));
