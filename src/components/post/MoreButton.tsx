import type { StyleProp, ViewStyle } from 'react-native';

import { MoreDotIcon } from '@/components/icons/marks';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';

/** As far as the follow button beside it allows. */
const REACH = { top: ws(20), right: ws(20), bottom: ws(20), left: ws(5) };

interface MoreButtonProps {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Opens the actions of a post or a build. */
export function MoreButton({ onPress, style }: MoreButtonProps) {
  return (
    <Touchable accessibilityLabel="更多" hitSlop={REACH} onPress={onPress} style={style}>
      <MoreDotIcon size={ws(18)} color={styleConfig.text.color.$inactive} />
    </Touchable>
  );
}
