import { StyleSheet, View } from 'react-native';

import { equipmentImages } from '@/assets/equipmentImages';
import { SuitList } from '@/components/build/PreviewContent/Suits';
import { DFastImage, type ImageSource } from '@/components/DFastImage';
import { PositionIcon } from '@/components/EquipmentDetail/PositionIcon';
import { effectBg } from '@/components/EquipmentDetail/tables';
import { Text } from '@/components/Text';
import { flex1 } from '@/components/theme/atoms';
import { getSkillDescList } from '@/core/colorMarkup/getSkillDescList';
import type { BuildInfo } from '@/core/records/equipment';
import { ws } from '@/core/scale';

import { pairSkills, type SkillEntry } from './pairSkills';

type Size = 's' | 'm' | 'l';
interface Word {
  word: string;
  equPosition: number;
}

const NO_WORDS: Word = { word: '其他效果', equPosition: -1 };
const defaultIcon = equipmentImages['achievement/role/equipment/icon/gui_icon_chuancheng_jinghua'];

/** A build in brief: its skills with their legendary words, and its sets. */
export function BDPreview({ previewInfo }: { previewInfo?: BuildInfo }) {
  const rows = pairSkills(previewInfo?.skill_list);
  return (
    <>
      <View style={styles.rows}>
        {[0, 1].map((row) => (
          <View key={row} style={styles.row}>
            {rows[row]?.map((skill, place) => (
              <SkillItem key={place} skill={skill} />
            ))}
            {rows[row]?.length === 1 && <View style={flex1} />}
          </View>
        ))}
      </View>
      <SuitList suits={previewInfo?.suits} />
    </>
  );
}

function SkillItem({ skill: { icon, tags, equAdd, flex } }: { skill: SkillEntry }) {
  const effect = tags?.[0] ? getSkillDescList(tags[0])[0]?.desc : undefined;
  const words = equAdd?.length ? equAdd : [NO_WORDS];
  const isCrowded = words.length >= 3;
  const lines = isCrowded ? [words.slice(0, 2), words.slice(2, 4)] : [[words[0]], [words[1]]];
  const looseSize = flex === 2 ? 's' : 'm';
  const crowdedSize = words.length === 3 ? 'l' : 's';

  return (
    <View style={[styles.skill, { flex }]}>
      <View style={styles.iconColumn}>
        <DFastImage
          source={icon ? { uri: icon } : equipmentImages['bd/empty-bg'].source}
          style={styles.icon}
        />
        {!!effect && (
          <View style={styles.effect}>
            <Ground source={effectBg[effect] ?? effectBg.other} />
            <Text size={7.33}>{effect}</Text>
          </View>
        )}
      </View>
      <DFastImage source={defaultIcon.source} resizeMode="contain" style={styles.essence} />
      <View style={styles.words}>
        {lines.map((line, row) => (
          <View key={row} style={styles.line}>
            {line.map((item, place) => (
              <LegendWord key={place} item={item} size={isCrowded ? crowdedSize : looseSize} />
            ))}
          </View>
        ))}
      </View>
    </View>
  );
}

function LegendWord({ size, item }: { size: Size; item?: Word }) {
  const picture = item ? (`bd/jinghua-${size}` as const) : (`bd/jinghua-e-${size}` as const);
  return (
    <View style={styles.word}>
      <Ground source={equipmentImages[picture].source} />
      {item && (
        <>
          <Text size={11} numberOfLines={1} style={styles.wordText}>
            {item.word || '词条更新中'}
          </Text>
          {/* In a browser a bare icon would be painted under the picture. */}
          <View>
            <PositionIcon position={item.equPosition} color="#B08F5E" />
          </View>
        </>
      )}
    </View>
  );
}

function Ground({ source }: { source: ImageSource }) {
  return <DFastImage source={source} resizeMode="stretch" style={StyleSheet.absoluteFill} />;
}

const ICON = ws(29.33);

const styles = StyleSheet.create({
  rows: { gap: ws(12) },
  row: { flexDirection: 'row', gap: ws(6), height: ws(40) },
  skill: { flexDirection: 'row', alignItems: 'center' },
  iconColumn: { height: ws(35) },
  icon: { width: ICON, height: ICON, borderRadius: ICON / 2 },
  effect: {
    position: 'absolute',
    bottom: 0,
    width: ICON,
    height: ws(12),
    alignItems: 'center',
    justifyContent: 'center',
  },
  essence: { width: ws(18), height: ws(20), marginHorizontal: ws(1) },
  words: { flex: 1, gap: ws(3) },
  line: { flexDirection: 'row', gap: ws(2) },
  word: {
    flex: 1,
    height: ws(18),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  wordText: { flexShrink: 1 },
});
