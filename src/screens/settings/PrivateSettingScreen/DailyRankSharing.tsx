import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ArrowRight2Icon } from '@/components/icons/arrows';
import { BusyRing } from '@/components/icons/BusyRing';
import { RetryButton } from '@/components/status/RetryButton';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import type { DailyRankSwitch, SharedDataKind } from '@/core/records/sharing';
import { ws } from '@/core/scale';
import { showToast } from '@/core/toast';
import { NOTHING_SHARED, useDailyRankSwitch, useSetDailyRankSwitch } from '@/data/records/sharing';
import { useGuest } from '@/hooks/useGuest';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { useRoles } from '@/hooks/useRoles';

import { SelectRolesModal } from './SelectRolesModal';
import { BlockLabel, SwitchBlock } from './SwitchBlock';

const KINDS: [SharedDataKind, string][] = [
  ['fuben', '副本数据'],
  ['hellfire', '挑战魔王'],
  ['warSong', '圣迹战歌'],
  ['equipment', '装备掉落'],
];
const ALL_KINDS_ON = { dailyReport: 1, fuben: 1, equipment: 1, hellfire: 1, warSong: 1 };
const HEADING = '今日数据排行榜';

/** The switches that decide which roles and which data appear on the daily boards. */
export function DailyRankSharing() {
  const { isGuest } = useGuest();
  const { data, isFetching, refetch } = useDailyRankSwitch({ enabled: !isGuest });
  const record = isGuest ? NOTHING_SHARED : data;
  if (record) return <SharingSwitches record={record} />;
  return (
    <>
      <BlockLabel text={HEADING} />
      <View style={styles.status}>
        {isFetching ? (
          <BusyRing size={ws(22)} />
        ) : (
          <>
            <Text.Secondary>数据共享设置加载失败</Text.Secondary>
            <RetryButton onPress={refetch} />
          </>
        )}
      </View>
    </>
  );
}

function SharingSwitches({ record }: { record: DailyRankSwitch }) {
  const hasRoles = useRoles().roles.length > 0;
  const { mutateAsync } = useSetDailyRankSwitch();
  const [isPicking, setIsPicking] = useState(false);
  const isOn = record.dailyReport === 1;

  // Each change sends the whole record, so two at once would undo each other.
  const { run, isBusy: isSaving } = useOneAtATime();
  const save = (change: Partial<DailyRankSwitch>) =>
    run(() =>
      mutateAsync({ ...record, ...change }).then(
        () => showToast('设置成功'),
        () => showToast('设置失败，请重试'),
      ),
    );

  const toggleSharing = (value: boolean) => {
    if (!hasRoles) showToast('该账号下没有角色，请到游戏中创建后再设置');
    else if (value) setIsPicking(true);
    else void save(NOTHING_SHARED);
  };

  return (
    <>
      <BlockLabel text={HEADING}>
        {isOn && (
          <Touchable
            hitSlop={ws(14)}
            disabled={isSaving}
            onPress={() => setIsPicking(hasRoles)}
            style={styles.roles}
          >
            <Text.Primary size={12}>所有角色</Text.Primary>
            <ArrowRight2Icon size={ws(12)} color={styleConfig.text.color.$light} />
          </Touchable>
        )}
      </BlockLabel>
      <SwitchBlock
        switches={[
          { label: '开启今日数据排行榜', value: isOn, disabled: isSaving, onChange: toggleSharing },
        ]}
      />
      {isOn && (
        <SwitchBlock
          switches={KINDS.map(([kind, label]) => ({
            label,
            value: record[kind] === 1,
            disabled: isSaving,
            onChange: (value) => void save({ [kind]: value ? 1 : 0 }),
          }))}
        />
      )}
      <SelectRolesModal
        isOpen={isPicking}
        defaultSelect={record.uids ?? []}
        onClose={() => setIsPicking(false)}
        onSelect={(uids) => void save({ ...(!isOn && ALL_KINDS_ON), uids })}
      />
    </>
  );
}

const styles = StyleSheet.create({
  status: {
    alignItems: 'center',
    paddingVertical: ws(13),
    backgroundColor: styleConfig.background.$defaultColor,
  },
  roles: { flexDirection: 'row', alignItems: 'center', gap: ws(2) },
});
