import { Text, type TextProps } from '@/components/Text';

/** The heading of a section. */
export function DHeading(props: TextProps) {
  return <Text.Primary accessibilityRole="header" textSize="xl" {...props} />;
}
