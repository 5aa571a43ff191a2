import { StyleSheet, View } from 'react-native';

import { ProgressBar } from '@/components/decor/ProgressBar';
import { DFastImage } from '@/components/DFastImage';
import { Stars } from '@/components/EquipmentDetail/Stars';
import { CardStatus, statusOf } from '@/components/status/CardStatus';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';
import { useDailyBattle } from '@/data/records/scores';

import { RankButton } from '../../shared/RankButton';

const MOST_STARS = 5;

/** The role's standing in the battleground. */
export function HolyHeader() {
  const query = useDailyBattle();
  const standing = query.data;

  // Zeros would pass for the role's figures.
  if (standing === undefined) {
    return (
      <View style={styles.block}>
        <View style={styles.status}>
          <CardStatus {...statusOf(query)} />
        </View>
        <RankButton rankType="holy" />
      </View>
    );
  }

  const stars = Math.min(Math.floor(standing?.subRank ?? 0), MOST_STARS);
  const winRate = standing ? (Number(standing.winRate) || 0).toFixed(2) : 0;
  return (
    <View style={styles.block}>
      <View style={styles.emblem}>
        {!!standing?.icon && (
          <DFastImage
            source={{ uri: standing.icon }}
            resizeMode="contain"
            size={ws(stars > 0 ? 58 : 63)}
          />
        )}
        {stars > 0 && <Stars total={MOST_STARS} activeNum={stars} size={10} space={3} />}
      </View>
      <View style={styles.facts}>
        <View style={styles.line}>
          <Text.Main textSize="xl" numberOfLines={1} flex={1}>
            {standing?.rankName || '-'}
          </Text.Main>
          <RankButton rankType="holy" />
        </View>
        <View style={styles.line}>
          <Text textSize="s">
            总场次 <Text.Primary textSize="s">{standing?.totalCount ?? 0}</Text.Primary>
          </Text>
          <View style={styles.bar} />
          <Text textSize="s">
            积分 <Text.Primary textSize="s">{standing?.score ?? 0}</Text.Primary>
          </Text>
        </View>
        <View style={styles.line}>
          <Text textSize="xs">
            胜率 <Text.Primary textSize="xs">{`${winRate} %`}</Text.Primary>
          </Text>
          <ProgressBar
            accessibilityLabel="胜率"
            value={standing?.winRate}
            height={ws(12)}
            style={styles.rate}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ws(14),
    paddingHorizontal: styleConfig.$appPaddingX,
    paddingVertical: ws(14),
    borderBottomWidth: ws(0.5),
    borderColor: styleConfig.border.$darkColor,
  },
  emblem: { width: ws(63), height: ws(68), alignItems: 'center', justifyContent: 'center' },
  status: { flex: 1, height: ws(68), justifyContent: 'center' },
  facts: { flex: 1, gap: ws(6) },
  line: { flexDirection: 'row', alignItems: 'center', gap: ws(8) },
  bar: { width: ws(1), height: ws(10), backgroundColor: styleConfig.text.color.$label },
  rate: { flex: 1 },
});
