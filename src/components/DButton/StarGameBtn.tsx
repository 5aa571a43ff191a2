import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { DButton } from '@/components/DButton/DButton';
import { openVorhal } from '@/core/openVorhal';
import { userActionReport } from '@/core/report';
import { ws } from '@/core/scale';

interface StarGameBtnProps {
  wrapperStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Identifies the button's location in analytics. */
  reportParams?: object;
}

export function StarGameBtn({ wrapperStyle, textStyle, reportParams = {} }: StarGameBtnProps) {
  const startGame = () => {
    openVorhal();
    void userActionReport({ op_type: 'btnStartGame', params: reportParams });
  };
  return (
    <DButton
      bordered
      onPress={startGame}
      wrapperStyle={[styles.box, wrapperStyle]}
      _text={{ style: [styles.label, textStyle] }}
    >
      启动游戏
    </DButton>
  );
}

const styles = StyleSheet.create({
  box: { width: ws(60), height: ws(22), alignSelf: 'center' },
  label: { color: '#E9B778', fontSize: ws(11), lineHeight: ws(18) },
});
