import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { DModal } from '@/components/overlay/DModal';
import { Text } from '@/components/Text';
import { log } from '@/core/log';
import { ws } from '@/core/scale';
import { updateShowPlayNotify } from '@/data/welfare/commands';
import { useRootNavigation } from '@/hooks/useRootNavigation';

import { TitledPanel } from './TitledPanel';

export const PLAY_RULES = { title: '奖励规则说明', ruleKey: 'play_rule_config' };

/** The developers' note on the changed reward rules. `showNotify` is true once it has been dismissed. */
export function PlayUpdateModal({ showNotify }: { showNotify: boolean }) {
  const navigation = useRootNavigation();
  const [isOpen, setIsOpen] = useState(!showNotify);

  const close = () => {
    if (!isOpen) return;
    setIsOpen(false);
    updateShowPlayNotify().catch((error) => log.info('updateShowPlayNotify', error));
  };
  const showRules = () => {
    close();
    navigation.navigate('ruleScreen', PLAY_RULES);
  };

  return (
    <DModal
      isOpen={isOpen}
      onClose={close}
      contentInnerStyle={styles.content}
      contentChildren={
        <TitledPanel
          title="开发者的话"
          buttons={[
            { type: 'cancel', children: '关闭', onPress: close },
            { children: '查看详情', onPress: showRules },
          ]}
        >
          <Text.Black style={styles.paragraph}>
            我们收到冒险者们的反馈，因繁忙会错过部分奖励。
          </Text.Black>
          <Text.Black style={styles.paragraph}>
            为减轻冒险者们的日常压力，可以更自由的安排游戏时间，我们对部分任务的奖励规则进行了调整。
          </Text.Black>
        </TitledPanel>
      }
    />
  );
}

const styles = StyleSheet.create({
  content: { width: ws(361), paddingVertical: ws(22) },
  paragraph: { fontSize: ws(13), lineHeight: ws(22) },
});
