import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PatternBox } from '@/components/decor/PatternBox';
import { Sheet, type SheetProps } from '@/components/overlay/Sheet';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

export interface DActionsheetProps extends Omit<SheetProps, 'above'> {
  type?: 's' | 'l';
  /** Rendered over the whole screen, in front of the panel: messages. */
  children?: ReactNode;
  contentChildren?: ReactNode;
  contentProps?: ViewProps;
  contentInnerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  /** Dims the screen less, so that toasts can be read beside the sheet. */
  withToast?: boolean;
}

const PADDING = ws(16);

/** The frame of every bottom sheet: a light panel with ornamented corners. */
export function DActionsheet({
  type: _type,
  contentChildren,
  contentProps,
  contentInnerStyle,
  style,
  withToast,
  backdropProps,
  children,
  ...sheet
}: DActionsheetProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Sheet
      {...sheet}
      above={children}
      backdropProps={{ ...backdropProps, opacity: withToast ? 0.2 : 0.6 }}
    >
      <View {...contentProps} style={[styles.content, contentProps?.style, style]}>
        <PatternBox type="light" patternSize={ws(50)} boxStyle={[styles.panel, contentInnerStyle]}>
          {contentChildren}
          <View style={{ height: Math.max(0, bottom - PADDING) }} />
        </PatternBox>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: { flexShrink: 1, backgroundColor: 'rgba(0,0,0,0.6)' },
  panel: {
    flexShrink: 1,
    width: '100%',
    justifyContent: 'flex-end',
    paddingVertical: PADDING,
    paddingHorizontal: styleConfig.$appPaddingX,
    backgroundColor: '#ae9f85',
  },
});
