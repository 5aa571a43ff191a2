import type { ReactNode } from 'react';
import { StyleSheet, type TextProps } from 'react-native';

import { Divider } from '@/components/decor/Divider';
import { DModal } from '@/components/overlay/DModal';
import { Text } from '@/components/Text';
import { ws } from '@/core/scale';

interface BindDialogProps {
  isOpen: boolean;
  onClose: () => void;
  title?: string;
  children: ReactNode;
}

/** The frame of the dialogs that explain a binding: a title, paragraphs, buttons. */
export function BindDialog({ title, children, ...dialog }: BindDialogProps) {
  return (
    <DModal
      {...dialog}
      contentInnerStyle={styles.content}
      contentChildren={
        <>
          {!!title && (
            <>
              <Text.Black accessibilityRole="header" style={styles.title}>
                {title}
              </Text.Black>
              <Divider type="gradient" style={styles.divider} />
            </>
          )}
          {children}
        </>
      }
    />
  );
}

export function Paragraph({ children, onPress }: Pick<TextProps, 'children' | 'onPress'>) {
  return (
    <Text.Black suppressHighlighting onPress={onPress} style={styles.paragraph}>
      {children}
    </Text.Black>
  );
}

const styles = StyleSheet.create({
  content: { width: ws(361), alignItems: 'center', paddingVertical: ws(20) },
  title: { fontSize: ws(16) },
  divider: { width: '100%', marginVertical: ws(12) },
  paragraph: { alignSelf: 'stretch', marginBottom: ws(14), lineHeight: ws(21) },
});
