import {
  PixelRatio,
  StyleSheet,
  View,
  type GestureResponderEvent,
  type ImageStyle,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { images } from '@/assets/images';
import { DFastImage, type ImageSource } from '@/components/DFastImage';
import { Touchable } from '@/components/Touchable';
import { defaultHeaderFrameUrl } from '@/core/defaults';
import { getFilePickerURL } from '@/core/pictureUrl';
import { ws } from '@/core/scale';
import { useUserTypeIconUrl } from '@/data/config/useUserTypeIconUrl';

interface AvatarProps {
  source?: ImageSource;
  style?: StyleProp<ImageStyle>;
  onPress?: (event: GestureResponderEvent) => void;
  /** Whose page a press opens, for a screen reader. */
  name?: string;
  /** Side of the whole avatar, frame included. */
  size?: number;
  wrapperStyle?: StyleProp<ViewStyle>;
  backgroundImage?: ImageSource;
  /** How much larger the background is than the picture. */
  bgRate?: number;
  showBg?: boolean;
  headerFrame?: ImageSource;
  /** How much larger the frame is than the picture. */
  headerFrameRate?: number;
  hideHeaderFrame?: boolean;
  /** The user's flags on the server; they choose the badge. */
  userConfigServer?: Parameters<typeof useUserTypeIconUrl>[0]['userConfigServer'];
  /** URL of a badge that replaces the user's own. */
  badgeIcon?: string;
}

const defaultFrame = { uri: defaultHeaderFrameUrl };

/** In pixels. The small avatars share one rendition, so that a player's picture is loaded once. */
const SMALLEST_RENDITION = 200;

function toRendition(source: ImageSource, side: number): ImageSource {
  if (typeof source === 'number' || !source.uri || source.uri.includes('?')) return source;
  const h = Math.max(SMALLEST_RENDITION, side * PixelRatio.get());
  return { ...source, uri: getFilePickerURL({ url: source.uri, h }) };
}

/** A player's round picture with its frame and badge. */
export function Avatar({
  source,
  style,
  onPress,
  name,
  size = ws(50),
  wrapperStyle,
  backgroundImage,
  bgRate = 1.3,
  showBg,
  headerFrame = defaultFrame,
  headerFrameRate = 1.39,
  hideHeaderFrame,
  userConfigServer,
  badgeIcon,
}: AvatarProps) {
  const divisor = hideHeaderFrame || showBg ? 1 : Math.max(bgRate, headerFrameRate);
  const inner = Number((size / divisor).toPrecision(3));
  const userTypeIcon = useUserTypeIconUrl({ userConfigServer });
  const badge = badgeIcon || userTypeIcon;

  const layers = (
    <>
      {showBg && (
        <DFastImage
          source={backgroundImage ?? images['achievement/avatar-bg'].source}
          resizeMode="stretch"
          style={StyleSheet.absoluteFill}
          size={size}
        />
      )}
      {!!source && (
        <DFastImage
          source={toRendition(source, inner)}
          resizeMode="cover"
          style={[styles.picture, { width: inner, height: inner }, style]}
        />
      )}
      {!hideHeaderFrame && !!headerFrame && (
        <DFastImage
          source={headerFrame}
          resizeMode="stretch"
          style={StyleSheet.absoluteFill}
          size={size}
        />
      )}
      {badge && (
        <DFastImage
          source={{ uri: badge }}
          resizeMode="stretch"
          style={[styles.badge, { bottom: 0.09 * size, right: 0.05 * size }]}
          size={0.33 * size}
        />
      )}
    </>
  );

  const box = [styles.box, { width: size, height: size }, wrapperStyle];
  return onPress ? (
    <Touchable accessibilityLabel={name ? `${name}的主页` : '头像'} onPress={onPress} style={box}>
      {layers}
    </Touchable>
  ) : (
    <View style={box}>{layers}</View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  picture: { borderRadius: ws(100), overflow: 'hidden' },
  badge: { position: 'absolute', zIndex: 11 },
});
