import { StyleSheet, View } from 'react-native';

import { DButton } from '@/components/DButton/DButton';
import { ws } from '@/core/scale';
import { DeleteAccountAction } from '@/data/account/deletion';
import { useOneAtATime } from '@/hooks/useOneAtATime';

import { COOLING_OFF_EXPLANATION } from './legalTexts';
import { Paragraphs, StepPage } from './StepPage';

/** The choice of a cooling-off period. Either button deletes the account. */
export function ConfirmFour({
  onConfirm,
}: {
  onConfirm: (action: DeleteAccountAction) => Promise<void>;
}) {
  const { run, isBusy } = useOneAtATime();
  const choose = (action: DeleteAccountAction) => run(() => onConfirm(action));
  return (
    <StepPage heading="确认犹豫期">
      <Paragraphs texts={COOLING_OFF_EXPLANATION} />
      <View style={styles.buttons}>
        <DButton
          bgSize="l"
          type="cancel"
          isLoading={isBusy}
          onPress={() => void choose(DeleteAccountAction.AT_ONCE)}
        >
          我不需要犹豫期
        </DButton>
        <DButton
          bgSize="l"
          isLoading={isBusy}
          onPress={() => void choose(DeleteAccountAction.AFTER_15_DAYS)}
        >
          我同意接受犹豫期
        </DButton>
      </View>
    </StepPage>
  );
}

const styles = StyleSheet.create({ buttons: { gap: ws(16), marginTop: ws(14) } });
