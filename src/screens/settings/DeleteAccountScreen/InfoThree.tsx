import { useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';

import { DButton } from '@/components/DButton/DButton';
import { Text } from '@/components/Text';
import { flex1 } from '@/components/theme/atoms';
import { isAccepted } from '@/core/isAccepted';
import { ws } from '@/core/scale';
import { showToast } from '@/core/toast';
import { verifyAuthentication } from '@/data/account/deletion';
import { useOneAtATime } from '@/hooks/useOneAtATime';

import { FormField } from '../FormField';
import { findIdentityMistake } from './identity';
import { Paragraphs, StepPage } from './StepPage';

const EXPLANATION = [
  '为确保您的帐号安全，请填写您本人的身份信息，用于确认申请注销人的身份。您的姓名及身份证号应与您的VorhalZantheTarnel帐号实名登记信息一致。',
];

/** The identity check. Name and number live in this component only and end with it. */
export function InfoThree({ onConfirm }: { onConfirm: () => void }) {
  const [name, setName] = useState('');
  const [shenfenzheng, setShenfenzheng] = useState('');
  const { run, isBusy } = useOneAtATime();

  const submit = async () => {
    const mistake = findIdentityMistake(name, shenfenzheng);
    if (mistake) return showToast(mistake);
    const isConfirmed = await isAccepted(verifyAuthentication({ name, shenfenzheng }));
    showToast(isConfirmed ? '身份证信息验证成功' : '身份证信息验证失败');
    if (isConfirmed) onConfirm();
  };

  return (
    <KeyboardAvoidingView behavior="padding" style={flex1}>
      <StepPage heading="验证本帐号实名登记信息">
        <Paragraphs texts={EXPLANATION} />
        <View style={styles.field}>
          <Text.Main>真实姓名</Text.Main>
          <FormField
            aria-label="真实姓名"
            placeholder="请输入您的真实姓名"
            autoComplete="off"
            value={name}
            onChangeText={setName}
          />
        </View>
        <View style={styles.field}>
          <Text.Main>身份证号码</Text.Main>
          <FormField
            aria-label="身份证号码"
            placeholder="请输入您的身份证号码"
            autoComplete="off"
            value={shenfenzheng}
            onChangeText={setShenfenzheng}
          />
        </View>
        <DButton
          bgSize="l"
          isLoading={isBusy}
          onPress={() => void run(submit)}
          wrapperStyle={styles.submit}
        >
          提交注销申请
        </DButton>
      </StepPage>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  field: { gap: ws(8) },
  submit: { marginTop: ws(14) },
});
