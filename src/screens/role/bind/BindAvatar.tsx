import { useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard, Pressable, ScrollView, StyleSheet, TextInput, View } from 'react-native';

import { DButton } from '@/components/DButton';
import { DFastImage } from '@/components/DFastImage';
import { Divider } from '@/components/Divider';
import { HeaderBar } from '@/components/HeaderBar';
import { ArrowDownRectIcon } from '@/components/icons/arrows';
import { InfoIcon } from '@/components/icons/marks';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { FONT_FAMILY, ws } from '@/core/scale';
import { BIND_BANNER_URL } from '@/core/settings';

import { BindTips } from './BindTips';
import { HelpDialog } from './HelpDialog';
import { useBindRequest, type HelpContent } from './useBindRequest';

/** What the server list sends back. */
interface Params {
  serverName?: string;
  hostNum?: number | string;
}

const { $default, $inactive } = styleConfig.text.color;

/** Binds the roles of a game account by naming one of them. */
export function BindAvatar() {
  const navigation = useNavigation<{ navigate: (screen: string) => void }>();
  const { serverName, hostNum } = (useRoute().params ?? {}) as Params;
  const [roleId, setRoleId] = useState('');
  const [help, setHelp] = useState<HelpContent>();
  const { send, isSending, isSent } = useBindRequest(setHelp);

  return (
    <View style={styles.screen}>
      <HeaderBar
        title="绑定角色"
        right={
          <Pressable
            aria-label="帮助"
            accessibilityRole="button"
            hitSlop={12}
            onPress={() => setHelp({ title: '', content: '' })}
            style={({ pressed }) => pressed && styles.pressed}
          >
            <InfoIcon size={ws(20)} color={styleConfig.icon.$defaultColor} />
          </Pressable>
        }
      />
      <ScrollView keyboardShouldPersistTaps="handled" showsVerticalScrollIndicator={false}>
        <DFastImage source={{ uri: BIND_BANNER_URL }} resizeMode="cover" style={styles.banner} />
        <View style={styles.form}>
          <Text>请选择服务器和输入服务器角色ID</Text>
          <Pressable
            accessibilityRole="button"
            onPress={() => navigation.navigate('selectServer')}
            style={({ pressed }) => [styles.field, pressed && styles.pressed]}
          >
            <Text numberOfLines={1} style={[styles.server, !serverName && styles.placeholder]}>
              {serverName || '请选择服务器'}
            </Text>
            <ArrowDownRectIcon size={ws(18)} color={$inactive} />
          </Pressable>
          <TextInput
            allowFontScaling={false}
            aria-label="角色ID"
            enablesReturnKeyAutomatically
            keyboardType="numeric"
            placeholder="请输入角色ID"
            placeholderTextColor={$inactive}
            returnKeyLabel="确认"
            returnKeyType="done"
            value={roleId}
            onChangeText={setRoleId}
            onSubmitEditing={Keyboard.dismiss}
            style={[styles.field, styles.input]}
          />
          <DButton
            bgSize="l"
            type={isSending ? 'operated' : 'confirm'}
            disabled={isSending}
            mt={ws(4)}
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
  pressed: { opacity: 0.6 },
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
  input: {
    paddingVertical: 0,
    color: $default,
    fontFamily: FONT_FAMILY,
    fontSize: ws(14),
    // The browser's own focus ring.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
