import { Platform } from 'react-native';

export const platformOS: 'android' | 'ios' = Platform.OS === 'android' ? 'android' : 'ios';
export const platformVersion = String(Platform.Version);
export const isAndroid = platformOS === 'android';
export const isIos = platformOS === 'ios';
