/*
 * Turns five drawings from ./drawings into icon components; their shapes are edited there, not
 * here.
 */
import { achievement, article, box, build, torch } from './drawings';
import { icon } from './Icon';

export const ArticleIcon = icon(article);
export const TorchIcon = icon(torch);
export const BDIcon = icon(build);
export const BoxIcon = icon(box);
export const AchievementIcon = icon(achievement);
