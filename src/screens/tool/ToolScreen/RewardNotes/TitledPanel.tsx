import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { DButtonProps } from '@/components/DButton/DButton';
import { DButtonGroup } from '@/components/DButton/DButtonGroup';
import { Divider } from '@/components/decor/Divider';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

const line = <Divider type="solid" height={ws(0.33)} backgroundColor={styleConfig.border.$color} />;

interface TitledPanelProps {
  title: string;
  buttons: DButtonProps[];
  children: ReactNode;
}

/** The content of a light dialog or sheet: a title, a body between two lines, buttons. */
export function TitledPanel({ title, buttons, children }: TitledPanelProps) {
  return (
    <View style={styles.panel}>
      <Text.Black size={18} accessibilityRole="header" style={styles.title}>
        {title}
      </Text.Black>
      {line}
      {children}
      {line}
      <DButtonGroup btns={buttons} />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flexShrink: 1, gap: ws(12) },
  title: { textAlign: 'center' },
});
