import { StyleSheet, View } from 'react-native';

import { achievementImages } from '@/assets/achievementImages';
import { Divider } from '@/components/decor/Divider';
import { DFastImage } from '@/components/DFastImage';
import { URLS } from '@/components/EquipmentDetail/quality';
import { TILE_GROUND } from '@/components/EquipmentDetail/tiles/Tile';
import { CombatRatingIcon } from '@/components/icons/records';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { InventoryColor } from '@/core/enums/equipment';
import type { DevilBossRecord } from '@/core/records/scores';
import { ws } from '@/core/scale';

/** A boss with the role's best time against it and its first-clear rewards. */
export function DevilItem({ item }: { item: Partial<DevilBossRecord> }) {
  return (
    <View testID="boss-card" style={styles.card}>
      {!!item.icon && (
        <DFastImage
          source={{ uri: item.icon }}
          resizeMode="stretch"
          style={StyleSheet.absoluteFill}
        />
      )}
      <DFastImage
        source={achievementImages['achievement/records/boss-shade'].source}
        resizeMode="stretch"
        style={StyleSheet.absoluteFill}
      />
      {!!item.hasKilled && (
        <View accessible role="img" aria-label="已通关" style={styles.stamp}>
          <DFastImage source={achievementImages['achievement/records/pass'].source} size={ws(35)} />
        </View>
      )}
      <View style={styles.facts}>
        <Text.Main size={13} numberOfLines={1} textAlign="center">
          {item.name}
        </Text.Main>
        <Divider type="diamondShort" />
        <View style={styles.line}>
          <Text.Secondary size={10} flex={1}>
            战斗等级
          </Text.Secondary>
          <CombatRatingIcon size={ws(11)} color={styleConfig.text.color.$secondary} />
          <Text.Secondary size={10}>{item.attStr ?? 0}</Text.Secondary>
        </View>
        <View style={styles.line}>
          <Text.Secondary size={10} flex={1}>
            最短用时
          </Text.Secondary>
          <Text.Secondary size={10}>{item.minKilledTime || '--:--'}</Text.Secondary>
        </View>
        <View style={styles.line}>
          <Text.Secondary size={10}>首战奖励</Text.Secondary>
        </View>
        <View style={styles.rewards}>
          {item.awardItems?.map((reward, index) => (
            <Reward key={index} {...reward} isFirst={index === 0} />
          ))}
        </View>
      </View>
    </View>
  );
}

interface RewardProps {
  icon?: string;
  hasObtained?: boolean;
  isFirst: boolean;
}

function Reward({ icon, hasObtained, isFirst }: RewardProps) {
  return (
    <View
      accessible
      role="img"
      aria-label={hasObtained ? '已获得的奖励' : '未获得的奖励'}
      style={[styles.reward, isFirst && styles.firstReward]}
    >
      <DFastImage
        source={URLS[InventoryColor.ORANGE].tips.borderBgS}
        resizeMode="stretch"
        style={StyleSheet.absoluteFill}
      />
      {!!icon && <DFastImage source={{ uri: icon }} resizeMode="contain" size={ws(26)} />}
      {!!hasObtained && (
        <View style={[StyleSheet.absoluteFill, styles.veil]}>
          <DFastImage
            source={achievementImages['achievement/records/devil-check'].source}
            size={ws(20)}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    height: ws(120),
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingRight: ws(12),
    backgroundColor: styleConfig.background.$dark,
  },
  stamp: { position: 'absolute', top: ws(5), left: ws(5) },
  facts: { width: ws(154), gap: ws(1) },
  line: { height: ws(14), flexDirection: 'row', alignItems: 'center', gap: ws(2) },
  rewards: { height: ws(31), flexDirection: 'row', gap: ws(6), marginTop: ws(1) },
  reward: {
    width: ws(31),
    height: ws(31),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: TILE_GROUND,
  },
  firstReward: { borderWidth: ws(0.7), borderColor: styleConfig.text.color.$light },
  veil: { alignItems: 'center', paddingTop: ws(4), backgroundColor: 'rgba(0,0,0,0.2)' },
});
