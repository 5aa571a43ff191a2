import type { StyleProp, ViewStyle } from 'react-native';

import { DButton } from '@/components/DButton/DButton';

interface CancelButtonProps {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The last line of a sheet. */
export function CancelButton({ onPress, style }: CancelButtonProps) {
  return (
    <DButton type="cancel" bgSize="l" wrapperStyle={style} onPress={() => onPress?.()}>
      取消
    </DButton>
  );
}
