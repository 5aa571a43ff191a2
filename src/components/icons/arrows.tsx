import { download } from './drawings';
import { icon } from './Icon';

export const ArrowLeftIcon = icon({
  line: 'M16,3.5C14.3,8 11.6,10.8 7.5,12C11.6,13.2 14.3,16 16,20.5',
});
export const ArrowRightIcon = icon({
  line: 'M3,12H20.3M13.8,5C15,8.6 17.2,11 21,12C17.2,13 15,15.4 13.8,19',
});
export const ArrowRight2Icon = icon({
  line: 'M8.5,4.5C10,8.5 12.3,11 16,12C12.3,13 10,15.5 8.5,19.5',
});
export const ArrowUpIcon = icon({
  line: 'M4.5,15.5C8.5,14 11,11.7 12,8C13,11.7 15.5,14 19.5,15.5',
});
export const ArrowDownRectIcon = icon({
  line: 'M5.2,3.4H18.8A1.8,1.8 0 0 0 20.6,5.2V18.8A1.8,1.8 0 0 0 18.8,20.6H5.2A1.8,1.8 0 0 0 3.4,18.8V5.2A1.8,1.8 0 0 0 5.2,3.4ZM7.2,9.8C9.6,10.7 11.3,12.3 12,15C12.7,12.3 14.4,10.7 16.8,9.8',
});
export const UpIcon = icon({
  solid:
    'M12,2.4C13.6,6.6 16.2,9.8 20,11.8L14.3,11.4L14,19L12,21.6L10,19L9.7,11.4L4,11.8C7.8,9.8 10.4,6.6 12,2.4Z',
});
export const DownloadIcon = icon(download);
export const ExchangeIcon = icon({ line: 'M3,9H20.5M15.8,4.3L20.5,9M21,15H3.5M8.2,19.7L3.5,15' });
