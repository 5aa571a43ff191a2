import type { StyleProp, TextStyle } from 'react-native';

import { Text, type TextProps } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';

interface LvProps extends Pick<TextProps, 'textSize' | 'size'> {
  lv: number | string;
  /** Paragon level; 0 or nothing renders no brackets. */
  godLv?: number | string;
  showLv?: boolean;
  lvStyle?: StyleProp<TextStyle>;
  godLvStyle?: StyleProp<TextStyle>;
}

/** A role's level, the paragon level in brackets behind it. */
export function Lv({ lv, godLv, showLv = true, textSize, size, lvStyle, godLvStyle }: LvProps) {
  return (
    <Text textSize={textSize} size={size} style={lvStyle}>
      {showLv && 'Lv'}
      {lv}
      {Number(godLv) > 0 && (
        <Text
          textSize={textSize}
          size={size}
          style={[{ color: styleConfig.color.$purple }, godLvStyle]}
        >
          {` (${godLv})`}
        </Text>
      )}
    </Text>
  );
}
