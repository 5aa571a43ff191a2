import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import { reportImages } from '@/assets/reportImages';
import { DFastImage } from '@/components/DFastImage';
import { BaseEquipmentDetail } from '@/components/EquipmentDetail/BaseEquipmentDetail';
import { SearchIcon } from '@/components/icons/marks';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';
import { getReportPictureUrl } from '@/core/settings';

import { LevelLimit } from './EquipmentListItem';
import type { EquipmentItem } from './useNewEquipment';

interface EquipmentModalProps {
  inventorys: EquipmentItem[];
  /** Presents the items as a new find. */
  animated: boolean;
  /** Of the role that got them. */
  name: string;
  onClose: () => void;
}

const HEIGHT = ws(520);

export function EquipmentModal({ inventorys, animated, name, onClose }: EquipmentModalProps) {
  return (
    <BaseEquipmentDetail
      isOpen
      onClose={onClose}
      type="main"
      inventorys={inventorys}
      mainEquipmentProps={{
        hideWear: true,
        hideGem: true,
        w: ws(260),
        h: HEIGHT,
        footer: (item) => (
          <View style={styles.footer}>
            {!!item.canEquipLevel && (
              <Text.Label size={13}>
                <LevelLimit item={item} size={13} />
              </Text.Label>
            )}
            <Text.Label size={13}>获得者: {name}</Text.Label>
          </View>
        ),
      }}
      carouselProps={{ h: HEIGHT, animateNode: animated, prefix: <Banner /> }}
      footerNode={
        animated && (
          <Touchable hitSlop={7} onPress={onClose} style={styles.button}>
            <SearchIcon size={ws(20)} color={styleConfig.text.color.$light} />
            <Text.Primary size={13}>查看所有装备</Text.Primary>
          </Touchable>
        )
      }
    >
      {animated && (
        <Animated.View entering={FadeIn} style={StyleSheet.absoluteFill}>
          <DFastImage
            source={{ uri: getReportPictureUrl('backdrop') }}
            resizeMode="cover"
            style={StyleSheet.absoluteFill}
          />
          <Pressable role="button" aria-label="关闭" onPress={onClose} style={styles.veil} />
        </Animated.View>
      )}
    </BaseEquipmentDetail>
  );
}

function Banner() {
  return (
    <View style={styles.banner}>
      <DFastImage
        source={reportImages['achievement/report/dajidali'].source}
        style={styles.words}
      />
      <View style={styles.line}>
        <DFastImage
          source={reportImages['achievement/report/left-tag'].source}
          style={styles.tag}
        />
        <Text size={12}>你最近获取了新的极品装备</Text>
        <DFastImage
          source={reportImages['achievement/report/right-tag'].source}
          style={styles.tag}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { gap: ws(2), paddingTop: ws(6) },
  veil: { flex: 1, backgroundColor: 'rgba(0,0,0,0.4)' },
  banner: { alignItems: 'center', gap: ws(4), marginBottom: ws(12) },
  words: { width: ws(159), height: ws(38) },
  line: { flexDirection: 'row', alignItems: 'center', gap: ws(8) },
  tag: { width: ws(34), height: ws(10) },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: ws(6),
    width: ws(169),
    height: ws(31),
    marginTop: ws(14),
    borderWidth: ws(0.67),
    borderColor: styleConfig.border.$color,
    backgroundColor: '#311d14',
  },
});
