import { Linking, StyleSheet, View } from 'react-native';

import { HeaderBar } from '@/components/header/HeaderBar';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { log } from '@/core/log';
import { ws } from '@/core/scale';
import { ICP_NUMBER, ICP_REGISTRY_URL } from '@/core/settings';
import { useIsOpenDelAccount } from '@/data/account/useIsOpenDelAccount';
import { useGuest } from '@/hooks/useGuest';
import { useRootNavigation } from '@/hooks/useRootNavigation';
import { accountBridge } from '@/platform/accountBridge';

import { LogoutButton } from './LogoutButton';
import { SettingItem } from './SettingItem';
import { SettingTitle } from './SettingTitle';

const openRegistry = () =>
  Linking.openURL(ICP_REGISTRY_URL).catch((error: unknown) => log.error('filing registry', error));

export function SettingScreen() {
  const navigation = useRootNavigation();
  const { isGuest } = useGuest();
  const canDelete = useIsOpenDelAccount();

  return (
    <View style={styles.screen}>
      <HeaderBar title={<SettingTitle />} />
      {!isGuest && (
        <>
          <SettingItem label="账号中心" onPress={() => accountBridge.openUserCenter()} />
          <SettingItem
            label="隐私设置"
            onPress={() => navigation.navigate('privateSettingScreen')}
          />
          {canDelete && (
            <SettingItem
              label="账号注销"
              onPress={() => navigation.navigate('deleteAccountScreen')}
            />
          )}
          <LogoutButton />
        </>
      )}
      <Touchable role="link" hitSlop={ws(14)} onPress={openRegistry} style={styles.filing}>
        <Text.LabelDark size={12}>{`ICP备案号：${ICP_NUMBER} >`}</Text.LabelDark>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: styleConfig.background.$dark },
  filing: { position: 'absolute', bottom: ws(40), alignSelf: 'center' },
});
