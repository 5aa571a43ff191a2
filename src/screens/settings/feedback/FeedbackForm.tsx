import { useEffect, useState, type ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';

import { CountedInput } from '@/components/form/CountedInput';
import { PublishButton } from '@/components/form/PublishButton';
import { HeaderBar } from '@/components/header/HeaderBar';
import { Text } from '@/components/Text';
import { flex1 } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';
import { showToast } from '@/core/toast';
import type { Feedback } from '@/data/support/sendFeedback';
import { useCurrentRole } from '@/hooks/useCurrentRole';
import { useGuest } from '@/hooks/useGuest';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { useRootNavigation } from '@/hooks/useRootNavigation';
import { useKeptText } from '@/hooks/useKeptText';

import { fieldFrame } from '../FormField';

const MAX_LENGTH = 2000;
const MIN_LENGTH = 5;
const LEAVE_AFTER_MS = 1000;

interface FeedbackFormProps {
  title: string;
  section: string;
  placeholder: string;
  /** Gets a text of the right length, tells the player the outcome, and resolves to whether it arrived. */
  onSend: (feedback: Feedback) => Promise<boolean>;
  /** Further fields. */
  children?: ReactNode;
}

export const SectionTitle = ({ children }: { children: string }) => (
  <View style={styles.section}>
    <Text.Main role="heading">{children}</Text.Main>
  </View>
);

/** A text with "发布" in the header; the screen goes back a second after it was sent. */
export function FeedbackForm({ title, section, placeholder, onSend, children }: FeedbackFormProps) {
  const navigation = useRootNavigation();
  const { loginPressIntercept } = useGuest();
  const currentRole = useCurrentRole('score');
  const { run, isBusy } = useOneAtATime();
  const [text, setText] = useKeptText(title);
  const [isSent, setIsSent] = useState(false);

  useEffect(() => {
    if (!isSent) return;
    const timer = setTimeout(() => navigation.isFocused() && navigation.goBack(), LEAVE_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isSent, navigation]);

  const submit = async () => {
    if (text.length > MAX_LENGTH) return showToast('最长支持2000个字符');
    if (text.trim().length < MIN_LENGTH) return showToast('请您详细一点描述，至少5个字');
    if (!(await onSend({ uid: currentRole?.uid ?? -1, msg: text }))) return;
    setText('');
    setIsSent(true);
  };

  const publish = () => {
    // A fast reply empties the text before the second tap of a double tap.
    if (isSent && !text) return;
    loginPressIntercept(() => void run(submit));
  };

  return (
    <View style={flex1}>
      <HeaderBar
        title={title}
        right={
          <PublishButton isActive={text.length > MIN_LENGTH} isBusy={isBusy} onPress={publish} />
        }
      />
      <KeyboardAvoidingView behavior="padding" style={flex1}>
        <ScrollView contentContainerStyle={styles.body}>
          <SectionTitle>{section}</SectionTitle>
          <CountedInput
            multiline
            autoCapitalize="none"
            returnKeyType="done"
            placeholder={placeholder}
            limit={MAX_LENGTH}
            minimum={MIN_LENGTH}
            value={text}
            onChangeText={setText}
            boxStyle={[fieldFrame, styles.textArea]}
            style={styles.text}
          />
          {children}
        </ScrollView>
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { paddingVertical: ws(10), paddingHorizontal: styleConfig.$appPaddingX },
  section: { height: ws(36), justifyContent: 'center' },
  textArea: { height: ws(200), marginBottom: ws(10), paddingVertical: ws(10) },
  text: { lineHeight: ws(22) },
});
