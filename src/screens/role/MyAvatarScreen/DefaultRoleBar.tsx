import { StyleSheet, View } from 'react-native';

import { InfoIcon } from '@/components/icons/marks';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';
import { useRootNavigation } from '@/hooks/useRootNavigation';

/** Leads to what a default role is. */
export function DefaultRoleBar() {
  const navigation = useRootNavigation();
  const showRules = () =>
    navigation.navigate('ruleScreen', {
      title: '默认角色说明',
      ruleKey: 'avatar_default_role_desc',
    });
  return (
    <View style={styles.bar}>
      <Text>什么是默认角色</Text>
      <Touchable accessibilityRole="link" hitSlop={ws(12)} onPress={showRules} style={styles.more}>
        <Text.Secondary size={13}>了解</Text.Secondary>
        <InfoIcon size={ws(16)} color={styleConfig.text.color.$secondary} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: ws(46),
    paddingHorizontal: styleConfig.$appPaddingX,
  },
  more: { flexDirection: 'row', alignItems: 'center', gap: ws(4) },
});
