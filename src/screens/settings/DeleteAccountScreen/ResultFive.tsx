import { ScrollView, StyleSheet, View } from 'react-native';

import { DButton } from '@/components/DButton/DButton';
import { PatternBox } from '@/components/decor/PatternBox';
import { CheckIcon } from '@/components/icons/marks';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';
import { DeleteAccountAction, type AccountDelResult } from '@/data/account/deletion';

interface ResultFiveProps {
  delRes: Partial<AccountDelResult>;
  onConfirm: () => void;
}

const RED = styleConfig.tagColor.$red;

export function ResultFive({ delRes: { action, deltime }, onConfirm }: ResultFiveProps) {
  const isCoolingOff = action === DeleteAccountAction.AFTER_15_DAYS;
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.head}>
        <CheckIcon size={ws(40)} color={styleConfig.color.$success} />
        <Text textSize="xl" role="heading">
          您已成功提交注销申请
        </Text>
        <Text.Label>感谢您对本平台的支持</Text.Label>
      </View>
      {(isCoolingOff || action === DeleteAccountAction.AT_ONCE) && (
        <PatternBox patternSize={ws(24)} boxStyle={styles.box}>
          <Text style={styles.detail}>
            您的账号已于 <Text color={RED}>{deltime}</Text>{' '}
            {isCoolingOff ? (
              <>
                成功提交注销申请，进入 <Text color={RED}>15</Text>{' '}
                天犹豫期，在此期间可通过联系客服申请或登录平台并按提示操作取消注销。如您在犹豫期内未申请取消注销，也未出现任何不得注销的事由，在犹豫期届满后，该账号将被注销。
              </>
            ) : (
              '成功注销。'
            )}
          </Text>
        </PatternBox>
      )}
      <DButton bgSize="l" onPress={onConfirm}>
        完成
      </DButton>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { gap: ws(28), padding: styleConfig.$appPaddingX },
  head: { alignItems: 'center', gap: ws(10), marginTop: ws(32) },
  box: { padding: ws(18) },
  detail: { lineHeight: ws(22) },
});
