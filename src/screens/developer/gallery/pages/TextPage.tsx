import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';

import { Sample, Samples } from '../Samples';

const SIZES = ['xs', 's', 'm', 'l', 'xl'] as const;
const { Label, LabelDark, Secondary, Primary, Main, Success, Fail } = Text;
const COLORS = Object.entries({ Text, Label, LabelDark, Secondary, Primary, Main, Success, Fail });
const WORDS = '月亮升到塔尖时点燃火盆';

export function TextPage() {
  return (
    <Samples>
      <Sample label="textSize">
        {SIZES.map((size) => (
          <Text key={size} textSize={size}>
            {WORDS} {size}
          </Text>
        ))}
      </Sample>
      <Sample label="颜色">
        {COLORS.map(([name, ColoredText]) => (
          <ColoredText key={name}>
            {WORDS} {name}
          </ColoredText>
        ))}
        <Text.Black bg={styleConfig.footerBar.$defaultColor} p={8}>
          {WORDS} Black
        </Text.Black>
      </Sample>
    </Samples>
  );
}
