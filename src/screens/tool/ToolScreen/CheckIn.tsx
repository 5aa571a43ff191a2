import dayjs from 'dayjs';
import { StyleSheet } from 'react-native';

import { ArrowRightIcon } from '@/components/icons/arrows';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { BUS_TOOL_HOME_REFRESH } from '@/core/eventBus';
import { userActionReport } from '@/core/report';
import { ws } from '@/core/scale';
import { useBusEvent } from '@/core/useBusEvent';
import { useRootNavigation } from '@/hooks/useRootNavigation';

import { ActCalendar } from '../CheckInActScreen/components/ActCalendar';
import { AcceptRewardResult } from '../shared/AcceptRewardResult';
import { useCheckInAct } from '../shared/useCheckInAct';
import { useToday } from '../shared/useToday';

/** This week's row of the check-in calendar. */
export function CheckIn() {
  const navigation = useRootNavigation();
  const today = dayjs(useToday());
  const checkIn = useCheckInAct(today.year(), today.month() + 1);
  useBusEvent(BUS_TOOL_HOME_REFRESH, checkIn.refresh);

  const openMonth = () => {
    navigation.navigate('checkInActScreen');
    void userActionReport({ op_type: 'welfareSignMoreBtn' });
  };

  return (
    <>
      <ActCalendar
        hideAll
        showDay={false}
        checkIn={checkIn}
        onAccept={(day) => {
          checkIn.onAccept(day);
          void userActionReport({ op_type: 'welfareSignGetBtn' });
        }}
        rightNode={
          <Touchable hitSlop={ws(12)} onPress={openMonth} style={styles.more}>
            <Text.Secondary size={12}>更多</Text.Secondary>
            <ArrowRightIcon size={ws(12)} color={styleConfig.text.color.$secondary} />
          </Touchable>
        }
      />
      <AcceptRewardResult
        rewards={checkIn.rewards.list}
        title={checkIn.rewards.title}
        open={checkIn.isRewardOpen}
        onClose={checkIn.onRewardClose}
      />
    </>
  );
}

const styles = StyleSheet.create({
  more: { flexDirection: 'row', alignItems: 'center', gap: ws(2) },
});
