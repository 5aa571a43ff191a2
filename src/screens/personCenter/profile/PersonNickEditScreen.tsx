import { StyleSheet, View } from 'react-native';

import { CountedInput } from '@/components/form/CountedInput';
import { HeaderBar } from '@/components/header/HeaderBar';
import { Text } from '@/components/Text';
import { getStrCharacterLength } from '@/core/format/text';
import { ws } from '@/core/scale';
import { showToast } from '@/core/toast';
import { checkPublishContent } from '@/data/config/checkPublishContent';
import { useKeptText } from '@/hooks/useKeptText';
import { useAppSelector } from '@/store/hooks';
import { getUserInfo } from '@/store/slices/user';

import { HeaderRight } from './HeaderRight';
import { profileStyles } from './styles';

const LIMIT = 16;
const LIMIT_TEXT = `最长支持${LIMIT}个字符`;

function findFault(nickname: string) {
  if (/\s/.test(nickname)) return '昵称不能包含空格等非法字符';
  return getStrCharacterLength(nickname) > LIMIT ? LIMIT_TEXT : undefined;
}

export function PersonNickEditScreen() {
  const stored = useAppSelector(getUserInfo)?.nickname ?? '';
  const [nickname, setNickname] = useKeptText('nickname', stored);

  const validate = () => {
    const fault = findFault(nickname);
    if (fault) showToast(fault);
    return !fault && checkPublishContent();
  };

  return (
    <View style={profileStyles.page}>
      <HeaderBar
        title="编辑昵称"
        right={
          <HeaderRight
            property="nickname"
            propertyValue={nickname}
            disable={!nickname || nickname === stored}
            onValidate={validate}
          />
        }
      />
      <CountedInput
        accessibilityLabel="昵称"
        value={nickname}
        onChangeText={setNickname}
        limit={LIMIT}
        lengthOf={getStrCharacterLength}
        spellCheck={false}
        returnKeyType="done"
        enablesReturnKeyAutomatically
        boxStyle={[profileStyles.block, styles.field]}
      />
      <Text.LabelDark size={12} style={styles.note}>
        {LIMIT_TEXT}
      </Text.LabelDark>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { height: ws(52), paddingHorizontal: ws(20) },
  note: { marginTop: ws(10), marginHorizontal: ws(20) },
});
