import { isOwnAddress, toWebAddress } from './webAddress';

jest.mock('@/core/settings', () => ({
  ...jest.requireActual('@/core/settings'),
  WEBVIEW_OWN_ORIGINS: ['https://own.example', 'http://localhost:7000/'],
}));

describe('isOwnAddress', () => {
  it.each([
    ['https://own.example', true],
    ['HTTPS://OWN.example:443/a?b=c#d', true],
    ['https://own.example?x', true],
    ['http://localhost:7000/pages/a', true],
    ['http://own.example/', false],
    ['https://own.example.evil.example/', false],
    ['https://own.example@evil.example/', false],
    ['https://evil.example@own.example/', false],
    ['https://own.example\\@evil.example/', false],
    ['https://own.example\n.evil.example/', false],
    ['https://own.example:444/', false],
    ['//own.example/', false],
    ['', false],
  ])('%j is %s', (address, own) => expect(isOwnAddress(address)).toBe(own));
});

describe('toWebAddress', () => {
  it.each([
    ['https://a.example/?q=%2525&n=%E4', 'https://a.example/?q=%2525&n=%E4'],
    ['https%3A%2F%2Fa.example%2F%3Fq%3D%2525', 'https://a.example/?q=%25'],
    ['https%253A%252F%252Fa.example', 'https://a.example'],
    ['javascript:alert(1)', undefined],
    ['javascript%3Aalert(1)//https://a.example', undefined],
    ['file:///etc/passwd', undefined],
    ['%E4%', undefined],
    [undefined, undefined],
  ])('%j resolves to %j', (text, address) => expect(toWebAddress(text)).toBe(address));
});
