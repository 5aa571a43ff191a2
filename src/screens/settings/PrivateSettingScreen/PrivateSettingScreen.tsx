import { ScrollView, StyleSheet, View } from 'react-native';

import { HeaderBar } from '@/components/header/HeaderBar';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

import { DailyRankSharing } from './DailyRankSharing';
import { BlockLabel, SwitchBlock } from './SwitchBlock';
import { useLocalSwitches, type LocalSwitchName } from './useLocalSwitches';

export function PrivateSettingScreen() {
  const { switches, toggle } = useLocalSwitches();
  const row = (name: LocalSwitchName, label: string) => ({
    label,
    value: !!switches[name],
    onChange: (value: boolean) => toggle(name, value),
  });

  return (
    <View style={styles.screen}>
      <HeaderBar title="隐私设置" />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <BlockLabel text="可见内容范围设置" />
        <SwitchBlock switches={[row('hideUnlikeUserContent', '屏蔽未关注用户发布内容')]} />
        <BlockLabel text="本人发布内容的隐私设置" />
        <SwitchBlock
          switches={[
            row('onlyMe', '仅自己可见'),
            row('onlyLikeUser', '我关注的人可见'),
            row('onlyLikeMe', '关注我的人可见'),
          ]}
        />
        <SwitchBlock
          switches={[
            row('canNotForward', '我发布的内容不可被转发'),
            row('canNotReply', '我发布的内容不可被评论'),
          ]}
        />
        <DailyRankSharing />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: styleConfig.background.$dark },
  content: { paddingTop: ws(6), paddingBottom: ws(34) },
});
