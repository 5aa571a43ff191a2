import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';

import { images } from '@/assets/images';
import { DFastImage, type ImageSource } from '@/components/DFastImage';
import { ThemeBgHeader } from '@/components/header/ThemeBgHeader';
import { ArrowLeftIcon } from '@/components/icons/arrows';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { HEADER_HANG, HEADER_HEIGHT, ws } from '@/core/scale';
import { useNavigationGoBack } from '@/hooks/useNavigationGoBack';
import { useStatusBarHeight } from '@/hooks/useStatusBarHeight';
import { useAppSelector } from '@/store/hooks';
import { getBgTheme } from '@/store/slices/runtime';

export const defaultImageBg = images['components/header-bg'].source;

export interface HeaderBarProps {
  title?: ReactNode;
  showBack?: boolean;
  backHandler?: () => void;
  /** Shown only without the back arrow. */
  left?: ReactNode;
  right?: ReactNode;
  height?: number;
  /** The season's picture replaces the background picture. */
  showThemeBg?: boolean;
  backgroundImageSource?: ImageSource | 'transparent';
  /** Style of the background, also an animated one. */
  bgImageStyle?: StyleProp<AnimatedStyle<ViewStyle>>;
  /** Style of the title's box, also an animated one. */
  titleStyle?: StyleProp<AnimatedStyle<ViewStyle>>;
  /** Style of the bar, also an animated one. */
  style?: StyleProp<AnimatedStyle<ViewStyle>>;
  wrapperStyle?: StyleProp<ViewStyle>;
}

/** The bar on top of a screen: back arrow, title, and what the screen puts at the ends. */
export function HeaderBar({
  title,
  showBack = true,
  backHandler,
  left,
  right,
  height = HEADER_HEIGHT,
  showThemeBg,
  backgroundImageSource = defaultImageBg,
  bgImageStyle,
  titleStyle,
  style,
  wrapperStyle,
}: HeaderBarProps) {
  const statusBarHeight = useStatusBarHeight();
  const { bgHeader } = useAppSelector(getBgTheme);
  const { navigationGoBack } = useNavigationGoBack();

  return (
    <View style={[!showThemeBg && styles.raised, wrapperStyle]}>
      {showThemeBg ? (
        <ThemeBgHeader bgHeader={bgHeader} />
      ) : (
        backgroundImageSource !== 'transparent' && (
          <Animated.View
            style={[
              styles.background,
              { height: height + (statusBarHeight || HEADER_HANG) },
              bgImageStyle,
            ]}
          >
            <DFastImage
              source={backgroundImageSource}
              defaultSource={defaultImageBg}
              resizeMode="stretch"
              style={StyleSheet.absoluteFill}
            />
          </Animated.View>
        )
      )}
      <Animated.View style={[styles.bar, { height, marginTop: statusBarHeight }, style]}>
        {showBack ? (
          <Touchable
            aria-label="返回"
            hitSlop={10}
            onPress={() => (backHandler ? backHandler() : navigationGoBack())}
            style={styles.end}
          >
            <ArrowLeftIcon size={ws(24)} color={styleConfig.icon.$defaultColor} />
          </Touchable>
        ) : (
          <View style={styles.end}>{left}</View>
        )}
        <Animated.View style={[styles.title, titleStyle]}>
          {typeof title === 'string' ? (
            <Text
              textSize="xl"
              numberOfLines={1}
              ellipsizeMode="tail"
              accessibilityRole="header"
              style={styles.titleText}
            >
              {title}
            </Text>
          ) : (
            title
          )}
        </Animated.View>
        <View style={[styles.end, styles.right]}>{right}</View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  // The season's picture reaches far below the bar, and must stay under what the screen renders there.
  raised: { zIndex: 1 },
  background: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    borderBottomWidth: ws(0.67),
    borderBottomColor: '#463F35',
    overflow: 'hidden',
  },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: styleConfig.$appPaddingX,
  },
  end: { minWidth: ws(40), justifyContent: 'center', zIndex: 1 },
  right: { alignItems: 'flex-end' },
  title: {
    position: 'absolute',
    left: ws(44),
    right: ws(44),
    top: 0,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  // A long title ends before the words at the bar's ends.
  titleText: { paddingHorizontal: styleConfig.$appPaddingX },
});
