import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Divider } from '@/components/decor/Divider';
import { HeaderBar } from '@/components/header/HeaderBar';
import { ArrowRight2Icon } from '@/components/icons/arrows';
import { RoleAddIcon } from '@/components/icons/placeholders';
import { Empty } from '@/components/status/Empty';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';
import { useRoles } from '@/hooks/useRoles';
import { useRootNavigation } from '@/hooks/useRootNavigation';

import { DefaultRoleBar } from './DefaultRoleBar';
import { ServerRoles } from './ServerRoles';
import { UnbindDialogs, type UnbindDialog } from './UnbindDialogs';
import { useSetDefaultRole } from './useSetDefaultRole';

/** The user's roles by server: which one is the default, and the bind and unbind actions. */
export function MyAvatars() {
  const navigation = useRootNavigation();
  const { roles, rolesByServer } = useRoles();
  const setDefault = useSetDefaultRole();
  const [dialog, setDialog] = useState<UnbindDialog>();
  const hasRoles = roles.length > 0;

  return (
    <View style={styles.screen}>
      <HeaderBar title="我的角色" />
      <ScrollView showsVerticalScrollIndicator={false}>
        {hasRoles ? <DefaultRoleBar /> : <Empty Icon={RoleAddIcon} description="暂无角色信息" />}
        {[...rolesByServer].map(([serverName, group]) => (
          <ServerRoles
            key={serverName}
            serverName={serverName}
            roles={group}
            onSetDefault={(uid) => void setDefault(uid)}
          />
        ))}
        <Divider type="solid" height={ws(8)} />
        {hasRoles && <ActionRow label="解绑当前全部角色" onPress={() => setDialog('confirm')} />}
        <Divider type="solid" height={ws(8)} />
        {hasRoles ? (
          <ActionRow label="想要绑定其他角色?" onPress={() => setDialog('alreadyBound')} />
        ) : (
          <ActionRow
            label="你还没有绑定角色，点击绑定"
            onPress={() => navigation.navigate('bindAvatarScreen')}
          />
        )}
      </ScrollView>
      <UnbindDialogs open={dialog} setOpen={setDialog} />
    </View>
  );
}

function ActionRow({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <Touchable onPress={onPress} style={styles.action}>
      <Text>{label}</Text>
      <ArrowRight2Icon size={ws(20)} color={styleConfig.text.color.$inactive} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: styleConfig.background.$defaultColor },
  action: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: ws(50),
    paddingHorizontal: styleConfig.$appPaddingX,
  },
});
