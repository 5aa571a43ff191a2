/** The app's one font, as a URL. */
export const appFont: string = require('./fonts/NotoSerifSC-SemiBold.woff2');
