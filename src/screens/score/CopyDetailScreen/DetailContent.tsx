import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { achievementImages } from '@/assets/achievementImages';
import { DFastImage } from '@/components/DFastImage';
import { styleConfig } from '@/components/theme/styleConfig';
import type { BattlePlayer, CopyBattleDetail } from '@/core/records/battles';
import { ws } from '@/core/scale';

import type { BattleTableProps } from '../battle/BaseHurtDetailPage';
import { DamageBreakdown } from '../battle/DamageBreakdown';
import { Fold, FoldToggle } from '../battle/Fold';
import { useSortGroups } from '../battle/hurtSort';
import { PlayerDamage, PlayerName, PlayerPortrait } from '../battle/playerParts';

/** The damage of everybody in a run. */
export function DetailContent({ info, ...row }: BattleTableProps<CopyBattleDetail>) {
  const players = useSortGroups(info.combat_detail?.groups);
  return players.map((item, index) => (
    <DetailItem key={item.uid} {...row} item={item} isFirst={index === 0} />
  ));
}

interface DetailItemProps extends Omit<BattleTableProps<unknown>, 'info'> {
  item: BattlePlayer;
  isFirst: boolean;
}

function DetailItem({ item, isFirst, uid, hideExpend }: DetailItemProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View testID="run-player">
      <View style={[styles.row, !isFirst && styles.divided, hideExpend && styles.spaced]}>
        <PlayerPortrait item={item} size={60} />
        <View style={styles.figures}>
          <View style={styles.nameLine}>
            <PlayerName item={item} uid={uid} size={15} />
            {!!item.isTheBest && (
              <DFastImage
                accessibilityLabel="最佳"
                source={achievementImages['achievement/records/best-icon'].source}
                style={styles.best}
              />
            )}
          </View>
          <PlayerDamage item={item} size={12} />
        </View>
      </View>
      {!hideExpend && (
        <FoldToggle playerName={item.name} isOpen={isOpen} onPress={() => setIsOpen(!isOpen)} />
      )}
      <Fold isOpen={isOpen}>
        <DamageBreakdown item={item} />
      </Fold>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ws(14),
    marginHorizontal: styleConfig.$appPaddingX,
    paddingTop: ws(12),
  },
  divided: { borderTopWidth: ws(0.67), borderTopColor: styleConfig.dividerColor.$default },
  spaced: { paddingBottom: ws(14) },
  best: { width: ws(36), height: ws(14) },
  figures: { flex: 1, gap: ws(4) },
  nameLine: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: ws(8),
  },
});
