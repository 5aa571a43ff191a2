import { Text, type TextProps } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { getSkillDescList } from '@/core/colorMarkup/getSkillDescList';
import { ws } from '@/core/scale';

const DISABLED_COLOR = '#525151ff';
const fontSize = ws(13);

interface FormatTextProps extends Omit<TextProps, 'children'> {
  /** Text with the game's colour codes. */
  content?: string | null;
  /** Grey, whatever the codes say. */
  disabled?: boolean;
  defaultColor?: string;
}

/** A text of the game in its colours. Its size and colours win over `style`. */
export function FormatText({
  content,
  disabled,
  defaultColor = styleConfig.text.color.$secondary,
  style,
  ...props
}: FormatTextProps) {
  const inColor = (color: string) => ({ fontSize, color: disabled ? DISABLED_COLOR : color });
  return (
    <Text {...props} style={[style, inColor(defaultColor)]}>
      {getSkillDescList(content, defaultColor).map(({ color, desc }, index) => (
        <Text key={index} style={inColor(color)}>
          {desc}
        </Text>
      ))}
    </Text>
  );
}
