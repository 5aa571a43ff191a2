import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DButton } from '@/components/DButton/DButton';
import { ConfirmActionSheet } from '@/components/overlay/ConfirmActionSheet';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

import { useLogOut } from '../useLogOut';

/** Logs out after a confirmation, and goes home. */
export function LogoutButton() {
  const logOut = useLogOut();
  const [isAsking, setIsAsking] = useState(false);

  const confirm = () => {
    logOut();
    setIsAsking(false);
  };

  return (
    <View style={styles.place}>
      <DButton bgSize="l" _text={{ style: styles.label }} onPress={() => setIsAsking(true)}>
        退出登录
      </DButton>
      <ConfirmActionSheet
        isOpen={isAsking}
        title="您确定要退出登录吗？"
        onClose={() => setIsAsking(false)}
        onOk={confirm}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { marginTop: ws(25), paddingHorizontal: styleConfig.$appPaddingX },
  label: { color: styleConfig.text.color.$lighter },
});
