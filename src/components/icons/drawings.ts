import type { Drawing } from './Icon';
import { nail } from './shapes';

// Drawings that the rendered pictures use too: the lit tabs and the round buttons.

const book =
  'M12,6.2C9.6,4.5 6.4,4 2.8,4.3V18.2C6.4,17.9 9.6,18.5 12,20.3C14.4,18.5 17.6,17.9 21.2,18.2V4.3C17.6,4 14.4,4.5 12,6.2Z';
export const article: Drawing = {
  line: `${book}M12,6.2V20M5.7,8.3C7,8.3 8.2,8.5 9.3,8.9M5.7,11.8C7,11.8 8.2,12 9.3,12.4`,
  solid: nail(16.6, 11.4, 3.1),
  area: book,
};

const flame =
  'M12.3,2C12.6,5.6 17.3,7.3 17.3,11.9A5.3,5.3 0 0 1 6.7,11.9C6.7,9.4 8.3,8.2 8.6,5.7C10,6.5 10.8,7.5 10.9,8.8C12.2,7.2 12.8,4.8 12.3,2Z';
export const torch: Drawing = {
  line: `${flame}M7.5,19.6H16.5M10,19.6L12,22.6L14,19.6`,
  solid: nail(12, 12.7, 2.9),
  area: flame,
};

const shield =
  'M12,2.3C14.3,3.9 17,4.7 20.2,4.8V11C20.2,16.2 17,19.8 12,21.9C7,19.8 3.8,16.2 3.8,11V4.8C7,4.7 9.7,3.9 12,2.3Z';
export const build: Drawing = {
  line: `${shield}M8.6,13.6H15.4M12,13.6V18`,
  solid: 'M12,5.6L13.3,8.2L12.9,13.6H11.1L10.7,8.2Z',
  area: shield,
};

const chest =
  'M3.3,18.2V10.2C3.3,6.8 5,4.5 7.5,4.5H16.5C19,4.5 20.7,6.8 20.7,10.2V18.2A1.8,1.8 0 0 0 18.9,20H5.1A1.8,1.8 0 0 0 3.3,18.2Z';
export const box: Drawing = {
  line: `${chest}M3.3,11.3H9.3M14.7,11.3H20.7M7.3,4.5V11.3M16.7,4.5V11.3`,
  solid: nail(12, 11.8, 3.7),
  area: chest,
};

export const achievement: Drawing = {
  line: 'M3,4H21M5.8,4V16.3C8.2,16.8 10.6,18.6 12,21.7C13.4,18.6 15.8,16.8 18.2,16.3V4M12,2V4',
  solid: nail(12, 10.5, 4),
  area: 'M5.8,4V16.3C8.2,16.8 10.6,18.6 12,21.7C13.4,18.6 15.8,16.8 18.2,16.3V4Z',
};

export const pen: Drawing = {
  line: 'M20.8,3.2C13,3.7 7.3,8.3 6.3,15.8L8.2,17.7C15.7,16.7 20.3,11 20.8,3.2ZM3.2,20.8L15,9',
};

export const add: Drawing = { line: 'M12,3.5V20.5M3.5,12H20.5' };

export const download: Drawing = {
  line: 'M12,2.8V14.5M6.8,9.6L12,14.8L17.2,9.6M3.5,15.2V18.4A1.8,1.8 0 0 1 5.3,20.2H18.7A1.8,1.8 0 0 1 20.5,18.4V15.2',
};

export const note: Drawing = {
  line: 'M6.6,3H14.6L19.2,7.6V19.2A1.8,1.8 0 0 0 17.4,21H6.6A1.8,1.8 0 0 0 4.8,19.2V4.8A1.8,1.8 0 0 0 6.6,3ZM14.6,3V7.6H19.2M8.2,12.6H15.8M8.2,16.4H12.8',
  solid: nail(9.5, 8, 2.2, 0.8),
};

export const picture: Drawing = {
  line: 'M4.6,4.2H19.4A1.8,1.8 0 0 0 21.2,6V18A1.8,1.8 0 0 0 19.4,19.8H4.6A1.8,1.8 0 0 0 2.8,18V6A1.8,1.8 0 0 0 4.6,4.2ZM3,17.2L8.6,10.6L12.9,15.8L15.7,12.9L21,18',
  solid: nail(16.2, 8.5, 2.4, 0.8),
};
