import { StyleSheet, View } from 'react-native';

import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';
import { BIND_STEP_URLS } from '@/core/settings';

const STEPS = [
  '1.启动游戏并登录需要进行绑定的角色，点击屏幕右上方菜单，进入 系统设置页面',
  '2.在系统设置页面底部找到“角色编号”；',
];

/** Who can bind a role this way, and where the game shows its number. */
export function BindTips() {
  return (
    <View style={styles.tips}>
      <Text.Primary accessibilityRole="header" style={styles.title}>
        绑定提示
      </Text.Primary>
      <Text.Secondary style={styles.text}>
        本绑定方式仅适用于渠道服玩家和使用Skarn登录游戏的玩家,官服
        用户请通过Corvane官服账号(手机号码或邮箱)进行绑定；
        绑定角色需完成Tiragost剧情，解锁游戏邮件功能；
      </Text.Secondary>
      {STEPS.map((step, place) => (
        <View key={step} style={styles.step}>
          <Text.Secondary style={styles.text}>{step}</Text.Secondary>
          <DFastImage
            source={{ uri: BIND_STEP_URLS[place] }}
            resizeMode="cover"
            style={styles.picture}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tips: { padding: styleConfig.$appPaddingX, gap: ws(12) },
  title: { fontSize: ws(16) },
  text: { lineHeight: ws(21) },
  step: { gap: ws(8) },
  picture: {
    width: '100%',
    aspectRatio: 16 / 9,
    borderWidth: ws(0.33),
    borderColor: styleConfig.border.$thinColor,
  },
});
