import { icon } from './Icon';
import { nail } from './shapes';

// The targets of the share sheets; "copy" takes the note, "save" the download arrow.

/** Two bubbles in talk. */
export const WeixinIcon = icon({
  line: 'M14.9,8.5C14.2,5.6 11.8,3.8 8.8,3.8C5.2,3.8 2.4,6.2 2.4,9.4C2.4,11.2 3.3,12.8 4.8,13.8L4.2,16.2L7,14.9C7.6,15 8.2,15.1 8.8,15.1M15.4,8.8C11.9,8.8 9.2,11.2 9.2,14.2C9.2,17.2 11.9,19.5 15.4,19.5C16,19.5 16.6,19.4 17.2,19.3L19.8,20.6L19.3,18.2C20.8,17.2 21.6,15.8 21.6,14.2C21.6,11.2 18.9,8.8 15.4,8.8Z',
  solid:
    nail(6.8, 8.2, 1.5, 1) +
    nail(10.8, 8.2, 1.5, 1) +
    nail(13.3, 13.4, 1.5, 1) +
    nail(17.5, 13.4, 1.5, 1),
});
const blades = [0, 60, 120, 180, 240, 300].map((turn) => {
  const at = (r: number, degrees: number) => {
    const a = ((turn + degrees) * Math.PI) / 180;
    return `${(12 + r * Math.sin(a)).toFixed(2)},${(12 - r * Math.cos(a)).toFixed(2)}`;
  };
  return `M${at(9, 0)}L${at(4.4, 62)}`;
});
/** The blades of a shutter. */
export const TimelineIcon = icon({ line: `M12,3A9,9 0 1 0 12.01,3Z${blades.join('')}` });
/** A bird with a scarf. */
export const QQIcon = icon({
  line: 'M12,2.8C15.6,2.8 17.6,5.4 17.6,9V11.4C18.8,13 19.8,14.8 20,17L17.8,15.8C17.4,17.4 16.6,18.6 15.4,19.6L17.2,21.2H6.8L8.6,19.6C7.4,18.6 6.6,17.4 6.2,15.8L4,17C4.2,14.8 5.2,13 6.4,11.4V9C6.4,5.4 8.4,2.8 12,2.8ZM6.4,11.6C9.8,13.4 14.2,13.4 17.6,11.6',
  solid: nail(10, 7.6, 1.7, 0.8) + nail(14, 7.6, 1.7, 0.8),
});
