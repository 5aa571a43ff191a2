import { StyleSheet, View } from 'react-native';

import { CountedInput } from '@/components/form/CountedInput';
import { HeaderBar } from '@/components/header/HeaderBar';
import { getStrCharacterLength } from '@/core/format/text';
import { ws } from '@/core/scale';
import { showToast } from '@/core/toast';
import { checkPublishContent } from '@/data/config/checkPublishContent';
import { useKeptText } from '@/hooks/useKeptText';
import { useAppSelector } from '@/store/hooks';
import { getUserInfo } from '@/store/slices/user';

import { HeaderRight } from './HeaderRight';
import { profileStyles } from './styles';

const LIMIT = 80;

export function PersonSignatureEditScreen() {
  const stored = useAppSelector(getUserInfo)?.signature ?? '';
  const [signature, setSignature] = useKeptText('signature', stored);

  const validate = () => {
    const isTooLong = getStrCharacterLength(signature) > LIMIT;
    if (isTooLong) showToast(`最长支持${LIMIT}个字符`);
    return !isTooLong && checkPublishContent();
  };

  return (
    <View style={profileStyles.page}>
      <HeaderBar
        title="编辑个性签名"
        right={
          <HeaderRight
            property="signature"
            propertyValue={signature}
            disable={!signature || signature === stored}
            onValidate={validate}
          />
        }
      />
      <CountedInput
        multiline
        placeholder="点击输入你的个性签名"
        value={signature}
        onChangeText={setSignature}
        limit={LIMIT}
        lengthOf={getStrCharacterLength}
        boxStyle={[profileStyles.block, styles.field]}
        style={styles.text}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { height: ws(150), paddingHorizontal: ws(20), paddingVertical: ws(14) },
  text: { lineHeight: ws(20) },
});
