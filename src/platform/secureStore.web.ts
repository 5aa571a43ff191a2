import { keyValueStorage } from './keyValueStorage';

/** A browser has no secure store; its own storage is as private as the page's origin. */
export const secureStore = keyValueStorage;
