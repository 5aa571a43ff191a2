import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { DButtonGroup } from '@/components/DButton/DButtonGroup';
import { DCheckbox } from '@/components/form/DCheckbox';
import { ShareIcon } from '@/components/icons/social';
import { DModal } from '@/components/overlay/DModal';
import { RewardItem } from '@/components/RewardItem';
import { Text } from '@/components/Text';
import { flex1 } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { REWARD_STAUTS } from '@/core/enums/welfare';
import { BUS_EVENT_SHOW_WEEK_SHARE, EventBus } from '@/core/eventBus';
import { listOf } from '@/core/listOf';
import { openVorhal } from '@/core/openVorhal';
import type { ActRewardGroup } from '@/core/records/welfare';
import { ws } from '@/core/scale';
import { setMutedToday } from '@/data/welfare/noRemind';
import { useWeekShare } from '@/data/welfare/queries';
import { useRootNavigation } from '@/hooks/useRootNavigation';

interface AcceptRewardResultProps {
  rewards: ActRewardGroup[];
  title?: string;
  open: boolean;
  onClose: () => void;
}

/** Shows what a claim granted. */
export function AcceptRewardResult({ rewards, title, open, onClose }: AcceptRewardResultProps) {
  const navigation = useRootNavigation();
  const canShare = useWeekShare().data?.status === REWARD_STAUTS.NO;
  const [isMuted, setIsMuted] = useState(false);
  const items = rewards.flatMap((group) => listOf(group.items));
  const isDress = items.every(({ itemtype }) => itemtype === 'ORNAMENTS_ITEM');

  const mute = (checked: boolean) => {
    setIsMuted(checked);
    void setMutedToday(checked);
  };
  const share = () => {
    onClose();
    EventBus.emit(BUS_EVENT_SHOW_WEEK_SHARE);
  };
  const goOn = () => {
    onClose();
    if (isDress) navigation.navigate('myDressScreen');
    else openVorhal();
  };

  return (
    <DModal
      isOpen={open}
      onClose={onClose}
      closeOnOverlayClick={false}
      contentInnerStyle={styles.content}
      contentChildren={
        <>
          <Text.Black size={18} accessibilityRole="header">
            {title || '奖励领取成功'}
          </Text.Black>
          <ScrollView style={styles.scroll} contentContainerStyle={styles.items}>
            {items.map(({ itempic = '', itemcount, itemname }, place) => (
              <View key={place} style={styles.item}>
                <RewardItem
                  size={ws(35)}
                  icon={itempic}
                  desc={itemcount}
                  descStyle={styles.count}
                />
                <Text.Black size={11} numberOfLines={2} style={styles.name}>
                  {itemname || '-'}
                </Text.Black>
              </View>
            ))}
          </ScrollView>
          {canShare && (
            <View style={styles.hint}>
              <Text.Black size={12} style={flex1}>
                独乐乐不如众乐乐！邀请其他好友加入社区，还可以获得本周分享奖励！
              </Text.Black>
              <Touchable aria-label="分享" hitSlop={ws(11)} onPress={share}>
                <ShareIcon size={ws(22)} color={$black} />
              </Touchable>
            </View>
          )}
          <DCheckbox
            label="今日不再提醒"
            isChecked={isMuted}
            onChange={mute}
            textStyle={styles.mute}
          />
          <DButtonGroup
            btns={[
              { type: 'cancel', children: '关闭', onPress: onClose },
              { children: isDress ? '前往装扮' : '启动游戏', onPress: goOn },
            ]}
          />
        </>
      }
    />
  );
}

const { $black } = styleConfig.text.color;
const CELL = Math.floor(ws(80));

const styles = StyleSheet.create({
  content: { width: ws(361), alignItems: 'center', gap: ws(14), paddingVertical: ws(22) },
  // Claiming a whole month at once fills more rows than a screen holds.
  scroll: { maxHeight: ws(300), flexGrow: 0 },
  items: {
    width: 4 * CELL,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    rowGap: ws(10),
  },
  item: { width: CELL, alignItems: 'center', gap: ws(4) },
  count: { right: ws(3), bottom: ws(1), textShadowColor: '#000', textShadowRadius: 2 },
  name: { textAlign: 'center' },
  hint: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: ws(14),
    paddingVertical: ws(8),
    paddingHorizontal: ws(12),
    backgroundColor: '#BBAD94',
  },
  mute: { fontSize: ws(13), color: $black },
});
