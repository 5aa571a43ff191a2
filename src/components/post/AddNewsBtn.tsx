import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { images } from '@/assets/images';
import { DFastImage } from '@/components/DFastImage';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ActType } from '@/core/enums/actType';
import { userActionReport } from '@/core/report';
import { ws } from '@/core/scale';
import { useRootNavigation } from '@/hooks/useRootNavigation';

/** The events that have a form of their own in the composer. */
const FORM_EVENTS: readonly unknown[] = [ActType.INVITE, ActType.NEW_SERVER_ORDER];

interface AddNewsBtnProps {
  /** The event whose page shows the button. */
  actId?: string;
  actType?: string;
  style?: StyleProp<ViewStyle>;
}

/** Floats over a list of posts and opens the composer. */
export function AddNewsBtn({ actId, actType, style }: AddNewsBtnProps) {
  const navigation = useRootNavigation();
  const open = () => {
    if (FORM_EVENTS.includes(actType)) navigation.navigate('addNewsScreen', { actId, actType });
    else navigation.navigate('addNewsScreen');
    void userActionReport({ op_type: 'addNewsEntry' });
  };
  return (
    <Touchable
      accessibilityLabel="发布动态"
      hitSlop={4}
      onPress={open}
      style={[styles.button, style]}
    >
      <DFastImage source={images['community/add-new-icon'].source} size={ws(40)} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute', right: styleConfig.$appPaddingX, bottom: ws(14) },
});
