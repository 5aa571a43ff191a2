import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { DButton } from '@/components/DButton/DButton';
import { ws } from '@/core/scale';

const ACTIVE = {
  bg: '#5D1A17',
  outerBorder: '#692020',
  innerBorder: '#692020',
  textColor: '#F0DDB8',
};
const INACTIVE = {
  bg: '#221d1a',
  outerBorder: '#433E37',
  innerBorder: '#433E37',
  textColor: '#99938B',
};

interface PublishButtonProps {
  /** Only the look: the dark button takes presses too, so that the form can say what is missing. */
  isActive: boolean;
  isBusy?: boolean;
  onPress: () => void;
  /** Design points. */
  textSize?: number;
  style?: StyleProp<ViewStyle>;
}

/** Sends a form from the right of its header bar. */
export function PublishButton({
  isActive,
  isBusy = false,
  onPress,
  textSize = 12,
  style,
}: PublishButtonProps) {
  return (
    <DButton
      bordered={isActive ? ACTIVE : INACTIVE}
      aria-busy={isBusy}
      _text={{ size: textSize }}
      wrapperStyle={[styles.button, style]}
      onPress={() => onPress()}
    >
      {isBusy ? '发布中' : '发布'}
    </DButton>
  );
}

const styles = StyleSheet.create({ button: { width: ws(74.6), height: ws(21.3) } });
