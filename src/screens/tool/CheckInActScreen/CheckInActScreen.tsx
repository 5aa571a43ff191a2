import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { HeaderBar } from '@/components/header/HeaderBar';
import { styleConfig } from '@/components/theme/styleConfig';

import { AcceptRewardResult } from '../shared/AcceptRewardResult';
import { ActivityPage } from '../shared/ActivityPage';
import { Rule } from '../shared/Rule';
import { useCheckInAct } from '../shared/useCheckInAct';
import { WeekShareSheet } from '../shared/WeekShareSheet';
import { AccumulatedReward } from './components/AccumulatedReward';
import { ActCalendar } from './components/ActCalendar';
import { ExchangeMall } from './components/ExchangeMall';

export function CheckInActScreen() {
  const [date, setDate] = useState(() => ({ year: dayjs().year(), month: dayjs().month() + 1 }));
  const checkIn = useCheckInAct(date.year, date.month);
  const { actInfo, rewards, status } = checkIn;

  return (
    <View style={styles.screen}>
      <HeaderBar title="每日签到" />
      <ActivityPage
        banner={actInfo?.banner}
        refreshing={checkIn.loading}
        onRefresh={checkIn.refresh}
      >
        {!status.hasFailed && <AccumulatedReward checkIn={checkIn} />}
        <ActCalendar
          checkIn={checkIn}
          changeDate={{ ...date, onDateChange: (year, month) => setDate({ year, month }) }}
          onAccept={(day) => checkIn.checkRole() && checkIn.onAccept(day)}
        />
        {actInfo && (
          <>
            <ExchangeMall actInfo={actInfo} checkIn={checkIn} />
            <Rule rules={actInfo.rules} />
          </>
        )}
      </ActivityPage>
      <AcceptRewardResult
        rewards={rewards.list}
        title={rewards.title}
        open={checkIn.isRewardOpen}
        onClose={checkIn.onRewardClose}
      />
      <WeekShareSheet />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: styleConfig.background.$defaultColor },
});
