/*
 * Maps picture names to a width, a height and a drawing function, for badges, pet sockets, parts
 * of the pet card and attribute signs. Nothing is drawn when the module loads, because each entry
 * only holds a function that takes the size beside it. The shapes come from shared modules, so a
 * change to one of those helpers can reach several entries here.
 */
import { build } from '../../src/components/icons/drawings';
import { crest, medal, order, seal } from '../marks';
import { cardGround } from '../panels';
import * as pets from '../pets';
import type { Pictures } from './Picture';

/**
 * The arrows that take only w belong to square pictures; if one gets a different height, its
 * drawing won't hear of it. In index.ts this map is spread last into images, so its entry wins
 * when a key also exists in kit, shell or community.
 */
export const builds: Pictures = {
  'bd/peizhuang-diban': [339, 160, cardGround],
  'bd/bg_order': [20, 20, (w) => order(w)],
  'bd/badge/jing': [20.33, 20.33, (w) => seal(w, '精')],
  'bd/badge/peizhuang-huizhang': [21.33, 21.33, (w) => crest(build, w)],
  'bd/badge/huizhang-1': [21, 21, (w) => medal(w, 'gold', '1')],
  'bd/badge/huizhang-2': [21, 21, (w) => medal(w, 'silver', '2')],
  'bd/badge/huizhang-3': [21, 21, (w) => medal(w, 'bronze', '3')],
  'bd/badge/huizhang-4': [21, 21, (w) => medal(w, 'iron')],
  'bd/badge/grey-4': [21, 21, (w) => medal(w, 'ash')],
  'achievement/role/equipment/bg/img_bd_tuijian_jineng_kong': [
    38,
    38,
    (w) => pets.socket(w, 'brass'),
  ],

  'pet/icon_hundun2': [25, 25, (w) => pets.chaos(w)],
  'pet/bg_feature_1': [34, 34, (w) => pets.socket(w, 'ember')],
  'pet/bg_feature_2': [34, 34, (w) => pets.socket(w, 'iron')],
  'pet/bg_feature_3': [34, 34, (w) => pets.socket(w, 'violet')],
  'pet/bg_progress': [130, 16, pets.bar],
  'pet/03-bg/gui_img_zhanchong_tipsbg2': [252, 480, pets.card],
  'pet/03-bg/gui_img_zhanchong_tipsweibu2': [252, 103, pets.tail],
  'pet/01-frame/gui_img_zhanchong_tipsbiaoti2': [252, 171, pets.title],
  'pet/04-icon/bg_skill': [45, 45, (w) => pets.socket(w, 'brass')],
  'pet/04-icon/04-1/gui_icon_fuwenben_pet_shuxing01_nml': [
    18,
    18,
    (w) => pets.attribute(w, 'life'),
  ],
  'pet/04-icon/04-1/gui_icon_fuwenben_pet_shuxing02_nml': [
    18,
    18,
    (w) => pets.attribute(w, 'toughness'),
  ],
  'pet/04-icon/04-1/gui_icon_fuwenben_pet_shuxing03_nml': [
    18,
    18,
    (w) => pets.attribute(w, 'agility'),
  ],
  'pet/04-icon/04-1/gui_icon_fuwenben_pet_shuxing04_nml': [
    18,
    18,
    (w) => pets.attribute(w, 'magic'),
  ],
};
