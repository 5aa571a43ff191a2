import { findIdentityMistake } from './identity';

const NUMBER = '110101199001010000';

it.each([
  ['岑·灯', true],
  ['Anne.Marie', true],
  ['岑', false],
  ['岑Deng', false],
  ['岑 灯', false],
  ['a'.repeat(31), false],
  ['岑'.repeat(21), false],
])('the name %s passes: %s', (name, passes) => {
  expect(findIdentityMistake(name, NUMBER)).toBe(passes ? undefined : '请输入正确的姓名');
});

it.each([
  ['50010120001231000x', true],
  ['110101900220000', true],
  ['700101199001010000', false],
  ['110101179001010000', false],
  ['110101199013010000', false],
  ['110101199001000000', false],
  ['110101199001320000', false],
  ['11010119900101000', false],
  ['11010190022000X', false],
  [`${NUMBER} `, false],
])('the number "%s" passes: %s', (number, passes) => {
  expect(findIdentityMistake('岑灯', number)).toBe(passes ? undefined : '请输入正确的身份证号码');
});
