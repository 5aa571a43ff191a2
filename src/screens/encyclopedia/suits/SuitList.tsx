import { useMemo } from 'react';

import type { CardItem } from '@/components/EquipmentDetail/slots';
import type { SuitConfigItem, SuitPieceConfigItem } from '@/core/records/encyclopedia';
import type { SuitInfo } from '@/core/records/equipment';
import { filterSuitsByPiece } from '@/data/encyclopedia/filters';
import { useSuitEquipmentConfig } from '@/data/encyclopedia/queries';

import { EncyclopediaList } from '../shared/EncyclopediaList';
import { EquipmentDetailModal } from '../shared/EquipmentDetailModal';
import { useDetail } from '../shared/useDetail';
import { SuitRowItem } from './SuitRowItem';

interface PieceCard {
  item: CardItem;
  suit: SuitInfo;
}

const toCard = (piece: SuitPieceConfigItem, suit: SuitConfigItem): PieceCard => ({
  item: {
    type: 'sub',
    inventoryId: piece.id,
    inventoryName: piece.name,
    inventoryIcon: piece.icon,
    inventoryColor: piece.color,
    inventoryPosition: piece.pos,
    inventoryDesc: piece.desc,
    baseAttrName: piece.baseAttrName,
    suitid: piece.suitid,
  },
  suit: { id: piece.suitid, name: suit.name, attrs: suit.attrs ?? [] },
});

interface SuitListProps {
  searchValue?: string;
  canPull?: boolean;
  loadingText?: string;
  emptyText?: string;
}

/** The sets with their pieces, in the tab and in the search. */
export function SuitList({ searchValue, ...list }: SuitListProps) {
  const query = useSuitEquipmentConfig();
  const detail = useDetail<PieceCard>();
  const suits = useMemo(
    () => filterSuitsByPiece(query.data ?? [], searchValue),
    [query.data, searchValue],
  );
  return (
    <>
      <EncyclopediaList
        {...list}
        query={query}
        data={suits}
        keyExtractor={({ name }, index) => `${name}-${index}`}
        renderItem={({ item }) => (
          <SuitRowItem item={item} onPress={(piece) => detail.open(toCard(piece, item))} />
        )}
      />
      <EquipmentDetailModal isOpen={detail.isOpen} onClose={detail.close} {...detail.item} />
    </>
  );
}
