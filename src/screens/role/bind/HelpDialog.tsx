import { Linking, StyleSheet } from 'react-native';

import { DButtonGroup } from '@/components/DButton';
import { Divider } from '@/components/Divider';
import { DModal } from '@/components/DModal';
import { Text } from '@/components/Text';
import { textLink } from '@/components/theme/atoms';
import { log } from '@/core/log';
import { ws } from '@/core/scale';
import { CUSTOMER_SERVICE_PHONE } from '@/core/settings';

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
    <DModal
      isOpen={!!help}
      onClose={onClose}
      contentInnerStyle={styles.content}
      contentChildren={
        <>
          {!!help?.title && (
            <>
              <Text.Black accessibilityRole="header" style={styles.title}>
                {help.title}
              </Text.Black>
              <Divider type="gradient" style={styles.divider} />
            </>
          )}
          {!!help?.content && <Text.Black style={styles.text}>{help.content}</Text.Black>}
          <Text.Black suppressHighlighting onPress={() => void callService()} style={styles.text}>
            如需要帮助，您可以拨打客服热线:{' '}
            <Text.Black style={textLink}>{CUSTOMER_SERVICE_PHONE}</Text.Black>{' '}
            (全国拨打按所在城市市话计费)联系到我们的工作人员，我们将竭诚为您服务。
          </Text.Black>
          <DButtonGroup
            btns={[
              { type: 'cancel', children: '拨打电话', onPress: call },
              { children: '关闭', onPress: onClose },
            ]}
          />
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  content: { width: ws(361), alignItems: 'center', paddingVertical: ws(20) },
  title: { fontSize: ws(16) },
  divider: { width: '100%', marginVertical: ws(12) },
  text: {
    alignSelf: 'stretch',
    marginBottom: ws(14),
    lineHeight: ws(21),
  },
});
