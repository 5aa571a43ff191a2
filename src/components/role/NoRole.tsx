import { StyleSheet, View } from 'react-native';

import { RoleAddIcon } from '@/components/icons/placeholders';
import { NoRoleGuide } from '@/components/role/NoRoleGuide';
import { Tabs } from '@/components/TabView/Tabs';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

interface NoRoleProps {
  /** Shows how to get a role. */
  showTip?: boolean;
}

/** A page of collapsible tabs for a player without a role. */
export function NoRole({ showTip }: NoRoleProps) {
  return (
    <Tabs.ScrollView>
      <View style={styles.content}>
        <RoleAddIcon size={ws(80)} color={styleConfig.text.color.$label} />
        <Text.Label style={styles.text}>暂无角色信息</Text.Label>
        {showTip && <NoRoleGuide />}
      </View>
    </Tabs.ScrollView>
  );
}

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    paddingTop: ws(92),
    paddingBottom: ws(40),
    paddingHorizontal: styleConfig.$appPaddingX,
  },
  text: { marginTop: ws(8), marginBottom: ws(24) },
});
