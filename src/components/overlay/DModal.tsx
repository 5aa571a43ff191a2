import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';

import { PatternBackground } from '@/components/decor/PatternBackground';
import { DarkModal, type DarkModalProps } from '@/components/overlay/DarkModal';
import { ws } from '@/core/scale';

export interface DModalProps extends Omit<DarkModalProps, 'contentStyle'> {
  type?: 's' | 'l';
  /** Rendered outside the panel, before it. */
  children?: ReactNode;
  contentChildren?: ReactNode;
  contentProps?: ViewProps;
  contentStyle?: StyleProp<ViewStyle>;
  contentInnerStyle?: StyleProp<ViewStyle>;
}

/** A light panel over the dimmed screen. */
export function DModal({
  type: _type,
  children,
  contentChildren,
  contentProps,
  contentStyle,
  contentInnerStyle,
  ...modal
}: DModalProps) {
  return (
    <DarkModal {...modal}>
      {children}
      <View
        {...contentProps}
        style={[styles.panel, contentProps?.style, contentStyle, styles.square]}
      >
        <PatternBackground iconColor="#917d5b" patternSize={ws(50)} />
        <View style={[styles.inner, contentInnerStyle]}>{contentChildren}</View>
      </View>
    </DarkModal>
  );
}

const styles = StyleSheet.create({
  panel: {
    minWidth: ws(361),
    minHeight: ws(134),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#ae9f85',
  },
  square: { borderRadius: 0 },
  inner: { padding: ws(16) },
});
