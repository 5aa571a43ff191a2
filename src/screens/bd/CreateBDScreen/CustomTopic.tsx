import { useEffect } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { CountedInput } from '@/components/form/CountedInput';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';
import { showToast } from '@/core/toast';
import { checkPublishContent } from '@/data/config/checkPublishContent';
import { doEnvSDK } from '@/data/social/commands';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { useKeptText } from '@/hooks/useKeptText';
import { useAppDispatch } from '@/store/hooks';
import { addBdTopic, getBdDraftId, setCustomTopicActive } from '@/store/slices/bd';
import { store } from '@/store/store';

const MAX_LENGTH = 4;

/** A field above the keyboard for a topic of the player's own. It goes with the keyboard. */
export function CustomTopic() {
  const dispatch = useAppDispatch();
  const { run, isBusy } = useOneAtATime();
  const [text, setText] = useKeptText('topic');
  const close = () => dispatch(setCustomTopicActive(false));

  useEffect(() => {
    const hiding = Keyboard.addListener('keyboardDidHide', () =>
      dispatch(setCustomTopicActive(false)),
    );
    return () => hiding.remove();
  }, [dispatch]);

  const add = async () => {
    const name = text.trim();
    if (!name) return showToast('请输入标签名称');
    if (name.length > MAX_LENGTH) return showToast(`标签名称长度不能超过${MAX_LENGTH}个字`);
    if (!checkPublishContent()) return;
    const draftId = getBdDraftId(store.getState());
    if (!(await doEnvSDK({ text: name }))) return showToast('标签包含敏感词，请修改后重新发布');
    if (draftId === getBdDraftId(store.getState())) dispatch(addBdTopic({ name }));
    close();
  };
  const confirm = () => void run(add);

  return (
    <View style={styles.sheet}>
      <View style={styles.bar}>
        <Touchable hitSlop={12} onPress={close}>
          <Text.Secondary>取消</Text.Secondary>
        </Touchable>
        <Text textSize="l">自定义标签</Text>
        <Touchable hitSlop={12} disabled={!text} aria-busy={isBusy} onPress={confirm}>
          <Text color={text ? $light : $label}>确定</Text>
        </Touchable>
      </View>
      <CountedInput
        autoFocus
        placeholder="输入自定义标签, 最多4个字符"
        returnKeyType="done"
        submitBehavior="submit"
        onSubmitEditing={confirm}
        value={text}
        onChangeText={setText}
        limit={MAX_LENGTH}
        boxStyle={styles.field}
      />
    </View>
  );
}

const { $appPaddingX, background, border } = styleConfig;
const { $light, $label } = styleConfig.text.color;

const styles = StyleSheet.create({
  sheet: {
    height: ws(100),
    borderTopWidth: ws(0.67),
    borderTopColor: border.$color,
    backgroundColor: background.$dark,
  },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: ws(44),
    paddingHorizontal: $appPaddingX,
    borderBottomWidth: ws(0.33),
    borderBottomColor: border.$thinColor,
  },
  field: { flex: 1, paddingHorizontal: $appPaddingX },
});
