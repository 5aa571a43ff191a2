import { StyleSheet } from 'react-native';

import { CountedInput } from '@/components/form/CountedInput';
import { styleConfig } from '@/components/theme/styleConfig';
import { getStrCharacterLength, hasTypedWhitespace } from '@/core/format/text';
import { ws } from '@/core/scale';
import { showToastOnce } from '@/core/toast';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getCreatedBdInfo, setCreatedBdInfo } from '@/store/slices/bd';

/** A Chinese character counts twice. */
export const MAX_LENGTH = 14;

export function Title() {
  const dispatch = useAppDispatch();
  const { title } = useAppSelector(getCreatedBdInfo);

  const change = (text: string) => {
    if (hasTypedWhitespace(text)) showToastOnce('标题不能包含空格等非法字符');
    else dispatch(setCreatedBdInfo({ title: text }));
  };

  return (
    <CountedInput
      placeholder="请输入标题(必填)"
      returnKeyType="done"
      value={title}
      onChangeText={change}
      limit={MAX_LENGTH}
      lengthOf={getStrCharacterLength}
      style={styles.field}
      boxStyle={styles.row}
    />
  );
}

const styles = StyleSheet.create({
  row: {
    height: ws(46),
    marginTop: ws(6),
    borderBottomWidth: ws(0.33),
    borderBottomColor: styleConfig.border.$thinColor,
  },
  field: { fontSize: ws(15) },
});
