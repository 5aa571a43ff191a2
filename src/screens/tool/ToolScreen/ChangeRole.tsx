import { StyleSheet, View } from 'react-native';

import { PatternBox } from '@/components/decor/PatternBox';
import { RoleDesc } from '@/components/role/RoleDesc';
import { RoleSwitch } from '@/components/role/RoleSwitch';
import { Text } from '@/components/Text';
import { flex1 } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import { userActionReport } from '@/core/report';
import { ws } from '@/core/scale';
import { useCurrentRole } from '@/hooks/useCurrentRole';
import { useGuest } from '@/hooks/useGuest';

import { SmallButton } from '../shared/SmallButton';

/** The role that the tab's rewards go to. */
export function ChangeRole() {
  return (
    <PatternBox patternSize={ws(14)} boxStyle={styles.box}>
      <Content />
    </PatternBox>
  );
}

function Content() {
  const { isGuest, loginPressIntercept } = useGuest();
  const currentRole = useCurrentRole('score');
  if (isGuest) {
    return (
      <>
        <Text.Secondary textSize="s">登录后可领取福利</Text.Secondary>
        <SmallButton onPress={() => loginPressIntercept()}>立即登录</SmallButton>
      </>
    );
  }
  if (!currentRole?.uid) return <Text.Secondary textSize="s">无角色</Text.Secondary>;
  return (
    <>
      <View style={flex1}>
        <RoleDesc role={currentRole} prefix={currentRole.name} />
      </View>
      <RoleSwitch
        form="score"
        size={ws(20)}
        color={styleConfig.icon.$defaultColor}
        onPress={() => userActionReport({ op_type: 'welfareSwitchBtn' })}
      />
    </>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: ws(44),
    marginTop: ws(12),
    marginHorizontal: styleConfig.$appPaddingX,
    paddingHorizontal: ws(14),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
});
