import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { DButtonGroup } from '@/components/DButton/DButtonGroup';
import { DActionsheet, type DActionsheetProps } from '@/components/overlay/DActionsheet';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

interface ConfirmActionSheetProps extends Pick<
  DActionsheetProps,
  'isOpen' | 'onClose' | 'type' | 'style'
> {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
  onOk?: () => void;
}

/** A question in a sheet, with "取消" and "确定". Its caller closes it. */
export function ConfirmActionSheet({
  type = 's',
  title,
  titleStyle,
  contentStyle,
  children,
  onClose,
  onOk,
  ...sheet
}: ConfirmActionSheetProps) {
  const close = () => onClose?.();
  return (
    <DActionsheet
      {...sheet}
      type={type}
      hideDragIndicator
      onClose={close}
      contentChildren={
        <View style={[styles.content, contentStyle]}>
          {!!title && (
            <Text numberOfLines={1} ellipsizeMode="tail" style={[styles.title, titleStyle]}>
              {title}
            </Text>
          )}
          {children}
          <DButtonGroup
            btns={[
              { type: 'cancel', bgSize: 's', children: '取消', onPress: close },
              { type: 'confirm', bgSize: 's', children: '确定', onPress: () => onOk?.() },
            ]}
          />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', justifyContent: 'space-between' },
  title: { marginBottom: ws(30), fontSize: ws(18), color: styleConfig.text.color.$black },
});
