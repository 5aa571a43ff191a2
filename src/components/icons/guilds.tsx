import { icon } from './Icon';
import { nail } from './shapes';

/** Compass. */
export const AdventurerIcon = icon({
  line: 'M12,3.2A8.8,8.8 0 1 0 12.01,3.2ZM12,3.2V5.6M12,18.4V20.8M3.2,12H5.6M18.4,12H20.8',
  solid: 'M16.6,7.4L13.5,13.5L7.4,16.6L10.5,10.5Z',
});
/** Crowned sun. */
export const ZantheIcon = icon({
  line: 'M3.4,7.2L7.6,11L12,3.4L16.4,11L20.6,7.2L18.8,17.6H5.2ZM5.2,20.6H18.8',
  solid: nail(12, 13.6, 2.9, 0.8),
});
/** Hood without a face. */
export const ShadowSocietyIcon = icon({
  line: 'M12,2.2C17,5 19.4,9.4 19.6,14.6L21.2,20.8L15.2,19L12,21.8L8.8,19L2.8,20.8L4.4,14.6C4.6,9.4 7,5 12,2.2ZM8.2,15.6C7.8,11.6 9,8.8 12,6.8C15,8.8 16.2,11.6 15.8,15.6L12,18.6Z',
  solid: 'M9,12.2L11.3,13.4V14.8L9.4,14ZM15,12.2L12.7,13.4V14.8L14.6,14Z',
});
