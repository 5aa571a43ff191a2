import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { DButton } from '@/components/DButton/DButton';
import { DCheckbox } from '@/components/form/DCheckbox';
import { Text } from '@/components/Text';
import { flex1 } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';
import { useBarInset } from '@/hooks/useBarInset';
import { useRootNavigation } from '@/hooks/useRootNavigation';

import { AGREEMENT_TITLE, DELETION_CONDITIONS, DELETION_NOTICE } from './legalTexts';
import { Paragraphs, StepPage } from './StepPage';

interface StepProps {
  onConfirm: () => void;
}

interface ConsentProps extends StepProps {
  heading: string;
  texts: string[];
  boxSize: number;
  label: ReactNode;
}

/** A text to read, with a box that must be ticked before the button leads on. */
function Consent({ heading, texts, boxSize, label, onConfirm }: ConsentProps) {
  const inset = useBarInset();
  const [checked, setChecked] = useState(false);
  return (
    <>
      <StepPage heading={heading}>
        <Paragraphs texts={texts} />
        <DCheckbox isChecked={checked} onChange={setChecked} boxSize={boxSize} style={styles.box}>
          <Text.Main style={[flex1, styles.label]}>{label}</Text.Main>
        </DCheckbox>
      </StepPage>
      <View style={[styles.bar, { paddingBottom: ws(14) + inset }]}>
        <DButton
          bgSize="l"
          type={checked ? 'confirm' : 'operated'}
          disabled={!checked}
          onPress={onConfirm}
        >
          请完整阅读完并确认本页内容
        </DButton>
      </View>
    </>
  );
}

export function ConfirmContentFirst({ onConfirm }: StepProps) {
  return (
    <Consent
      heading="VorhalZantheTarnel帐号注销条件"
      texts={DELETION_CONDITIONS}
      boxSize={ws(15)}
      label="我已满足上述所有条件"
      onConfirm={onConfirm}
    />
  );
}

export function ConfirmContentSecond({ onConfirm }: StepProps) {
  const navigation = useRootNavigation();
  return (
    <Consent
      heading={AGREEMENT_TITLE}
      texts={DELETION_NOTICE}
      boxSize={ws(14)}
      label={
        <>
          我已仔细阅读、充分理解并同意
          <Text
            role="link"
            color={styleConfig.tagColor.$red}
            suppressHighlighting
            onPress={() => navigation.navigate('deleteAccountDescScreen')}
          >
            {`《${AGREEMENT_TITLE}》`}
          </Text>
          全部条款
        </>
      }
      onConfirm={onConfirm}
    />
  );
}

const styles = StyleSheet.create({
  box: { gap: ws(8) },
  label: { lineHeight: ws(22) },
  bar: { paddingTop: ws(10), paddingHorizontal: styleConfig.$appPaddingX },
});
