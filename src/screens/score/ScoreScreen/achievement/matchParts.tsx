import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { achievementImages } from '@/assets/achievementImages';
import { Divider } from '@/components/decor/Divider';
import { DFastImage } from '@/components/DFastImage';
import { AchievementIcon } from '@/components/icons/tabs';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable, type TouchableProps } from '@/components/Touchable';
import { getWeek } from '@/core/format/time';
import { ws } from '@/core/scale';

// What a week of the guild war and a week of the curse tower have in common.

export type Stage = 'first' | 'final';

/** A final always names somebody; a first match without an opponent has no opponent row. */
export const opponentOf = (stage: Stage, name?: string) =>
  name || (stage === 'final' ? '待初赛结束后匹配' : undefined);

export const MatchDivider = () => (
  <Divider type="solid" height={ws(0.5)} backgroundColor={styleConfig.border.$darkColor} />
);

interface MatchHeadProps {
  stage: Stage;
  /** Unix seconds. */
  time?: number;
  children?: ReactNode;
}

export function MatchHead({ stage, time, children }: MatchHeadProps) {
  const start = time ? new Date(time * 1000) : undefined;
  return (
    <View style={styles.line}>
      <Text.Secondary size={12}>{stage === 'first' ? '初赛' : '决赛'}</Text.Secondary>
      <View style={styles.dot} />
      <Text.Secondary size={12} flex={1}>
        {start ? `${getWeek(start)} ${dayjs(start).format('HH:mm')}` : '--:--'}
      </Text.Secondary>
      {children}
    </View>
  );
}

interface EnemyRowProps extends Pick<TouchableProps, 'onPress' | 'aria-expanded'> {
  opponentName: string;
  isFinish: boolean;
  isWin: boolean;
  /** After the outcome. */
  chevron: ReactNode;
}

export function EnemyRow({ opponentName, isFinish, isWin, chevron, ...press }: EnemyRowProps) {
  return (
    <Touchable testID="opponent" hitSlop={ws(8)} {...press} style={styles.line}>
      <View style={styles.badge}>
        <DFastImage
          source={achievementImages['achievement/records/guild-badge'].source}
          resizeMode="stretch"
          style={StyleSheet.absoluteFill}
        />
        <View>
          <AchievementIcon size={ws(16)} color={styleConfig.text.color.$default} />
        </View>
      </View>
      <Text numberOfLines={1} flex={1}>
        {opponentName}
      </Text>
      {isFinish && (isWin ? <Text.Success>胜利</Text.Success> : <Text.Fail>失败</Text.Fail>)}
      {isFinish && chevron}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: ws(6) },
  dot: {
    width: ws(2),
    height: ws(2),
    borderRadius: ws(1),
    backgroundColor: styleConfig.text.color.$secondary,
  },
  badge: { width: ws(23), height: ws(23), alignItems: 'center', justifyContent: 'center' },
});
