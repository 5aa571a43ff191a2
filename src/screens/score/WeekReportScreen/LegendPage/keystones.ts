import { reportImages } from '@/assets/reportImages';
import { ALL_KEYSTONES } from '@/data/records/reports';

/** In the order of the filter. */
export const KEYSTONES = [
  { kind: ALL_KEYSTONES, name: '全部钥石', picture: reportImages['achievement/report/all_key'] },
  {
    kind: 2,
    name: '闪光强化Zanthe钥石',
    picture: reportImages['achievement/report/gui_img_item_mijingkey_add7_vx'],
  },
  {
    kind: 1,
    name: '强化Zanthe钥石',
    picture: reportImages['achievement/report/gui_img_item_mijingkey2'],
  },
  {
    kind: 0,
    name: 'Zanthe钥石',
    picture: reportImages['achievement/report/gui_img_item_mijingkey1'],
  },
];
