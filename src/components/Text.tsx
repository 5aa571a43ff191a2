// oxlint-disable-next-line no-restricted-imports -- The kit's own is made of it.
import { Text as NativeText, type TextProps as NativeTextProps } from 'react-native';

import { withoutFontPadding } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import { splitStyleProps, type StyleProps } from '@/components/theme/styleProps';
import { FONT_FAMILY, ws } from '@/core/scale';

const TEXT_SIZES = { xs: ws(11), s: ws(13), m: ws(14), l: ws(15), xl: ws(16) };

export interface TextProps extends NativeTextProps, StyleProps {
  textSize?: keyof typeof TEXT_SIZES;
  /** Design points; overrides `textSize`. */
  size?: number;
}

const base = {
  fontFamily: FONT_FAMILY,
  color: styleConfig.text.color.$default,
  fontSize: ws(14),
  ...withoutFontPadding,
};

/** Nearly every text of the app. The system's text size does not change it. */
export function Text({ textSize = 'm', size, style, ...props }: TextProps) {
  const [shortStyle, rest] = splitStyleProps(props);
  const fontSize = size ? ws(size) : (TEXT_SIZES[textSize] ?? base.fontSize);
  return (
    <NativeText
      {...rest}
      allowFontScaling={false}
      style={[base, { fontSize }, shortStyle, style]}
    />
  );
}

function inColor(color: string) {
  return function ColoredText(props: TextProps) {
    return <Text color={color} {...props} />;
  };
}

const { color } = styleConfig.text;
Text.Label = inColor(color.$label);
Text.LabelDark = inColor(color.$dark);
Text.Secondary = inColor(color.$secondary);
Text.Primary = inColor(color.$light);
Text.Main = inColor(styleConfig.tabBar.$defaultColor);
Text.Success = inColor(styleConfig.color.$success);
Text.Fail = inColor(styleConfig.color.$fail);
Text.Black = inColor(color.$black);
