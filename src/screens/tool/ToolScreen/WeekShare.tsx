import { CardStatus, statusOf } from '@/components/status/CardStatus';
import { BUS_EVENT_SHOW_WEEK_SHARE, BUS_TOOL_HOME_REFRESH, EventBus } from '@/core/eventBus';
import { userActionReport } from '@/core/report';
import { useBusEvent } from '@/core/useBusEvent';
import { useWeekShare } from '@/data/welfare/queries';

import { Card } from '../shared/Card';
import { WeekShareSheet } from '../shared/WeekShareSheet';
import { WeekRewardItem } from './WeekRewardItem';

export function WeekShare() {
  const task = useWeekShare();
  const { data: info, refetch } = task;
  useBusEvent(BUS_TOOL_HOME_REFRESH, () => void refetch());

  const share = () => {
    EventBus.emit(BUS_EVENT_SHOW_WEEK_SHARE);
    void userActionReport({ op_type: 'weblfareActStart', params: { actName: info?.id } });
  };

  return (
    <Card title="每周任务">
      {info && <WeekRewardItem info={info} onPress={share} />}
      <CardStatus {...statusOf(task)} />
      <WeekShareSheet />
    </Card>
  );
}
