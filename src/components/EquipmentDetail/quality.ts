import type { ImageSource } from '@/components/DFastImage';
import { InventoryColor } from '@/core/enums/equipment';

import { equipmentPicture } from './tables';

interface QualityPictures {
  /** Of a detail card: its background, and the tall and the square frame of its icon. */
  tips: Record<'bg' | 'headerBg' | 'footerBg' | 'borderBg' | 'borderBgS', ImageSource>;
  /** The frame of a slot. */
  borderBg: ImageSource;
}

export const URLS: Record<InventoryColor, QualityPictures> = {
  [InventoryColor.WHITE]: {
    tips: {
      bg: equipmentPicture('quality/gui_img_common_tipsbg0'),
      headerBg: equipmentPicture('quality/gui_img_common_tipsbiaoti0'),
      footerBg: equipmentPicture('quality/gui_img_common_tipsweibu3'),
      borderBg: equipmentPicture('quality/gui_img_tips_pijikuang0'),
      borderBgS: equipmentPicture('quality/gui_img_tips_s_pijikuang0'),
    },
    borderBg: equipmentPicture('quality/gui_img_tips_pijikuang0'),
  },
  [InventoryColor.BLUE]: {
    tips: {
      bg: equipmentPicture('quality/gui_img_common_tipsbg1'),
      headerBg: equipmentPicture('quality/gui_img_common_tipsbiaoti1'),
      footerBg: equipmentPicture('quality/gui_img_common_tipsweibu1'),
      borderBg: equipmentPicture('quality/gui_img_tips_pijikuang1'),
      borderBgS: equipmentPicture('quality/gui_img_tips_s_pijikuang1'),
    },
    borderBg: equipmentPicture('quality/gui_img_tips_pijikuang1'),
  },
  [InventoryColor.GOLD]: {
    tips: {
      bg: equipmentPicture('quality/gui_img_common_tipsbg5'),
      headerBg: equipmentPicture('quality/gui_img_common_tipsbiaoti5'),
      footerBg: equipmentPicture('quality/gui_img_common_tipsweibu5'),
      borderBg: equipmentPicture('quality/gui_img_tips_pijikuang5'),
      borderBgS: equipmentPicture('quality/gui_img_tips_s_pijikuang5'),
    },
    borderBg: equipmentPicture('quality/gui_img_tips_pijikuang5'),
  },
  [InventoryColor.ORANGE]: {
    tips: {
      bg: equipmentPicture('quality/gui_img_common_tipsbg8'),
      headerBg: equipmentPicture('quality/gui_img_common_tipszhuangbei'),
      footerBg: equipmentPicture('quality/gui_img_common_tipsweibu8'),
      borderBg: equipmentPicture('quality/gui_img_tips_pijikuang6'),
      borderBgS: equipmentPicture('quality/gui_img_tips_s_pijikuang6'),
    },
    borderBg: equipmentPicture('quality/gui_img_beibao_pijikuang6'),
  },
  [InventoryColor.GREEN]: {
    tips: {
      bg: equipmentPicture('quality/gui_img_common_tipsbg7'),
      headerBg: equipmentPicture('quality/gui_img_common_tipsbiaoti7'),
      footerBg: equipmentPicture('quality/gui_img_common_tipsweibu7'),
      borderBg: equipmentPicture('quality/gui_img_tips_pijikuang7'),
      borderBgS: equipmentPicture('quality/gui_img_tips_s_pijikuang7'),
    },
    borderBg: equipmentPicture('quality/gui_img_tips_pijikuang7'),
  },
};

/** An item without a quality is legendary; one of a quality that the app doesn't know looks plain. */
export const qualityOf = (color?: number | null): QualityPictures =>
  URLS[(color || InventoryColor.ORANGE) as InventoryColor] ?? URLS[InventoryColor.WHITE];
