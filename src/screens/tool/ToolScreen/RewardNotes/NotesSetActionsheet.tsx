import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedRef } from 'react-native-reanimated';
import Sortable from 'react-native-sortables';

import { DActionsheet } from '@/components/overlay/DActionsheet';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { BUS_EVENT_PLAYER_REWORD_SETTING_CHANGE, EventBus } from '@/core/eventBus';
import { isAccepted } from '@/core/isAccepted';
import type { PlayTypeSetting } from '@/core/records/welfare';
import { ws } from '@/core/scale';
import { showToast } from '@/core/toast';
import { updatePlayRewardSettings } from '@/data/welfare/commands';
import { usePlayRewardSettings } from '@/data/welfare/queries';
import { useCurrentRole } from '@/hooks/useCurrentRole';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { isAndroid } from '@/platform/platformName';

import { AddSettingItem, PlaceholderRows, SettingItem } from './SettingRows';
import { TitledPanel } from './TitledPanel';
import { reorder, setTracked, trackedOf, untrackedOf } from './trackingList';

const ROW_GAP = ws(6);

interface NotesSetActionsheetProps {
  isOpen: boolean;
  onClose: () => void;
}

/** Chooses and orders what the memo tracks for the current role. */
export function NotesSetActionsheet({ isOpen, onClose }: NotesSetActionsheetProps) {
  return (
    <DActionsheet
      isOpen={isOpen}
      onClose={onClose}
      hideDragIndicator
      withToast={isAndroid}
      contentChildren={<Settings isOpen={isOpen} onClose={onClose} />}
    />
  );
}

/** Remounted each time it opens, so unsaved edits are dropped. */
function Settings({ isOpen, onClose }: NotesSetActionsheetProps) {
  const uid = useCurrentRole('score')?.uid;
  const { data, isLoading, refresh } = usePlayRewardSettings(uid);
  const { run, isBusy } = useOneAtATime();
  const scroller = useAnimatedRef<Animated.ScrollView>();
  const [edited, setEdited] = useState<PlayTypeSetting[]>();
  const list = edited ?? data?.items ?? [];
  const tracked = trackedOf(list);

  const save = async () => {
    if (!tracked.length) return showToast('需至少保留1个追踪项');
    const playTypes = tracked.map(({ key }) => key);
    const isSaved = await isAccepted(updatePlayRewardSettings({ uid, playTypes }));
    showToast(isSaved ? '保存成功' : '保存失败');
    if (!isSaved) return;
    EventBus.emit(BUS_EVENT_PLAYER_REWORD_SETTING_CHANGE);
    onClose();
  };

  return (
    <TitledPanel
      title="设置奖励追踪项"
      buttons={[
        { type: 'cancel', children: '取消', onPress: onClose },
        { children: '应用', isLoading: isBusy, disabled: !isOpen, onPress: () => run(save) },
      ]}
    >
      <Animated.ScrollView ref={scroller} style={styles.scroll} contentContainerStyle={styles.rows}>
        <Text.Black textSize="s">看板保持追踪的奖励</Text.Black>
        {isLoading && <PlaceholderRows />}
        {!!uid && !isLoading && !data && (
          <Touchable onPress={refresh} style={styles.retry}>
            <Text.Black textSize="s">加载失败，点击重试</Text.Black>
          </Touchable>
        )}
        {tracked.length > 0 && (
          <Sortable.Grid
            data={tracked}
            renderItem={({ item }) => (
              <SettingItem
                item={item}
                onPress={() => setEdited(setTracked(list, item.key, false))}
              />
            )}
            onDragEnd={({ data: ordered }) => setEdited(reorder(list, ordered))}
            customHandle
            dragActivationDelay={0}
            // A finger that moves at once must not cancel the drag.
            dragActivationFailOffset={ws(100)}
            activeItemScale={1.03}
            inactiveItemOpacity={1}
            overDrag="vertical"
            itemEntering={null}
            itemExiting={null}
            rowGap={ROW_GAP}
            scrollableRef={scroller}
          />
        )}
        <Text.Black textSize="s" style={styles.second}>
          暂不追踪的奖励
        </Text.Black>
        {isLoading && <PlaceholderRows />}
        {untrackedOf(list).map((item) => (
          <AddSettingItem
            key={item.key}
            item={item}
            onPress={() => setEdited(setTracked(list, item.key, true))}
          />
        ))}
      </Animated.ScrollView>
    </TitledPanel>
  );
}

const styles = StyleSheet.create({
  scroll: { height: ws(450), marginHorizontal: -ws(6) },
  // The margin leaves room for the enlarged row of a drag.
  rows: { gap: ROW_GAP, paddingHorizontal: ws(6) },
  second: { marginTop: ws(12) },
  retry: { alignItems: 'center', padding: ws(14) },
});
