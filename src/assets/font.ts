/** The app's one font, registered as "FontA". */
export const appFont: number = require('./fonts/NotoSerifSC-SemiBold.ttf');
