import { StyleSheet, View } from 'react-native';

import { DHeading } from '@/components/decor/DHeading';
import { Divider } from '@/components/decor/Divider';
import { PatternBox } from '@/components/decor/PatternBox';
import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { getSkillDescList } from '@/core/colorMarkup/getSkillDescList';
import { listOf } from '@/core/listOf';
import type { Skill } from '@/core/records/equipment';
import { ws } from '@/core/scale';

import { FormatText } from '../FormatText';
import { effectBg, itemHeight } from '../tables';
import { CardBody, CardMask, type CardProps } from './DetailBox';

export function SkillCard({ item, maskStyle }: CardProps<Skill>) {
  const { icon, name, level, tags, cd, desc } = item;
  const effects = listOf(tags).flatMap((tag) => getSkillDescList(tag)[0]?.desc ?? []);
  return (
    <PatternBox iconColor="#55452F" boxStyle={styles.box}>
      <View style={styles.header}>
        <DFastImage source={{ uri: icon }} style={styles.icon} />
        <View style={styles.name}>
          <DHeading numberOfLines={2}>{name}</DHeading>
          {!!level && <Text.Secondary size={13}>{level}级</Text.Secondary>}
        </View>
      </View>
      <Divider />
      <CardBody>
        {effects.length > 0 && (
          <View style={styles.effects}>
            {effects.map((effect, index) => (
              <EffectItem key={index} value={effect} />
            ))}
          </View>
        )}
        {cd !== undefined && cd !== null && <Text size={13}>冷却时间: {cd} 秒</Text>}
        <FormatText content={desc} />
      </CardBody>
      <CardMask maskStyle={maskStyle} style={StyleSheet.absoluteFill} />
    </PatternBox>
  );
}

/** What a skill does, in one word on the colour of that word. */
function EffectItem({ value }: { value: string }) {
  return (
    <View style={styles.effect}>
      <DFastImage
        source={effectBg[value] ?? effectBg.other}
        resizeMode="stretch"
        style={StyleSheet.absoluteFill}
      />
      <Text size={11} numberOfLines={1} style={styles.word}>
        {value}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'center',
    width: ws(226),
    height: itemHeight.skill,
    paddingTop: ws(10),
    paddingBottom: ws(14),
    paddingHorizontal: ws(16),
    borderWidth: ws(0.8),
    borderColor: styleConfig.border.$color,
  },
  header: { flexDirection: 'row', alignItems: 'center', height: ws(60) },
  icon: {
    width: ws(44),
    height: ws(44),
    marginRight: ws(12),
    borderRadius: ws(22),
    borderWidth: ws(1),
    borderColor: styleConfig.border.$color,
  },
  name: { flex: 1 },
  effects: { flexDirection: 'row', flexWrap: 'wrap', gap: ws(4) },
  effect: { width: ws(63), height: ws(16) },
  word: { textAlign: 'center', lineHeight: ws(16) },
});
