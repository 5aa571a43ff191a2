import { Linking } from 'react-native';

import { DButton } from '@/components/DButton/DButton';
import { log } from '@/core/log';
import { ws } from '@/core/scale';
import { CUSTOMER_SERVICE_URL } from '@/core/settings';
import { useAppDispatch } from '@/store/hooks';
import { clearModalConfig, useModalName } from '@/store/slices/modal';

import { BindDialog, Paragraph } from '../BindDialog';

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
    <BindDialog isOpen onClose={close} title="绑定失败">
      <Paragraph>
        原因:
        当前账号下已有其他角色，如希望绑定新的角色，需要将该账号下之前的角色解绑，再执行绑定操作!
      </Paragraph>
      <Paragraph>解绑方式: 点击下方按钮联系客服处</Paragraph>
      <DButton wrapperStyle={{ width: ws(156) }} onPress={openService}>
        前往解绑
      </DButton>
    </BindDialog>
  );
}
