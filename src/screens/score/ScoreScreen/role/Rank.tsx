import { StyleSheet, View } from 'react-native';

import { equipmentImages } from '@/assets/equipmentImages';
import { roleSheetImages } from '@/assets/roleSheetImages';
import { Divider } from '@/components/decor/Divider';
import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { ws } from '@/core/scale';

const SENTENCES = [
  [90, '你已到达超凡入圣之境！可谓Osmareth的绝对领袖！'],
  [70, '在Osmareth中，你已冠绝群雄！'],
  [50, '你已是守卫Osmareth的中坚力量！'],
  [30, '经过初步探索，你的装备收集已小有成就！'],
  [10, '你已在Osmareth初露锋芒！'],
] as const;

const rankDesc = (percent: number) =>
  SENTENCES.find(([above]) => percent > above)?.[1] ??
  '成长之路才刚刚起步，还有无尽的宝藏待你探索！';

/** The battle level, and the share of the server's players that the role's equipment beats. */
export function Rank({ level, percent }: { level?: number; percent?: number }) {
  // The sentence goes by the figure as it is shown.
  const rank = (Number(percent) || 0).toFixed(1);
  return (
    <View style={styles.banner}>
      <DFastImage
        source={roleSheetImages['achievement/role/zhuangbeipingjia'].source}
        resizeMode="stretch"
        style={StyleSheet.absoluteFill}
      />
      <DFastImage
        source={equipmentImages['achievement/role/score-icon'].source}
        resizeMode="contain"
        style={styles.crest}
      />
      <View style={styles.texts}>
        <Text.Main textSize="l" style={styles.line}>
          战斗等级评分：<Text.Primary textSize="l">{level || 0}</Text.Primary>
        </Text.Main>
        <Divider type="diamondShort" style={styles.divider} />
        <Text.Secondary size={12} style={styles.line}>
          当前装备实力已超过同服务器<Text.Primary size={12}>{rank}%</Text.Primary>的冒险者！
          {rankDesc(Number(rank))}
        </Text.Secondary>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: ws(96.33),
    marginVertical: ws(10),
  },
  crest: { width: ws(59), height: ws(83), marginHorizontal: ws(20) },
  texts: { flex: 1, marginRight: ws(27) },
  line: { lineHeight: ws(16) },
  divider: { marginVertical: ws(7) },
});
