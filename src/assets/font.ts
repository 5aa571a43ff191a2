/** The app's one font, for the name "FontA". */
export const appFont: number = require('./fonts/NotoSerifSC-SemiBold.ttf');
