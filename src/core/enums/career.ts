export enum Career {
  CAREER_QUENDIR = 1,
  CAREER_HOLGARTH = 2,
  CAREER_TASSIVAR = 3,
  CAREER_MIRENDEL = 4,
  CAREER_OSTRAVEN = 5,
  CAREER_BELMOROS = 6,
  CAREER_KARVETH = 7,
  CAREER_SOLUNE = 8,
}

/** The choice of all careers in a filter. */
export const CAREER_ALL = -1;

export const CareerText: Record<number, string> = {
  [CAREER_ALL]: '全部职业',
  [Career.CAREER_QUENDIR]: 'Quendir',
  [Career.CAREER_HOLGARTH]: 'Holgarth',
  [Career.CAREER_TASSIVAR]: 'Tassivar',
  [Career.CAREER_MIRENDEL]: 'Mirendel',
  [Career.CAREER_OSTRAVEN]: 'Ostraven',
  [Career.CAREER_BELMOROS]: 'Belmoros',
  [Career.CAREER_KARVETH]: 'Karveth',
  [Career.CAREER_SOLUNE]: 'Solune',
};

export const careerSelectList = Object.entries(CareerText)
  .map(([id, text]) => ({ id: Number(id), text }))
  .sort((a, b) => a.id - b.id);

export const careerNameToCareerId = (name: string) =>
  careerSelectList.find(({ text }) => text === name)?.id ?? CAREER_ALL;

/** The column key under which the social service stores one career's posts or rankings. */
export type ColumnPrefix = 'BUILD' | 'COMMUNITY';

export const CareerIdToColumn = (careerId: number, prefix: ColumnPrefix = 'BUILD') =>
  `${prefix}-CAREER-${careerId === CAREER_ALL ? 'ALL' : careerId}`;

export function columnToCareerId(column: string, prefix: ColumnPrefix = 'BUILD') {
  if (column === CareerIdToColumn(CAREER_ALL, prefix)) return CAREER_ALL;
  const id = column.slice(column.lastIndexOf('-') + 1);
  return id ? Number(id) : CAREER_ALL;
}
