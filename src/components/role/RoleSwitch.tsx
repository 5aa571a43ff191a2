import type { StyleProp, ViewStyle } from 'react-native';

import { ExchangeIcon } from '@/components/icons/arrows';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';
import { useAppDispatch } from '@/store/hooks';
import { showModal, type ChangeAccountForm } from '@/store/slices/modal';

interface RoleSwitchProps {
  form: ChangeAccountForm;
  currentRoleIndex: number;
  size?: number;
  color?: string;
  /** Called besides, for a report. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Opens the choice of the player's roles. */
export function RoleSwitch({
  form,
  currentRoleIndex,
  size = ws(22),
  color = '#776b59',
  onPress,
  style,
}: RoleSwitchProps) {
  const dispatch = useAppDispatch();
  return (
    <Touchable
      accessibilityLabel="切换角色"
      hitSlop={ws(11)}
      style={style}
      onPress={() => {
        dispatch(showModal({ modalName: 'ChangeAccount', payload: { currentRoleIndex, form } }));
        onPress?.();
      }}
    >
      <ExchangeIcon size={size} color={color} />
    </Touchable>
  );
}
