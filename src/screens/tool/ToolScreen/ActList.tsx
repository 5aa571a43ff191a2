import { CommonActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PickerLabel } from '@/components/form/PickerLabel';
import { CardStatus, statusOf, type CardStatusProps } from '@/components/status/CardStatus';
import { styleConfig } from '@/components/theme/styleConfig';
import { BUS_TOOL_HOME_REFRESH } from '@/core/eventBus';
import { openVorhal } from '@/core/openVorhal';
import type { AppActivity } from '@/core/records/welfare';
import { userActionReport } from '@/core/report';
import { ws } from '@/core/scale';
import { useBusEvent } from '@/core/useBusEvent';
import {
  isNewActivity,
  markActivitySeen,
  readActRedDots,
  type ActRedDotRecord,
} from '@/data/welfare/actRedDot';
import { useGameActList } from '@/data/welfare/queries';
import { useCurrentRole } from '@/hooks/useCurrentRole';
import { useGuest } from '@/hooks/useGuest';
import { useRootNavigation } from '@/hooks/useRootNavigation';

import { Card } from '../shared/Card';
import { useToday } from '../shared/useToday';
import { ActItem } from './ActItem';

const FILTERS = [
  { value: 'all', label: '全部' },
  { value: 'app', label: '仅Tarnel' },
  { value: 'game', label: '仅游戏' },
];
const GAME_TAG = { label: '游戏', tagColor: styleConfig.tagColor.$blue };
const APP_TAG = { label: 'Tarnel', tagColor: styleConfig.tagColor.$yellow };
const { $secondary } = styleConfig.text.color;

interface ActListProps {
  actList: AppActivity[];
  /** Of the load of `actList`. */
  status: CardStatusProps;
  /** Updates the tab's new mark and resolves with the stored record. */
  checkRed: (list: AppActivity[]) => Promise<ActRedDotRecord | undefined>;
}

/** The game's current activities, then the app's own. */
export function ActList({ actList, status, checkRed }: ActListProps) {
  const navigation = useRootNavigation();
  const { loginPressIntercept } = useGuest();
  const today = useToday();
  const game = useGameActList(useCurrentRole('score')?.uid);
  const [filter, setFilter] = useState('all');
  const [seen, setSeen] = useState<ActRedDotRecord>();
  useEffect(() => void readActRedDots().then(setSeen), []);
  useBusEvent(BUS_TOOL_HOME_REFRESH, game.refresh);

  const open = async (activity: AppActivity) => {
    if (await markActivitySeen(activity)) void checkRed(actList).then(setSeen);
    if (activity.screen) navigation.dispatch(CommonActions.navigate(activity.screen));
    void userActionReport({ op_type: 'act', params: { actId: activity.id } });
  };
  const press = (activity: AppActivity) => {
    void userActionReport({ op_type: 'weblfareActStart', params: { actName: activity.name } });
    if (activity.needLogin) loginPressIntercept(() => open(activity));
    else void open(activity);
  };

  const gameActs = (filter !== 'app' && game.data?.items) || [];
  const appActs = filter === 'game' ? [] : actList;
  const loads = [
    ...(filter === 'app' ? [] : [statusOf(game)]),
    ...(filter === 'game' ? [] : [status]),
  ];
  const failed = loads.filter(({ hasFailed }) => hasFailed);

  return (
    <Card
      title="今日活动总览"
      right={
        <PickerLabel
          title="活动筛选"
          options={FILTERS}
          valueKey="value"
          labelOf={({ label }) => label}
          value={filter}
          onChange={setFilter}
          arrowSize={ws(12)}
          arrowColor={$secondary}
          textProps={{ size: 12, color: $secondary }}
        />
      }
    >
      <View style={styles.entries}>
        {gameActs.map(({ icon, title, endTime, rewards }, place) => (
          <ActItem
            key={place}
            icon={icon}
            tag={GAME_TAG}
            title={title}
            endTime={endTime && endTime * 1000}
            rewards={rewards}
            onPress={() => openVorhal()}
          />
        ))}
        {appActs.map((activity, place) => (
          <ActItem
            key={place}
            icon={activity.icon}
            tag={APP_TAG}
            title={activity.name}
            desc={activity.desc}
            showNew={isNewActivity(activity, seen, today)}
            onPress={() => press(activity)}
          />
        ))}
        <CardStatus
          isLoading={loads.some(({ isLoading }) => isLoading)}
          hasFailed={failed.length > 0}
          onRetry={() => failed.forEach(({ onRetry }) => onRetry())}
        />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({ entries: { gap: ws(12) } });
