import dayjs from 'dayjs';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, LayoutAnimationConfig, LinearTransition } from 'react-native-reanimated';

import { CommonModal } from '@/components/overlay/CommonModal';
import { RewardDetail } from '@/components/reward/RewardDetail';
import { CardStatus } from '@/components/status/CardStatus';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { DAY_STAUTS } from '@/core/enums/welfare';
import type { CheckInDay, WithReward } from '@/core/records/welfare';
import { ws } from '@/core/scale';
import { splitArray } from '@/core/splitArray';
import { joinRewards } from '@/data/welfare/rewards';

import { Card } from '../../shared/Card';
import type { CheckInAct } from '../../shared/useCheckInAct';
import { useToday } from '../../shared/useToday';
import { CalendarFooter } from './CalendarFooter';
import { DayTile, TILE_SIZE } from './DayTile';
import { Holding } from './Holding';
import { MonthButton, type MonthButtonProps } from './MonthButton';

type Day = WithReward<CheckInDay>;

const WEEKDAYS = ['一', '二', '三', '四', '五', '六', '日'];

interface ActCalendarProps {
  checkIn: CheckInAct;
  onAccept: (day: Day) => void;
  /** Shows the weekday header. */
  showDay?: boolean;
  /** The small form: one row, without the footer. */
  hideAll?: boolean;
  /** In place of the make-up card count. */
  rightNode?: ReactNode;
  changeDate?: MonthButtonProps;
}

/** A month of check-ins, or only the week that holds today. */
export function ActCalendar({
  checkIn,
  onAccept,
  showDay = true,
  hideAll = false,
  rightNode,
  changeDate,
}: ActCalendarProps) {
  const today = useToday();
  const [isExpanded, setIsExpanded] = useState(false);
  const [shownDay, setShownDay] = useState<Day>();
  const [missedDate, setMissedDate] = useState<string>();

  const { actInfo } = checkIn;
  const cards = actInfo?.buqinCard ?? 0;
  const month = changeDate?.month ?? dayjs(today).month() + 1;
  const days = joinRewards(actInfo?.checkInReward, actInfo?.rewards);
  const todaysRow = Math.max(0, Math.floor(days.findIndex(({ date }) => date === today) / 7));
  const canMakeUp = (day: Day) => day.status === DAY_STAUTS.NO && day.date <= today && cards > 0;

  const pressDay = (day: Day) => {
    if (day.status === DAY_STAUTS.YES) onAccept(day);
    else if (canMakeUp(day)) setMissedDate(day.date);
    else setShownDay(day);
  };

  const makeUp = () => {
    setMissedDate(undefined);
    if (missedDate) checkIn.onMakeUp(missedDate);
  };

  const renderDay = (day: Day | false, column: number) =>
    day ? (
      <DayTile
        key={day.date}
        day={day}
        isToday={day.date === today}
        canMakeUp={canMakeUp(day)}
        isBusy={checkIn.isClaimingDay(day)}
        isDimmed={dayjs(day.date).month() + 1 !== month}
        onPress={() => pressDay(day)}
      />
    ) : (
      <View key={column} style={styles.cell} />
    );

  return (
    <Card
      title="每日签到"
      beside={changeDate && <MonthButton {...changeDate} />}
      right={rightNode ?? <Holding label="补签卡:" kind="card" amount={actInfo ? cards : '-'} />}
    >
      {showDay && (
        <View style={styles.row}>
          {WEEKDAYS.map((weekday) => (
            <Text key={weekday} size={11} style={[styles.cell, styles.weekday]}>
              {weekday}
            </Text>
          ))}
        </View>
      )}
      <LayoutAnimationConfig skipEntering>
        <View style={styles.grid}>
          <CardStatus {...checkIn.status} />
          {splitArray(days, 7).map(
            (week, row) =>
              (isExpanded || row === todaysRow) && (
                <Animated.View key={row} entering={FadeIn} layout={spring} style={styles.row}>
                  {week.map(renderDay)}
                </Animated.View>
              ),
          )}
        </View>
      </LayoutAnimationConfig>
      {!hideAll && (
        <CalendarFooter
          hasClaimable={days.some(({ status }) => status === DAY_STAUTS.YES)}
          isClaiming={checkIn.isClaimingAll}
          onAcceptAll={checkIn.onAcceptAll}
          isExpanded={isExpanded}
          onToggle={() => setIsExpanded(!isExpanded)}
        />
      )}
      <RewardDetail
        isOpen={!!shownDay}
        curGoods={shownDay}
        onClose={() => setShownDay(undefined)}
      />
      <CommonModal
        title="是否消耗一张补签卡补签？"
        isOpen={!!missedDate}
        onClose={() => setMissedDate(undefined)}
        onOk={makeUp}
      />
    </Card>
  );
}

const spring = LinearTransition.springify();

const styles = StyleSheet.create({
  grid: { gap: ws(7) },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  cell: { width: TILE_SIZE },
  weekday: { lineHeight: ws(14), textAlign: 'center', color: styleConfig.text.color.$inactive },
});
