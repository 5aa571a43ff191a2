import { icon } from './Icon';

export const PlayIcon = icon({
  line: 'M12,2.6A9.4,9.4 0 1 0 12.01,2.6Z',
  solid:
    'M9.2,7.4C11.6,9.4 14.2,10.9 17.2,12C14.2,13.1 11.6,14.6 9.2,16.6C9.7,13.5 9.7,10.5 9.2,7.4Z',
});
/** Drawn small in its box: the video controls give it twice the size of the pause mark. */
export const PlaySimpleIcon = icon({
  solid: 'M8.2,6.6C11,8.9 14,10.6 17.4,12C14,13.4 11,15.1 8.2,17.4C8.8,13.8 8.8,10.2 8.2,6.6Z',
});
export const PauseIcon = icon({
  solid: 'M6,4L8,3L10,4V20L8,21L6,20ZM14,4L16,3L18,4V20L16,21L14,20Z',
});
export const FullScreenIcon = icon({
  line: 'M9.4,3.6H3.6V9.4M14.6,3.6H20.4V9.4M20.4,14.6V20.4H14.6M9.4,20.4H3.6V14.6',
});
export const ZoomOutIcon = icon({
  line: 'M9,3.2V9H3.2M15,3.2V9H20.8M20.8,15H15V20.8M3.2,15H9V20.8',
});
