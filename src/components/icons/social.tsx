/*
 * Builds the icons for reactions, news and sharing from path strings, with nails as accents where
 * a shape has room for them.
 */
import { icon } from './Icon';
import { nail } from './shapes';

/**
 * The second subpath, the cuff, stays open because its missing side is the edge at x 7.6 that the
 * hand already draws.
 */
const thumb =
  'M7.6,10.6L11.3,3.2C13.3,3.2 14.2,4.8 13.8,6.7L13.2,9.6H20.6L18.6,20H7.6ZM7.6,10.6H3.3V20H7.6';
const star =
  'M12,3.8L14.3,9.3L20.2,9.8L15.7,13.7L17.1,19.5L12,16.4L6.9,19.5L8.3,13.7L3.8,9.8L9.7,9.3Z';

/**
 * Line and area get the same string, so outline and surface can't drift apart when the shape is
 * edited.
 */
export const GoodIcon = icon({ line: thumb, area: thumb });
export const StarIcon = icon({ line: star, area: star });
export const NewsIcon = icon({
  line: 'M5,4.5H19A1.8,1.8 0 0 0 20.8,6.3V15A1.8,1.8 0 0 0 19,16.8H13.7L9.3,21V16.8H5A1.8,1.8 0 0 0 3.2,15V6.3A1.8,1.8 0 0 0 5,4.5Z',
  solid: nail(8.2, 10.7, 1.9, 0.8) + nail(12, 10.7, 1.9, 0.8) + nail(15.8, 10.7, 1.9, 0.8),
});
export const ShareIcon = icon({
  line: 'M13.3,4.2L21.3,10.7L13.3,17.2V13.2C8.5,13 5.3,14.9 2.8,19.6C3.2,13 7,8.7 13.3,8.2Z',
});
export const Share2Icon = icon({
  line: 'M3.8,14V8.2H19M15.3,4.2L19.3,8.2L15.3,12.2M20.2,10.8V16.6H5M8.7,12.6L4.7,16.6L8.7,20.6',
});
export const FireIcon = icon({
  line: 'M12.6,2.2C13,6.4 19,8.8 19,14.6A7,7 0 0 1 5,14.6C5,11.4 7.2,10 7.7,6.8C9.4,7.7 10.4,9 10.5,10.6C12.2,8.6 13.2,5.6 12.6,2.2Z',
  solid: nail(12, 16, 3.6, 0.7),
});
