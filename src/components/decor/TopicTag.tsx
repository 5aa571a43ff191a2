import { StyleSheet } from 'react-native';

import { ChipFrame } from '@/components/decor/ChipFrame';
import { CloseWithCircleIcon } from '@/components/icons/marks';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';

interface TopicTagProps {
  content: string;
  size?: 's' | 'm';
  onPress?: () => void;
  /** Shows the close button. */
  onClose?: () => void;
}

/** A topic in its frame. */
export function TopicTag({ content, size, onPress, onClose }: TopicTagProps) {
  const small = size === 's';
  const height = small ? ws(18.33) : ws(24);
  return (
    <Touchable
      accessibilityRole="none"
      // A chip without a handler lets the press through to the card around it.
      disabled={!onPress}
      onPress={onPress}
      style={[styles.chip, { height }]}
    >
      <ChipFrame height={height} />
      <Text style={[small ? styles.smallLabel : styles.label, { lineHeight: height }]}>
        {content}
      </Text>
      {onClose && (
        <Touchable onPress={onClose} style={styles.close} hitSlop={10} aria-label="移除">
          <CloseWithCircleIcon size={ws(18)} color={styleConfig.text.color.$label} />
        </Touchable>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    minWidth: ws(24),
    paddingHorizontal: ws(4.33),
    marginBottom: ws(5),
    backgroundColor: '#362F28',
  },
  label: { fontSize: ws(15), zIndex: 1 },
  smallLabel: { fontSize: ws(11), zIndex: 1, color: styleConfig.tabBar.$defaultColor },
  close: { marginLeft: ws(5.6), zIndex: 1 },
});
