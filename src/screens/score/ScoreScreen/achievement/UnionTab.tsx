import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { styleConfig } from '@/components/theme/styleConfig';
import type { UnionWeek } from '@/core/records/guilds';
import { ws } from '@/core/scale';
import { useUnionInfo, useUnionWeeks } from '@/data/records/guilds';

import { EmptyScore } from '../../shared/EmptyScore';
import { NotLoaded } from '../../shared/NotLoaded';
import { WeekRow } from '../../shared/WeekRow';
import { MatchDivider, type Stage } from './matchParts';
import { MyUnion } from './MyUnion';
import { WarMatch } from './WarMatch';

enum WeekState {
  NotRegistered,
  RegistrationProgress,
  Progress,
  Finish,
}

const STATE_TEXTS: Partial<Record<number, string>> = {
  [WeekState.NotRegistered]: '未报名',
  [WeekState.RegistrationProgress]: '报名阶段',
  [WeekState.Progress]: '进行中',
  [WeekState.Finish]: '已结束',
};

const stateText = ({ state = -1, result }: UnionWeek) =>
  (state === WeekState.Finish && result) || STATE_TEXTS[state];

/** The role's guild and its wars, week by week. */
export function UnionTab() {
  const guild = useUnionInfo();
  const season = useUnionWeeks();
  const { weeks } = season;
  const [unfoldedMatch, setUnfoldedMatch] = useState<string>();

  const isGuildLoaded = guild.data !== undefined;
  const reload = () => Promise.all([season.refetch(), !isGuildLoaded && guild.refetch()]);

  const renderMatch = (week: UnionWeek, place: number, stage: Stage) => {
    const match = stage === 'first' ? week.firstMatch : week.finalMatch;
    const id = `${place}-${stage}`;
    const isOpen = id === unfoldedMatch;
    const toggle = () => setUnfoldedMatch(isOpen ? undefined : id);
    return match && <WarMatch stage={stage} match={match} isOpen={isOpen} onToggle={toggle} />;
  };

  return (
    <View style={styles.block}>
      {isGuildLoaded && <MyUnion guild={guild.data} />}
      {!isGuildLoaded && weeks && <NotLoaded query={guild} />}
      {!weeks && <NotLoaded query={{ ...season, refetch: reload }} />}
      {weeks?.length === 0 && <EmptyScore desc="暂无工会战历史战绩" />}
      {weeks?.map((week, place) => (
        <WeekRow
          key={week.weekNo ?? `place-${place}`}
          week={week}
          state={stateText(week)}
          isStateLit={week.state === WeekState.Progress}
          isIdle={!week.firstMatch && !week.finalMatch}
          startsOpen={place === 0}
        >
          {renderMatch(week, place, 'first')}
          {week.firstMatch && week.finalMatch && <MatchDivider />}
          {renderMatch(week, place, 'final')}
        </WeekRow>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: ws(4), paddingHorizontal: styleConfig.$appPaddingX, paddingBottom: ws(30) },
});
