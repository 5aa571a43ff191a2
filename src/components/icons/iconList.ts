import * as icons from './index';

/** All icons in the plain order of their names, for developers. */
export const iconList = Object.entries(icons).sort(([a], [b]) => (a < b ? -1 : 1));
