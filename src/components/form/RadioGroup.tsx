import { createContext, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

interface Choice {
  value?: string;
  onChange?: (value: string) => void;
}

export const RadioChoice = createContext<Choice>({});

interface RadioGroupProps extends Choice {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
}

/** Holds radio buttons of which one is chosen; its caller keeps the value. */
export function RadioGroup({
  value,
  onChange,
  children,
  style,
  accessibilityLabel,
}: RadioGroupProps) {
  return (
    <RadioChoice value={{ value, onChange }}>
      <View accessibilityRole="radiogroup" accessibilityLabel={accessibilityLabel} style={style}>
        {children}
      </View>
    </RadioChoice>
  );
}
