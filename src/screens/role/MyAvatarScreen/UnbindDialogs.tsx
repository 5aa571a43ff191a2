import { StyleSheet, View } from 'react-native';

import { ConfirmModal } from '@/components/overlay/ConfirmModal';
import { Text } from '@/components/Text';
import { isAccepted } from '@/core/isAccepted';
import { ws } from '@/core/scale';
import { showToast } from '@/core/toast';
import { userUnbind } from '@/data/account/commands';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { accountBridge } from '@/platform/accountBridge';

export type UnbindDialog = 'alreadyBound' | 'confirm';

interface UnbindDialogsProps {
  open?: UnbindDialog;
  setOpen: (dialog?: UnbindDialog) => void;
}

/** Why no further role can be bound, and the confirmation before unbinding all roles. */
export function UnbindDialogs({ open, setOpen }: UnbindDialogsProps) {
  const { run } = useOneAtATime();
  const close = () => setOpen(undefined);

  const unbind = async () => {
    const isDone = await isAccepted(userUnbind());
    showToast(isDone ? '解绑成功' : '解绑失败');
    if (!isDone) return;
    close();
    // The new login brings the user record and the roles as they are now.
    accountBridge.login();
  };

  return (
    <>
      <ConfirmModal
        type="l"
        isOpen={open === 'alreadyBound'}
        contentChildren={
          <Lines
            title="已有绑定角色，无法继续绑定"
            text="可选择解除当前角色绑定后，继续绑定其他角色"
          />
        }
        confirmText="前往解绑"
        onOk={() => setOpen('confirm')}
        onClose={close}
      />
      <ConfirmModal
        type="l"
        isOpen={open === 'confirm'}
        contentChildren={
          <Lines
            title="是否选择解绑当前全部角色？"
            text="解绑后当前所有角色绑定关系消失，可选择重新绑定未被其他账号绑定过的游戏角色"
          />
        }
        onOk={() => run(unbind)}
        onClose={close}
      />
    </>
  );
}

function Lines({ title, text }: { title: string; text: string }) {
  return (
    <View style={styles.lines}>
      <Text.Black style={styles.title}>{title}</Text.Black>
      <Text.Black size={13} style={styles.text}>
        {text}
      </Text.Black>
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { gap: ws(8), marginTop: ws(6), marginBottom: ws(20), paddingHorizontal: ws(10) },
  title: { fontSize: ws(16), textAlign: 'center' },
  text: { lineHeight: ws(19), textAlign: 'center' },
});
