export const GENDER = { male: 'male', female: 'female', unknown: 'unknown' } as const;
export type GENDER = keyof typeof GENDER;

export const GenderMap: Record<GENDER, string> = { male: '男', female: '女', unknown: '保密' };
