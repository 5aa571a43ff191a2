import { BaseEquipmentDetail } from '@/components/EquipmentDetail/BaseEquipmentDetail';
import type { CardItem } from '@/components/EquipmentDetail/slots';
import type { EquipmentDetailType } from '@/components/EquipmentDetail/tables';
import type { SuitInfo } from '@/core/records/equipment';

import { encyclopediaPicture } from './encyclopediaPicture';

/** Five-star gems have a star of their own. */
export const starSourceOf = (stars?: number) =>
  stars === 5 ? encyclopediaPicture('gui_img_common_baoshixingji3_03') : undefined;

interface EquipmentDetailModalProps {
  isOpen: boolean;
  onClose: () => void;
  item?: CardItem;
  type?: EquipmentDetailType;
  /** The set of a set piece. */
  suit?: SuitInfo;
}

/** The card of one item that nobody wears. */
export function EquipmentDetailModal({
  item,
  type = 'main',
  suit,
  ...modal
}: EquipmentDetailModalProps) {
  return (
    <BaseEquipmentDetail
      {...modal}
      oneDetail
      type={type}
      inventorys={item && [item]}
      suits={suit && [suit]}
      mainEquipmentProps={{ hideWear: true, hideGem: true }}
      starSource={starSourceOf(item?.legendGem?.legendGemStarLimit)}
    />
  );
}
