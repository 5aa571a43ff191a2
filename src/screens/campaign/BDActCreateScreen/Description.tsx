import { StyleSheet } from 'react-native';

import { CountedInput } from '@/components/form/CountedInput';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { hasTypedWhitespace } from '@/core/format/text';
import { ws } from '@/core/scale';
import { showToast } from '@/core/toast';
import { MAX_LENGTH } from '@/data/contest/publishEntry';

export function Description({
  value,
  onChange,
}: {
  value: string;
  onChange: (text: string) => void;
}) {
  const edit = (text: string) => {
    if (hasTypedWhitespace(text)) showToast('标题不能包含空格等非法字符');
    else onChange(text);
  };
  return (
    <>
      <Text.Secondary>词条描述:</Text.Secondary>
      <CountedInput
        multiline
        blurOnSubmit
        returnKeyType="done"
        placeholder="请简单介绍你创作的词条效果"
        value={value}
        limit={MAX_LENGTH}
        onChangeText={edit}
        boxStyle={styles.box}
      />
    </>
  );
}

const styles = StyleSheet.create({
  box: {
    height: ws(130),
    padding: ws(10),
    borderWidth: ws(0.5),
    borderColor: styleConfig.border.$thinColor,
    backgroundColor: styleConfig.background.$dark,
  },
});
