import { BROWSER_OS } from '@/core/settings';

export const platformOS: 'android' | 'ios' = BROWSER_OS;
export const platformVersion = BROWSER_OS === 'android' ? '34' : '18.2';
export const isAndroid = platformOS === 'android';
export const isIos = platformOS === 'ios';
