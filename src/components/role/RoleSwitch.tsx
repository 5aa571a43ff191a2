import type { StyleProp, ViewStyle } from 'react-native';

import { ExchangeIcon } from '@/components/icons/arrows';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';
import { useAppDispatch } from '@/store/hooks';
import type { RoleContext } from '@/store/slices/chosenRoles';
import { showModal } from '@/store/slices/modal';

interface RoleSwitchProps {
  form: RoleContext;
  size?: number;
  color?: string;
  /** Called besides, for a report. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Opens the choice of the player's roles. */
export function RoleSwitch({
  form,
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
        dispatch(showModal({ modalName: 'ChangeAccount', payload: { form } }));
        onPress?.();
      }}
    >
      <ExchangeIcon size={size} color={color} />
    </Touchable>
  );
}
