import { StyleSheet, View } from 'react-native';

import { welfareImages } from '@/assets/welfareImages';
import { DFastImage } from '@/components/DFastImage';
import { RewardTile } from '@/components/reward/RewardTile';
import { Text } from '@/components/Text';
import { flex1 } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import type { GameRewardItem } from '@/core/records/welfare';
import { ws } from '@/core/scale';

import { TaskCount } from '../TaskCount';

const PERIOD_COLORS = { day: '#1e1815', week: '#322510', month: '#2f1b12' };

/** One kind of reward: a task with its sub-tasks, or several tasks of equal rank. */
export function PlayRewardItem({ item: group }: { item: GameRewardItem[] }) {
  const [head, ...subTasks] = group;
  if (!head) return null;
  const { highlight, type, tag } = head.client ?? {};
  const hasSubTasks = type === 'sub';
  const color = highlight ? styleConfig.text.color.$lighter : undefined;

  return (
    <View testID="memo-row" style={[styles.group, { backgroundColor: PERIOD_COLORS[head.metric] }]}>
      {highlight && (
        <DFastImage
          source={welfareImages['act/highlight'].source}
          resizeMode="stretch"
          style={StyleSheet.absoluteFill}
        />
      )}
      {(hasSubTasks ? [head] : group).map(({ obtain, total, title, rewards }, line) => (
        <View key={line} style={styles.line}>
          <TaskCount done={obtain} total={total} color={color} />
          <View style={flex1}>
            <Text textSize="s" style={!!color && { color }}>
              {title}
            </Text>
            {hasSubTasks &&
              subTasks.map((task, place) => (
                <Text.Secondary key={place} size={11}>
                  {`· ${task.title ?? '-'}(${task.obtain ?? 0}/${task.total ?? 0})`}
                </Text.Secondary>
              ))}
          </View>
          {!!tag && (
            <DFastImage
              source={{ uri: tag }}
              resizeMode="contain"
              style={hasSubTasks ? styles.smallTag : styles.tag}
            />
          )}
          <View style={[styles.rewards, !hasSubTasks && styles.sideBySide]}>
            {rewards?.slice(0, hasSubTasks ? 2 : 4).map((reward, place) => (
              <RewardTile
                key={place}
                icon={reward.icon}
                claimed={!!reward.obtain}
                size={ws(26)}
                iconSize={ws(24)}
              />
            ))}
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  group: {
    gap: ws(6),
    paddingVertical: ws(8),
    paddingHorizontal: ws(10),
    borderWidth: ws(0.5),
    borderColor: styleConfig.border.$darkColor,
  },
  line: { minHeight: ws(26), flexDirection: 'row', alignItems: 'center', gap: ws(8) },
  tag: { width: ws(46), height: ws(36), marginVertical: -ws(5) },
  smallTag: { width: ws(20), height: ws(15) },
  rewards: { gap: ws(4) },
  sideBySide: { flexDirection: 'row' },
});
