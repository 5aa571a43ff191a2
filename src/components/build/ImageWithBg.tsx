import { StyleSheet, View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';

import { DFastImage, type DFastImageProps, type ImageSource } from '@/components/DFastImage';

interface ImageWithBgProps extends Pick<DFastImageProps, 'resizeMode'> {
  source?: ImageSource;
  bgSource?: ImageSource;
  wrapperStyle?: StyleProp<ViewStyle>;
  imgStyle?: StyleProp<ImageStyle>;
}

/** An icon in the middle of its frame. */
export function ImageWithBg({
  source,
  bgSource,
  wrapperStyle,
  imgStyle,
  resizeMode = 'stretch',
}: ImageWithBgProps) {
  return (
    <View style={[styles.box, wrapperStyle]}>
      {!!bgSource && (
        <DFastImage source={bgSource} resizeMode="stretch" style={StyleSheet.absoluteFill} />
      )}
      {!!source && <DFastImage source={source} resizeMode={resizeMode} style={imgStyle} />}
    </View>
  );
}

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } });
