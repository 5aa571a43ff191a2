import { StyleSheet, View } from 'react-native';

import { DButton } from '@/components/DButton/DButton';
import { ShowAchievementIcon } from '@/components/icons/placeholders';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';
import { accountBridge } from '@/platform/accountBridge';

interface NotLoginProps {
  desc?: string;
}

/** What a guest sees on a page that needs a login. */
export function NotLogin({ desc }: NotLoginProps) {
  return (
    <View style={styles.page}>
      <ShowAchievementIcon size={ws(72)} color={styleConfig.text.color.$label} mb={ws(8)} />
      <Text style={styles.text}>{desc || '登录后可查看角色资料'}</Text>
      <DButton wrapperStyle={styles.button} onPress={() => accountBridge.login()}>
        立即登录
      </DButton>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: styleConfig.background.$defaultColor,
  },
  text: { marginBottom: ws(10), color: styleConfig.text.color.$label },
  button: { width: ws(158) },
});
