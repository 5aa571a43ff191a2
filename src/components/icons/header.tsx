import { icon } from './Icon';
import { nail } from './shapes';

// Icons of the header bars.

export const MailIcon = icon({
  line: 'M4.6,5H19.4A1.8,1.8 0 0 0 21.2,6.8V17.2A1.8,1.8 0 0 0 19.4,19H4.6A1.8,1.8 0 0 0 2.8,17.2V6.8A1.8,1.8 0 0 0 4.6,5ZM4.1,6.3L9.9,11.3M19.9,6.3L14.1,11.3',
  solid: nail(12, 12.7, 3.2, 0.8),
});
/** An open door: out of the junior mode. */
export const ExitIcon = icon({
  line: 'M13.4,7.4V3.4H3.6V20.6H13.4V16.6M8.4,12H20.2M15.8,7.4L20.4,12L15.8,16.6',
});
