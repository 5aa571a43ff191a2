import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { log } from '@/core/log';
import { ws } from '@/core/scale';
import { isTest } from '@/core/settings';
import { useFooterBarHeight } from '@/hooks/useFooterBarHeight';
import { DrawerContentSection } from '@/navigation/drawer/DrawerContentSection';
import { EnvironmentSwitch } from '@/navigation/drawer/EnvironmentSwitch';
import { useDrawerMenu } from '@/navigation/drawer/useDrawerMenu';
import { UserProfileDrawerItem } from '@/navigation/drawer/UserProfileDrawerItem';
import { accountBridge } from '@/platform/accountBridge';
import { hotUpdate } from '@/platform/hotUpdate';

function useAppVersion(): string {
  const [version, setVersion] = useState('');
  useEffect(() => {
    accountBridge.getTavkitProps().then(
      (props) => {
        log.info('tavkit props', props);
        setVersion(props.app_ver ?? '');
      },
      (error: unknown) => log.error('tavkit props', error),
    );
  }, []);
  return version;
}

/** The drawer's panel. It mounts with the main screen, because it also checks for updates. */
export function DrawerContent() {
  const footerBarHeight = useFooterBarHeight();
  const menu = useDrawerMenu();
  const appVersion = useAppVersion();
  return (
    <View style={[styles.panel, { paddingBottom: footerBarHeight }]} testID="drawer">
      <UserProfileDrawerItem style={styles.profile} />
      <ScrollView contentContainerStyle={styles.list} showsVerticalScrollIndicator={false}>
        {menu.map((group) => (
          <DrawerContentSection key={group[0].label} config={group} />
        ))}
        <View style={styles.notes}>
          <Note>本应用中的内容，与关联的游戏服务</Note>
          <Note>适合18周岁以上的玩家进入</Note>
          {isTest && (
            <>
              <Note>当前版本：{appVersion || ' -'}</Note>
              <Note>当前热更版本：{hotUpdate.currentVersion || ' -'}</Note>
            </>
          )}
        </View>
      </ScrollView>
      {isTest && <EnvironmentSwitch />}
    </View>
  );
}

function Note({ children }: { children: React.ReactNode }) {
  return (
    <Text textSize="xs" style={styles.note}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1, backgroundColor: styleConfig.background.$defaultColor },
  profile: { height: ws(216) },
  list: { paddingBottom: ws(16) },
  notes: { marginTop: ws(16) },
  note: { lineHeight: ws(18), textAlign: 'center', color: styleConfig.text.color.$secondary },
});
