import { StyleSheet, View } from 'react-native';

import { achievementImages } from '@/assets/achievementImages';
import { DFastImage, type ImageSource } from '@/components/DFastImage';
import { ArrowRightIcon } from '@/components/icons/arrows';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';

interface GemNumItemProps {
  bgSource: ImageSource;
  title: string;
  onPress?: () => void;
  badge?: string;
}

/** A picture tile of drops. It shares its row equally with its siblings. */
export function GemNumItem({ bgSource, title, onPress, badge }: GemNumItemProps) {
  const content = (
    <>
      <DFastImage source={bgSource} resizeMode="cover" style={StyleSheet.absoluteFill} />
      <View style={styles.foot}>
        <Text size={11}>{title}</Text>
        {onPress && <ArrowRightIcon size={ws(12)} color={styleConfig.icon.$defaultColor} />}
      </View>
      {!!badge && (
        <View style={styles.badge}>
          <DFastImage
            source={achievementImages['achievement/records/badge'].source}
            resizeMode="stretch"
            style={StyleSheet.absoluteFill}
          />
          <Text size={9.66} style={styles.badgeText}>
            {badge}
          </Text>
        </View>
      )}
    </>
  );
  return onPress ? (
    <Touchable onPress={onPress} style={pictureTile}>
      {content}
    </Touchable>
  ) : (
    <View style={pictureTile}>{content}</View>
  );
}

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    height: ws(66),
    justifyContent: 'flex-end',
    overflow: 'hidden',
    borderWidth: ws(0.5),
    borderColor: styleConfig.border.$thinColor,
    backgroundColor: styleConfig.background.$dark,
  },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: ws(10),
    paddingBottom: ws(6),
  },
  badge: { position: 'absolute', top: 0, right: 0, minWidth: ws(54), height: ws(13) },
  badgeText: {
    paddingLeft: ws(10),
    paddingRight: ws(4),
    lineHeight: ws(13),
    textAlign: 'right',
    color: styleConfig.text.color.$lighter,
  },
});

export const pictureTile = styles.tile;
