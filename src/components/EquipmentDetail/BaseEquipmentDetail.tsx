/*
 * Chooses a card component for each item and shows the cards in BaseDetail's carousel or, with
 * `oneDetail`, a single one in a plain DarkModal. Both ways share `renderCard`; only the carousel
 * adds a `maskStyle` to what it passes in.
 */
import type { ImageSource } from '@/components/DFastImage';
import { DarkModal } from '@/components/overlay/DarkModal';
import type { SuitInfo } from '@/core/records/equipment';

import { BaseDetail, type DetailModalProps } from './BaseDetail';
import { AmuletCard } from './cards/AmuletCard';
import type { CardProps } from './cards/DetailBox';
import { GemCard } from './cards/GemCard';
import { MainEquipmentCard, type MainEquipmentOptions } from './cards/MainEquipmentCard';
import { SubEquipmentCard } from './cards/SubEquipmentCard';
import type { AmuletItem, CardItem } from './slots';
import type { EquipmentDetailType } from './tables';

type PageItem = CardItem | AmuletItem;

interface BaseEquipmentDetailProps extends DetailModalProps {
  /** "gem" shows the items' gems; otherwise each item gets the card of its own type. */
  type: EquipmentDetailType;
  inventorys?: readonly PageItem[] | null;
  suits?: readonly SuitInfo[] | null;
  mainEquipmentProps?: MainEquipmentOptions;
  starSource?: ImageSource;
  /** Only the first item's card, without a carousel. */
  oneDetail?: boolean;
}

/** The detail carousel of items, talismans and legendary gems. */
export function BaseEquipmentDetail({
  inventorys,
  suits,
  mainEquipmentProps,
  starSource,
  oneDetail,
  ...modal
}: BaseEquipmentDetailProps) {
  const renderCard = (card: CardProps<PageItem>) => {
    // Tested before the item's own type, because a gem page holds the item that carries the gem
    // and would otherwise show that item's card.
    if (modal.type === 'gem') return <GemCard {...card} starSource={starSource} />;
    switch (card.item.type) {
      case 'main':
        // `card` is spread last, so the page's item and mask win over the shared options.
        return <MainEquipmentCard {...mainEquipmentProps} {...card} />;
      case 'sub':
        return <SubEquipmentCard {...card} suits={suits} hideWear={mainEquipmentProps?.hideWear} />;
      // AmuletCard draws nothing unless the type is "amulet", so an unknown type leaves an empty
      // page.
      default:
        return <AmuletCard {...card} />;
    }
  };

  if (!oneDetail) return <BaseDetail {...modal} data={inventorys} renderItem={renderCard} />;
  // With an empty or missing list the modal still opens, but without a card.
  const item = inventorys?.[0];
  return (
    <DarkModal
      isOpen={modal.isOpen}
      onClose={modal.onClose}
      maskMarginBottom={modal.maskMarginBottom}
    >
      {item && renderCard({ item })}
    </DarkModal>
  );
}
