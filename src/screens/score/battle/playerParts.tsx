import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ProgressBar } from '@/components/decor/ProgressBar';
import { CareerIcon } from '@/components/role/CareerIcon';
import { Lv } from '@/components/role/Lv';
import { RoleAvatar } from '@/components/role/RoleAvatar';
import { Text } from '@/components/Text';
import type { BattlePlayer, DamageShare } from '@/core/records/battles';
import { ws } from '@/core/scale';
import { DEFAULT_PORTRAIT_URL } from '@/core/settings';

import { damageText, shareText } from './damageText';

export const DAMAGE_COLORS = { bar: '#6d3031', panel: '#221D18', share: '#64D460' };

interface PlayerProps {
  item: BattlePlayer;
  /** Design points. */
  size: number;
}

export function PlayerPortrait({ item, size }: PlayerProps) {
  return (
    <View style={{ width: ws(size), height: ws(size) }}>
      <RoleAvatar
        source={item.feature || DEFAULT_PORTRAIT_URL}
        size={ws(size)}
        showOnline={false}
      />
      <View style={styles.levelBox}>
        <View style={styles.level}>
          <Lv lv={item.lv ?? 0} godLv={item.godLv} showLv={false} size={10} />
        </View>
      </View>
    </View>
  );
}

export function PlayerName({ item, size, uid }: PlayerProps & { uid?: number }) {
  return (
    <View style={styles.nameLine}>
      <Text size={size} numberOfLines={1} style={styles.name}>
        {item.uid === uid && <Text.Primary size={size}>[我] </Text.Primary>}
        {item.name}
      </Text>
      <CareerIcon careerId={item.careerId ?? 1} size={ws(17)} style={styles.career} />
    </View>
  );
}

interface DamageFigureProps {
  entry: DamageShare;
  size: number;
  /** For amounts that are not abbreviated. */
  formatSmall?: (value: number) => string;
}

/** An amount of damage and its share. */
export function DamageFigure({ entry, size, formatSmall }: DamageFigureProps) {
  return (
    <Text size={size}>
      {damageText(entry.damage, formatSmall)}
      <Text size={size} color={DAMAGE_COLORS.share}>
        {shareText(entry.damage_percent)}
      </Text>
    </Text>
  );
}

/** A player's average damage, with `extra` at the end of its line, over the share and its bar. */
export function PlayerDamage({ item, size, extra }: PlayerProps & { extra?: ReactNode }) {
  return (
    <View style={styles.damage}>
      <View style={styles.average}>
        <Text.LabelDark size={size}>
          平均伤害：<Text size={size}>{item.damage_average ?? 0}/秒</Text>
        </Text.LabelDark>
        {extra}
      </View>
      <Text.LabelDark size={size}>
        伤害占比：
        <DamageFigure entry={item} size={size} />
      </Text.LabelDark>
      <ProgressBar
        accessibilityLabel="伤害占比"
        value={item.damage_percent}
        height={ws(12)}
        color={DAMAGE_COLORS.bar}
        trackColor={DAMAGE_COLORS.panel}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // Wider than the portrait, so that a long paragon level stays on one line.
  levelBox: {
    position: 'absolute',
    left: -ws(10),
    right: -ws(10),
    bottom: -ws(3),
    alignItems: 'center',
  },
  level: { paddingHorizontal: ws(2), backgroundColor: 'rgba(0,0,0,0.6)' },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: ws(4), flexShrink: 1 },
  name: { flexShrink: 1 },
  career: { flexShrink: 0 },
  damage: { gap: ws(4) },
  average: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
});
