import { StyleSheet, View } from 'react-native';

import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { ws } from '@/core/scale';

import { equipmentPicture } from './tables';

interface LevelPlateProps {
  level?: number;
  /** Distance from the lower edge of the icon that it overlays. */
  bottom: number;
}

/** How far an item is strengthened; nothing for level 0. */
export function LevelPlate({ level, bottom }: LevelPlateProps) {
  if (!level) return null;
  return (
    <View style={[styles.plate, { bottom }]}>
      <DFastImage
        source={equipmentPicture('icon/gui_img_damijing_shouye_duiyuan_dengji_bg')}
        resizeMode="stretch"
        style={[StyleSheet.absoluteFill, styles.shade]}
      />
      <Text size={9} style={styles.level}>
        {level}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  plate: { position: 'absolute', alignSelf: 'center', width: ws(40), height: ws(12) },
  shade: { opacity: 0.7 },
  level: { lineHeight: ws(12), textAlign: 'center' },
});
