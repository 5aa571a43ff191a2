/** The same font, packed for the browser. */
export const appFont: string = require('./fonts/NotoSerifSC-SemiBold.woff2');
