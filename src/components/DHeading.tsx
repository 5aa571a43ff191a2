/*
 * Draws text with the header role in the light theme colour; props override the role, and style
 * overrides the look.
 */
import { Text, type TextProps } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

const heading = {
  color: styleConfig.text.color.$light,
  fontSize: ws(16),
  fontWeight: '400',
} as const;

export function DHeading({ style, ...props }: TextProps) {
  return <Text accessibilityRole="header" {...props} style={[heading, style]} />;
}
