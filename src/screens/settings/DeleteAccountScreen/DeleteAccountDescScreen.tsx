import { StyleSheet, View } from 'react-native';

import { HeaderBar } from '@/components/header/HeaderBar';
import { Text } from '@/components/Text';
import { flex1 } from '@/components/theme/atoms';
import { ws } from '@/core/scale';

import { AGREEMENT_TITLE, DELETION_AGREEMENT } from './legalTexts';
import { Paragraphs, StepPage } from './StepPage';

export function DeleteAccountDescScreen() {
  return (
    <View style={flex1}>
      <HeaderBar title="帐号注销协议" />
      <StepPage heading={AGREEMENT_TITLE}>
        {DELETION_AGREEMENT.map(({ heading, paragraphs }, place) => (
          <View key={place} style={styles.article}>
            {!!heading && (
              <Text.Main textSize="l" role="heading">
                {heading}
              </Text.Main>
            )}
            <Paragraphs texts={paragraphs} />
          </View>
        ))}
      </StepPage>
    </View>
  );
}

const styles = StyleSheet.create({ article: { gap: ws(8) } });
