import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { PatternBackground } from '@/components/decor/PatternBackground';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

interface PatternBoxProps {
  type?: 'light' | 'dark';
  boxStyle?: StyleProp<ViewStyle>;
  patternSize?: number;
  iconColor?: string;
  children?: ReactNode;
}

const COLORS = {
  light: { backgroundColor: '#ae9f85', ornament: '#917d5b' },
  dark: { backgroundColor: '#1d1a16', ornament: '#3e362c' },
};

/** A framed panel with an ornament in each corner. */
export function PatternBox({
  type = 'dark',
  boxStyle,
  patternSize,
  iconColor,
  children,
}: PatternBoxProps) {
  const { backgroundColor, ornament } = type === 'light' ? COLORS.light : COLORS.dark;
  return (
    <View style={[border, { backgroundColor }, boxStyle]}>
      <PatternBackground patternSize={patternSize} iconColor={iconColor ?? ornament} />
      {children}
    </View>
  );
}

const border = { borderWidth: ws(0.33), borderColor: styleConfig.text.color.$label };
