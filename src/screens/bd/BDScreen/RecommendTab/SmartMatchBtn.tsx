import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withSpring, type SharedValue } from 'react-native-reanimated';

import { images } from '@/assets/images';
import { DFastImage } from '@/components/DFastImage';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { userActionReport } from '@/core/report';
import { ws } from '@/core/scale';
import { useGuest } from '@/hooks/useGuest';
import { useRootNavigation } from '@/hooks/useRootNavigation';

/** Opens the builds that suit the player's role. It gets out of the way while the list glides. */
export function SmartMatchBtn({ isGliding }: { isGliding: SharedValue<boolean> }) {
  const navigation = useRootNavigation();
  const { loginPressIntercept } = useGuest();
  const shrinking = useAnimatedStyle(() => ({
    opacity: withSpring(isGliding.get() ? 0 : 1),
    transform: [{ scale: withSpring(isGliding.get() ? 0.2 : 1) }],
  }));
  const open = () => {
    navigation.navigate('bdSmartRecommendScreen');
    void userActionReport({ op_type: 'bdSmartEntry' });
  };
  return (
    <Animated.View style={[styles.button, shrinking]}>
      <Touchable
        accessibilityLabel="智能匹配"
        hitSlop={4}
        onPress={() => loginPressIntercept(open)}
      >
        <DFastImage source={images['community/smart-btn-bg'].source} size={ws(40)} />
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute', right: styleConfig.$appPaddingX, bottom: ws(62), zIndex: 4 },
});
