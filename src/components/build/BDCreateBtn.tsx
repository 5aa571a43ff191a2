import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { images } from '@/assets/images';
import { DFastImage, type ImageSource } from '@/components/DFastImage';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { repeatClick } from '@/core/repeatClick';
import { userActionReport } from '@/core/report';
import { ws } from '@/core/scale';
import { useRootNavigation } from '@/hooks/useRootNavigation';

interface BDCreateBtnProps {
  source?: ImageSource;
  /** Replaces opening the build creation; name it with `accessibilityLabel`. */
  onPress?: () => void;
  accessibilityLabel?: string;
  size?: number;
}

const DEFAULT_PICTURE = images['community/add-new-icon'].source;
const DEFAULT_SIZE = ws(40);

/** Floats over a list and opens the build creation. */
export function BDCreateBtn({
  source = DEFAULT_PICTURE,
  onPress,
  accessibilityLabel = '发布配装',
  size = DEFAULT_SIZE,
}: BDCreateBtnProps) {
  const navigation = useRootNavigation();
  const [openCreation] = useState(() =>
    repeatClick(() => {
      navigation.navigate('createBDScreen');
      void userActionReport({ op_type: 'createBdEntry' });
    }, ''),
  );
  return (
    <Touchable
      accessibilityLabel={accessibilityLabel}
      hitSlop={4}
      onPress={onPress ?? openCreation}
      style={styles.button}
    >
      <DFastImage source={source} resizeMode="stretch" size={size} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute', right: styleConfig.$appPaddingX, bottom: ws(14), zIndex: 3 },
});
