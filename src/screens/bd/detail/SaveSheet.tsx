import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { images } from '@/assets/images';
import { DButtonGroup } from '@/components/DButton/DButtonGroup';
import { Divider } from '@/components/decor/Divider';
import { ConfirmModal } from '@/components/overlay/ConfirmModal';
import { DActionsheet } from '@/components/overlay/DActionsheet';
import { RoleInfo } from '@/components/role/RoleInfo';
import { RoleSwitch } from '@/components/role/RoleSwitch';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import type { GameRole } from '@/core/records/account';
import { ws } from '@/core/scale';
import type { SavableKind } from '@/data/builds/saveToGame';
import { useCurrentRole } from '@/hooks/useCurrentRole';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { useAppSelector } from '@/store/hooks';
import { getAvatarError } from '@/store/slices/user';

import { SheetMessage, useSheetMessage } from './SheetMessage';

/** The state of a save: the chosen role, the message and the running request. `sheet` is for `SaveSheet`. */
export function useSaveSheet(kind: SavableKind) {
  const role = useCurrentRole(kind);
  const { message, showMessage, isMounted } = useSheetMessage();
  const { run, isBusy: isSaving } = useOneAtATime();
  const confirmSave = (title: string, openTip: () => void) => {
    if (isMounted()) openTip();
    else showMessage(title);
  };
  return { role, showMessage, confirmSave, run, sheet: { kind, role, message, isSaving } };
}

interface SaveSheetProps {
  kind: SavableKind;
  isOpen: boolean;
  onClose: () => void;
  role?: GameRole;
  message: string;
  isSaving?: boolean;
  onSave: (role: GameRole) => void;
  children?: ReactNode;
}

/** Asks which role to save to; an account without one is told so. */
export function SaveSheet({
  kind,
  isOpen,
  onClose,
  role,
  message,
  isSaving,
  onSave,
  children,
}: SaveSheetProps) {
  const hasRoleError = !!useAppSelector(getAvatarError);
  if (!role?.uid) {
    return (
      <ConfirmModal
        isOpen={isOpen}
        onClose={onClose}
        onOk={onClose}
        contentChildren={
          hasRoleError
            ? '由于网络原因，角色数据获取异常，请稍后再试！'
            : '当前账户暂无游戏角色\n请绑定账号或者进入游戏创建'
        }
      />
    );
  }

  // The sheet stays for the reply: a refusal is shown in it.
  const close = () => {
    if (!isSaving) onClose();
  };

  return (
    <DActionsheet
      type="l"
      hideDragIndicator
      isOpen={isOpen}
      onClose={close}
      contentChildren={
        <>
          <RoleInfo
            role={role}
            avatarProps={{
              size: ws(46.33),
              showOnline: false,
              backgroundImage: images['achievement/avatar-bg'].source,
            }}
            username={<Text.Black textSize="l">{role.name || '-'}</Text.Black>}
            roleDescProps={{
              textColor: styleConfig.text.color.$black,
              purpleColor: styleConfig.color.$darkPurple,
              dividerColor: '#8A795B',
            }}
            right={<RoleSwitch form={kind} size={ws(26)} />}
          />
          <Divider type="solid" backgroundColor="#9B8B6D" style={styles.divider} />
          {children}
          <DButtonGroup
            wrapperStyle={styles.buttons}
            btns={[
              { type: 'cancel', children: '取消', onPress: close },
              {
                children: '保存至游戏',
                accessibilityLabel: '保存至游戏',
                isLoading: isSaving,
                onPress: () => onSave(role),
              },
            ]}
          />
          <SheetMessage text={message} />
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  divider: { marginTop: ws(12), marginHorizontal: -styleConfig.$appPaddingX },
  buttons: { marginTop: ws(18), marginBottom: ws(6) },
});
