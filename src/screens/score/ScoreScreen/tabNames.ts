import { ws } from '@/core/scale';

export const TabNames = [
  { name: '角色', key: 'role' },
  { name: '战绩', key: 'achievement' },
  { name: '藏品', key: 'collection' },
] as const;

/** The part of the header that collapses. */
export const SCORE_HEADER_HEIGHT = ws(145);
