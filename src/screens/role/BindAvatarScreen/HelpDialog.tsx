import { Linking } from 'react-native';

import { DButtonGroup } from '@/components/DButton/DButtonGroup';
import { Text } from '@/components/Text';
import { textLink } from '@/components/theme/atoms';
import { log } from '@/core/log';
import { CUSTOMER_SERVICE_PHONE } from '@/core/settings';

import { BindDialog, Paragraph } from '../BindDialog';
import type { HelpContent } from './useBindRequest';

async function callService() {
  const address = `tel:${CUSTOMER_SERVICE_PHONE}`;
  try {
    if (await Linking.canOpenURL(address)) await Linking.openURL(address);
  } catch (error) {
    log.error('callService', error);
  }
}

interface HelpDialogProps {
  /** Shown while there is one; its texts may be empty. */
  help?: HelpContent;
  onClose: () => void;
}

/** Why a binding failed, and whom to call. */
export function HelpDialog({ help, onClose }: HelpDialogProps) {
  const call = () => {
    void callService();
    onClose();
  };
  return (
    <BindDialog isOpen={!!help} onClose={onClose} title={help?.title}>
      {!!help?.content && <Paragraph>{help.content}</Paragraph>}
      <Paragraph onPress={() => void callService()}>
        如需要帮助，您可以拨打客服热线:{' '}
        <Text.Black style={textLink}>{CUSTOMER_SERVICE_PHONE}</Text.Black>{' '}
        (全国拨打按所在城市市话计费)联系到我们的工作人员，我们将竭诚为您服务。
      </Paragraph>
      <DButtonGroup
        btns={[
          { type: 'cancel', children: '拨打电话', onPress: call },
          { children: '关闭', onPress: onClose },
        ]}
      />
    </BindDialog>
  );
}
