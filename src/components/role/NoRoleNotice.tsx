import { StyleSheet, View } from 'react-native';

import { RoleAddIcon } from '@/components/icons/placeholders';
import { NoRoleGuide } from '@/components/role/NoRoleGuide';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

interface NoRoleNoticeProps {
  /** Shows how to get a role. */
  showTip?: boolean;
}

/** In place of content that needs a role. */
export function NoRoleNotice({ showTip }: NoRoleNoticeProps) {
  return (
    <View style={styles.content}>
      <RoleAddIcon size={ws(80)} color={styleConfig.text.color.$label} />
      <Text.Label style={styles.text}>暂无角色信息</Text.Label>
      {showTip && <NoRoleGuide />}
    </View>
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
