import { Linking, StyleSheet } from 'react-native';

import { DButton } from '@/components/DButton';
import { Divider } from '@/components/Divider';
import { DModal } from '@/components/DModal';
import { Text } from '@/components/Text';
import { log } from '@/core/log';
import { ws } from '@/core/scale';
import { CUSTOMER_SERVICE_URL } from '@/core/settings';
import { useAppDispatch } from '@/store/hooks';
import { clearModalConfig, useModalName } from '@/store/slices/modal';

/** Sends a player whose account has roles already to the customer service. */
export function UnbindAvatarModal() {
  const dispatch = useAppDispatch();
  const isNamed = useModalName() === 'UnbindAvatar';
  if (!isNamed) return null;
  const close = () => void dispatch(clearModalConfig());
  const openService = () => {
    Linking.openURL(CUSTOMER_SERVICE_URL).catch((error: unknown) => log.error('openURL', error));
    close();
  };
  return (
    <DModal
      isOpen
      onClose={close}
      contentInnerStyle={styles.content}
      contentChildren={
        <>
          <Text.Black accessibilityRole="header" style={styles.title}>
            绑定失败
          </Text.Black>
          <Divider type="gradient" style={styles.divider} />
          <Text.Black style={styles.text}>
            原因:
            当前账号下已有其他角色，如希望绑定新的角色，需要将该账号下之前的角色解绑，再执行绑定操作!
          </Text.Black>
          <Text.Black style={styles.text}>解绑方式: 点击下方按钮联系客服处</Text.Black>
          <DButton wrapperStyle={styles.button} onPress={openService}>
            前往解绑
          </DButton>
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  content: { width: ws(361), alignItems: 'center', paddingVertical: ws(20) },
  title: { fontSize: ws(16) },
  divider: { width: '100%', marginVertical: ws(12) },
  text: { alignSelf: 'stretch', marginBottom: ws(8), paddingHorizontal: ws(6), lineHeight: ws(21) },
  button: { width: ws(156), marginTop: ws(10) },
});
