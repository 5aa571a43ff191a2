import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

const SHOW_DIGIT_MS = 500;

function Digit({ value }: { value: string }) {
  const [isHidden, setIsHidden] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsHidden(true), SHOW_DIGIT_MS);
    return () => clearTimeout(timer);
  }, []);
  return isHidden ? <View style={styles.dot} /> : <Text size={26}>{value}</Text>;
}

interface PasswordItemProps {
  value?: string;
  /** The next digit goes into this box. */
  isWaitingForUserInput: boolean;
}

/** One box of a PIN: its digit shows for a moment, then a dot. */
export function PasswordItem({ value, isWaitingForUserInput }: PasswordItemProps) {
  return (
    <View aria-hidden style={[styles.box, isWaitingForUserInput && styles.waiting]}>
      {!!value && <Digit key={value} value={value} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: ws(56),
    height: ws(56),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: ws(1),
    borderColor: '#55452F',
    backgroundColor: '#1d1a16',
  },
  waiting: { borderColor: '#F4B66D' },
  dot: {
    width: ws(10),
    height: ws(10),
    borderRadius: ws(5),
    backgroundColor: styleConfig.text.color.$default,
  },
});
