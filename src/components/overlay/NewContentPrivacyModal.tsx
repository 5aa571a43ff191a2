import { useState, type ReactNode } from 'react';
import { Linking, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { DButton } from '@/components/DButton/DButton';
import { DCheckbox } from '@/components/form/DCheckbox';
import { CloseIcon } from '@/components/icons/marks';
import { DModal } from '@/components/overlay/DModal';
import { Text } from '@/components/Text';
import { textLink } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';
import { USER_AGREEMENT_URL } from '@/core/settings';
import { showToast } from '@/core/toast';

interface NewContentPrivacyModalProps {
  isOpen?: boolean;
  onClose: () => void;
  onOk: () => void;
  confirmText?: string;
  contentChildren?: ReactNode;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
}

/** Asks for the user agreement before something is published. */
export function NewContentPrivacyModal({
  isOpen,
  onClose,
  onOk,
  confirmText = '确认',
  contentChildren = '发布内容前请确认您已阅读并同意<<用户使用许可及服务协议>>',
  style,
  contentStyle,
}: NewContentPrivacyModalProps) {
  const [agreed, setAgreed] = useState(false);
  return (
    <DModal
      isOpen={isOpen}
      onClose={onClose}
      style={style}
      contentStyle={contentStyle}
      contentInnerStyle={styles.inner}
      contentChildren={
        <>
          <Touchable accessibilityLabel="关闭" hitSlop={12} onPress={onClose} style={styles.close}>
            <CloseIcon size={ws(20)} color={$black} />
          </Touchable>
          {typeof contentChildren === 'string' ? (
            <Text style={styles.content}>{contentChildren}</Text>
          ) : (
            contentChildren
          )}
          <DButton
            wrapperStyle={styles.confirm}
            onPress={() => (agreed ? onOk() : showToast('请先阅读并勾选同意协议'))}
          >
            {confirmText}
          </DButton>
          <View style={styles.agreement}>
            <DCheckbox
              isChecked={agreed}
              onChange={setAgreed}
              label="我已经详细阅读并同意"
              textStyle={styles.small}
            />
            <Text
              accessibilityRole="link"
              onPress={() => void Linking.openURL(USER_AGREEMENT_URL)}
              style={[styles.small, textLink]}
            >
              {' [用户协议与隐私政策] '}
            </Text>
          </View>
        </>
      }
    />
  );
}

const { $black } = styleConfig.text.color;

const styles = StyleSheet.create({
  inner: { width: '100%', alignItems: 'center' },
  close: { alignSelf: 'flex-end' },
  content: { marginVertical: ws(14), textAlign: 'center', lineHeight: ws(20), color: $black },
  confirm: { width: ws(156) },
  agreement: { flexDirection: 'row', alignItems: 'center', marginTop: ws(14) },
  small: { fontSize: ws(12), color: $black },
});
