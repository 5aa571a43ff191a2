import { StyleSheet, View } from 'react-native';

import { Tag } from '@/components/decor/Tag';
import { DFastImage } from '@/components/DFastImage';
import { ClockIcon } from '@/components/icons/marks';
import { RewardItem } from '@/components/RewardItem';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { daysUntil } from '@/core/format/time';
import type { GameActivity } from '@/core/records/welfare';
import { ws } from '@/core/scale';

import { NewMark } from '../shared/NewMark';
import { SmallButton } from '../shared/SmallButton';

const MAX_REWARDS = 5;

interface ActItemProps {
  icon?: string;
  tag: { label: string; tagColor: string };
  title: string;
  /** Milliseconds. */
  endTime?: number;
  rewards?: GameActivity['rewards'];
  desc?: string;
  showNew?: boolean;
  onPress: () => void;
}

export function ActItem({
  icon,
  tag,
  title,
  endTime,
  rewards,
  desc,
  showNew,
  onPress,
}: ActItemProps) {
  return (
    <View testID="activity" style={styles.item}>
      <DFastImage source={{ uri: icon }} resizeMode="cover" size={ws(52)} style={styles.icon} />
      <View style={styles.body}>
        <View style={styles.line}>
          <Tag {...tag} />
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
        </View>
        {!!endTime && (
          <View style={styles.line}>
            <ClockIcon size={ws(12)} color={styleConfig.text.color.$secondary} />
            <Text.Secondary
              size={11}
            >{`${Math.max(0, daysUntil(endTime))}天后结束`}</Text.Secondary>
          </View>
        )}
        {!!rewards?.length && (
          <View style={styles.line}>
            {rewards.slice(0, MAX_REWARDS).map((reward, place) => (
              <RewardItem key={place} size={ws(26)} icon={reward.icon ?? ''} />
            ))}
          </View>
        )}
        {!!desc && (
          <Text.Secondary size={12} numberOfLines={2}>
            {desc}
          </Text.Secondary>
        )}
      </View>
      <SmallButton aria-label={`前往${title}`} onPress={onPress} wrapperStyle={styles.go}>
        前往
      </SmallButton>
      {showNew && <NewMark />}
    </View>
  );
}

const styles = StyleSheet.create({
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ws(10),
    padding: ws(10),
    backgroundColor: styleConfig.background.$dark,
  },
  icon: {
    backgroundColor: styleConfig.background.$picture,
    borderWidth: ws(0.5),
    borderColor: 'rgba(217,186,131,0.28)',
  },
  body: { flex: 1, gap: ws(6) },
  line: { flexDirection: 'row', alignItems: 'center', gap: ws(5) },
  title: { flexShrink: 1 },
  go: { width: ws(52) },
});
