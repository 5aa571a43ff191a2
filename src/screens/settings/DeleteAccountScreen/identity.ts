const NAME = /^(?:[A-Za-z.·]{2,30}|[\u4E00-\u9FA5·]{2,20})$/;

const REGION = '(?:[1-6][1-9]|50)\\d{4}';
const MONTH_AND_DAY = '(?:0[1-9]|1[0-2])(?:[0-2][1-9]|10|20|30|31)';
/** Today's 18 characters, or the 15 digits of an older card. The check digit is left to the server. */
const ID_NUMBER = new RegExp(
  `^${REGION}(?:(?:18|19|20)\\d{2}${MONTH_AND_DAY}\\d{3}[\\dXx]|\\d{2}${MONTH_AND_DAY}\\d{3})$`,
);

/** What to tell the player about a name or number that can't be right. */
export function findIdentityMistake(name: string, idNumber: string): string | undefined {
  if (!NAME.test(name)) return '请输入正确的姓名';
  if (!ID_NUMBER.test(idNumber)) return '请输入正确的身份证号码';
  return undefined;
}
