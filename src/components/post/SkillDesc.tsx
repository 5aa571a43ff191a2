import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import type { TimelineExtra } from '@/core/records/social';
import { ws } from '@/core/scale';

interface SkillDescProps {
  skillInfo?: TimelineExtra['skillInfo'];
  style?: StyleProp<ViewStyle>;
}

/** The skill that a contest entry is about. */
export function SkillDesc({ skillInfo, style }: SkillDescProps) {
  if (!skillInfo) return null;
  return (
    <View style={[styles.row, style]}>
      <DFastImage source={{ uri: skillInfo.icon }} resizeMode="contain" size={ws(32)} />
      <Text style={styles.text}>{skillInfo.desc}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ws(8),
    padding: ws(8),
    borderWidth: ws(0.33),
    borderColor: styleConfig.border.$thinColor,
    backgroundColor: styleConfig.background.$dark,
  },
  text: {
    flex: 1,
    fontSize: ws(12),
    lineHeight: ws(17),
    color: styleConfig.text.color.$secondary,
  },
});
