import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { TextInput } from '@/components/TextInput';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { copyText } from '@/core/copyText';
import type { RuleSection } from '@/core/records/rules';
import { ws } from '@/core/scale';
import { submitInviteCode } from '@/data/welfare/invite';
import { useGuest } from '@/hooks/useGuest';
import { useOneAtATime } from '@/hooks/useOneAtATime';

import { Card } from '../shared/Card';
import { RuleButton } from '../shared/RuleButton';
import { SmallButton } from '../shared/SmallButton';

const PLACEHOLDER = '请输入对方的邀请码';

export function OwnCode({ code, rules }: { code?: string; rules: RuleSection[] }) {
  const { isGuest, loginPressIntercept } = useGuest();
  return (
    <Card title="我的邀请码" beside={<RuleButton title="邀请码说明" rules={rules} />}>
      <View style={styles.row}>
        <View style={styles.field}>
          {isGuest ? (
            <Text style={styles.placeholder}>登录后查看</Text>
          ) : (
            <Text.Main textSize="xl" style={styles.code}>
              {code || '-'}
            </Text.Main>
          )}
        </View>
        <SmallButton
          wrapperStyle={styles.button}
          onPress={() => loginPressIntercept(() => code && copyText(code))}
        >
          复制
        </SmallButton>
      </View>
    </Card>
  );
}

export function AcceptCode({ rules }: { rules: RuleSection[] }) {
  const { isGuest, loginPressIntercept } = useGuest();
  const { run, isBusy } = useOneAtATime();
  const [code, setCode] = useState('');
  const accept = () => loginPressIntercept(() => run(() => submitInviteCode(code)));

  return (
    <Card title="新用户接受邀请" beside={<RuleButton title="接受邀请说明" rules={rules} />}>
      <View style={styles.row}>
        {/* A real field would raise the keyboard over the login. */}
        {isGuest ? (
          <Touchable onPress={() => loginPressIntercept()} style={styles.field}>
            <Text style={styles.placeholder}>{PLACEHOLDER}</Text>
          </Touchable>
        ) : (
          <TextInput
            aria-label="对方的邀请码"
            placeholder={PLACEHOLDER}
            inputMode="numeric"
            returnKeyType="done"
            value={code}
            onChangeText={setCode}
            onSubmitEditing={accept}
            style={styles.field}
          />
        )}
        <SmallButton wrapperStyle={styles.button} isLoading={isBusy} onPress={accept}>
          确认
        </SmallButton>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: ws(10), paddingHorizontal: ws(2), paddingBottom: ws(4) },
  field: {
    flex: 1,
    height: ws(32),
    justifyContent: 'center',
    paddingHorizontal: ws(10),
    backgroundColor: styleConfig.background.$picture,
    borderWidth: ws(0.5),
    borderColor: styleConfig.border.$thinColor,
  },
  placeholder: { color: styleConfig.text.color.$inactive },
  code: { letterSpacing: ws(3) },
  button: { height: ws(32) },
});
