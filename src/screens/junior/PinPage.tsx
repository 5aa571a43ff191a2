import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Divider } from '@/components/decor/Divider';
import { HeaderBar } from '@/components/header/HeaderBar';
import { Text } from '@/components/Text';
import { TextInput } from '@/components/TextInput';
import { clearText, flex1 } from '@/components/theme/atoms';
import { ws } from '@/core/scale';

import { PasswordItem } from './PasswordItem';

const PIN_LENGTH = 4;

interface PinPageProps {
  title: string;
  heading: string;
  hint: string;
  /** Gets each complete PIN. The boxes take no digits until it settles, and are empty afterwards. */
  onComplete: (pin: string) => Promise<void>;
}

/** A screen that asks for the guardian's PIN. */
export function PinPage({ title, heading, hint, onComplete }: PinPageProps) {
  const [entry, setEntry] = useState('');

  const type = (text: string) => {
    if (entry.length === PIN_LENGTH) return;
    const digits = text.replace(/\D/g, '').slice(0, PIN_LENGTH);
    setEntry(digits);
    if (digits.length === PIN_LENGTH) void onComplete(digits).finally(() => setEntry(''));
  };

  return (
    <View style={flex1}>
      <HeaderBar title={title} />
      <View style={styles.page}>
        <Text.Primary size={22} role="heading">
          {heading}
        </Text.Primary>
        <Divider type="diamondShort" style={styles.divider} />
        <Text.Secondary>{hint}</Text.Secondary>
        <View style={styles.boxes}>
          {Array.from({ length: PIN_LENGTH }, (_, place) => (
            <PasswordItem
              key={place}
              value={entry[place]}
              isWaitingForUserInput={place === entry.length}
            />
          ))}
          {/* It covers the boxes, so that a tap on them brings the keyboard back. */}
          <TextInput
            aria-label={heading}
            autoFocus
            secureTextEntry
            caretHidden
            contextMenuHidden
            autoComplete="off"
            keyboardType="number-pad"
            selectionColor="transparent"
            value={entry}
            onChangeText={type}
            style={styles.input}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: ws(14), paddingTop: ws(64) },
  divider: { width: ws(152.67) },
  boxes: { flexDirection: 'row', gap: ws(14), marginTop: ws(22), overflow: 'hidden' },
  input: {
    position: 'absolute',
    inset: 0,
    // The text lies outside the boxes: a tap on them always puts the cursor behind it.
    left: ws(-100),
    // iOS passes no touches to a view that is fully transparent.
    opacity: 0.02,
    color: clearText,
  },
});
