/** The app's one font, as an address. */
export const appFont: string = require('./fonts/NotoSerifSC-SemiBold.woff2');
