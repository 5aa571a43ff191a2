import { StyleSheet, View } from 'react-native';

import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import type { KeystoneCounters } from '@/core/records/reports';
import { ws } from '@/core/scale';
import { getReportPictureUrl } from '@/core/settings';

/** How far the two enhanced key stones are from their guaranteed five-star gem. */
export function LegendGemNum(counters: KeystoneCounters) {
  const rows = [
    {
      name: '闪光强化Zanthe钥石',
      picture: 'key-shining',
      promise: '个至少获得可交易五星宝石*1',
      used: counters.flashStrengthCurNum ?? 0,
      limit: counters.flashStrengthMaxNum ?? 0,
    },
    {
      name: '强化Zanthe钥石',
      picture: 'key-enhanced',
      promise: '个至少获得五星宝石*1',
      used: counters.strengthCurNum ?? 0,
      limit: counters.strengthMaxNum ?? 0,
    },
  ];
  return rows.map(({ name, picture, promise, used, limit }) => (
    <View key={name} style={styles.row}>
      <DFastImage source={{ uri: getReportPictureUrl(picture) }} size={ws(50)} />
      <View style={styles.texts}>
        <Text>{name}</Text>
        <Text.Secondary size={11}>
          每使用{limit}
          {promise}
        </Text.Secondary>
        <Text.Secondary size={11}>
          本轮已使用（
          <Text.Primary size={11}>
            {used}/{limit}
          </Text.Primary>
          ）次（获得后可重置）
        </Text.Secondary>
      </View>
    </View>
  ));
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: ws(10) },
  texts: { flex: 1, gap: ws(1) },
});
