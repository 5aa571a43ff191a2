import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withTiming, type SharedValue } from 'react-native-reanimated';

import { images } from '@/assets/images';
import { DFastImage } from '@/components/DFastImage';
import { HeaderBar } from '@/components/header/HeaderBar';
import { Text } from '@/components/Text';

/** From here on the bar shows the topic's name, which has left its place below. */
const NAME_GONE = 30;
const PICTURE_GONE = 100;

interface HeaderProps {
  scrollY: SharedValue<number>;
}

/** Sits behind the topic's name and scrolls with it. */
export function TopicPicture({ scrollY, height }: HeaderProps & { height: number }) {
  const leaving = useAnimatedStyle(() => ({
    opacity: withTiming(scrollY.get() > PICTURE_GONE ? 0 : 1),
    transform: [{ translateY: -Math.min(scrollY.get(), PICTURE_GONE) }],
  }));
  return (
    <Animated.View style={[styles.picture, { height }, leaving]}>
      <DFastImage
        source={images['community/topic-bg'].source}
        resizeMode="cover"
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  );
}

export function TopicHeader({ scrollY, topicName }: HeaderProps & { topicName: string }) {
  const appearing = useAnimatedStyle(() => ({
    opacity: withTiming(scrollY.get() > NAME_GONE ? 1 : 0),
  }));
  return (
    <HeaderBar
      wrapperStyle={styles.bar}
      bgImageStyle={appearing}
      title={
        <Animated.View style={appearing}>
          <Text textSize="xl" numberOfLines={1} ellipsizeMode="tail">
            {`#${topicName}#`}
          </Text>
        </Animated.View>
      }
    />
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
  picture: { position: 'absolute', top: 0, left: 0, right: 0, overflow: 'hidden' },
});
