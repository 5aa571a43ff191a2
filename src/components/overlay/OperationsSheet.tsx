import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Divider } from '@/components/decor/Divider';
import { CancelButton } from '@/components/overlay/CancelButton';
import { DActionsheet } from '@/components/overlay/DActionsheet';
import { DList } from '@/components/overlay/DList';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

interface OperationsSheetProps {
  isOpen: boolean;
  onClose: () => void;
  /** Names what the operations act on. */
  title: string;
  operations: { label: string; onPress: () => void }[];
  /** Adds "删除" as the last operation. */
  onDelete?: () => void;
  hideDragIndicator?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  cancelStyle?: StyleProp<ViewStyle>;
}

/** What can be done to a post or a comment. Its caller closes it. */
export function OperationsSheet({
  isOpen,
  onClose,
  title,
  operations,
  onDelete,
  hideDragIndicator,
  titleStyle,
  cancelStyle,
}: OperationsSheetProps) {
  return (
    <DActionsheet
      isOpen={isOpen}
      onClose={onClose}
      hideDragIndicator={hideDragIndicator}
      contentChildren={
        <>
          <Text numberOfLines={1} ellipsizeMode="tail" style={[styles.title, titleStyle]}>
            {title}
          </Text>
          <Divider type="gradient" />
          <DList>
            {operations.map(({ label, onPress }) => (
              <DList.Item key={label} _press={{ onPress }}>
                {label}
              </DList.Item>
            ))}
            {onDelete && (
              <DList.Item _text={{ style: styles.delete }} _press={{ onPress: onDelete }}>
                删除
              </DList.Item>
            )}
          </DList>
          <CancelButton onPress={onClose} style={[styles.cancel, cancelStyle]} />
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  title: { paddingBottom: ws(14), fontSize: ws(13), color: styleConfig.text.color.$black },
  cancel: { marginTop: ws(10) },
  // Darker than the palette's red, which can't be read on a light panel.
  delete: { color: '#7a1f0c' },
});
