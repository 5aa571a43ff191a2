import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';

import { DButton } from '@/components/DButton/DButton';
import { Divider } from '@/components/decor/Divider';
import { DFastImage } from '@/components/DFastImage';
import { HeaderBar } from '@/components/header/HeaderBar';
import { ArrowDownRectIcon } from '@/components/icons/arrows';
import { InfoIcon } from '@/components/icons/marks';
import { Text } from '@/components/Text';
import { TextInput } from '@/components/TextInput';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';
import { BIND_BANNER_URL } from '@/core/settings';
import { useRootNavigation } from '@/hooks/useRootNavigation';
import { useRouteParams } from '@/hooks/useRouteParams';

import { BindTips } from './BindTips';
import { HelpDialog } from './HelpDialog';
import { useBindRequest, type HelpContent } from './useBindRequest';

/** What the server list sends back. */
const { $inactive } = styleConfig.text.color;

/** Binds the roles of a game account by naming one of them. */
export function BindAvatarScreen() {
  const navigation = useRootNavigation();
  const { serverName, hostNum } = useRouteParams<'bindAvatarScreen'>();
  const [roleId, setRoleId] = useState('');
  const [help, setHelp] = useState<HelpContent>();
  const { send, isSending, isSent } = useBindRequest(setHelp);

  return (
    <View style={styles.screen}>
      <HeaderBar
        title="绑定角色"
        right={
          <Touchable
            aria-label="帮助"
            hitSlop={12}
            onPress={() => setHelp({ title: '', content: '' })}
          >
            <InfoIcon size={ws(20)} color={styleConfig.icon.$defaultColor} />
          </Touchable>
        }
      />
      <ScrollView keyboardShouldPersistTaps="handled" showsVerticalScrollIndicator={false}>
        <DFastImage source={{ uri: BIND_BANNER_URL }} resizeMode="cover" style={styles.banner} />
        <View style={styles.form}>
          <Text>请选择服务器和输入服务器角色ID</Text>
          <Touchable onPress={() => navigation.navigate('selectServer')} style={styles.field}>
            <Text numberOfLines={1} style={[styles.server, !serverName && styles.placeholder]}>
              {serverName || '请选择服务器'}
            </Text>
            <ArrowDownRectIcon size={ws(18)} color={$inactive} />
          </Touchable>
          <TextInput
            aria-label="角色ID"
            enablesReturnKeyAutomatically
            keyboardType="numeric"
            placeholder="请输入角色ID"
            returnKeyLabel="确认"
            returnKeyType="done"
            value={roleId}
            onChangeText={setRoleId}
            onSubmitEditing={Keyboard.dismiss}
            style={styles.field}
          />
          <DButton
            bgSize="l"
            type={isSending ? 'operated' : 'confirm'}
            disabled={isSending}
            wrapperStyle={styles.send}
            onPress={() => send({ hostNum, roleId })}
          >
            {isSent ? '邮件已发送，请前往游戏查看' : '发送邮件到游戏内确认'}
          </DButton>
        </View>
        <Divider type="solid" height={ws(8)} />
        <BindTips />
      </ScrollView>
      <HelpDialog help={help} onClose={() => setHelp(undefined)} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: styleConfig.background.$defaultColor },
  banner: { width: '100%', height: ws(146) },
  form: { gap: ws(12), padding: styleConfig.$appPaddingX },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    height: ws(42),
    paddingHorizontal: ws(12),
    borderWidth: ws(0.67),
    borderColor: styleConfig.border.$thinColor,
    backgroundColor: '#1d1a16',
  },
  server: { flex: 1 },
  placeholder: { color: $inactive },
  send: { marginTop: ws(4) },
});
