import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';

import { ArrowRight2Icon } from '@/components/icons/arrows';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import type { ZaieTowerRecord, ZaieTowerWeek } from '@/core/records/guilds';
import { ws } from '@/core/scale';
import { useZaieTowerWeeks } from '@/data/records/guilds';
import { RoleIdContext } from '@/data/records/RoleIdContext';
import { useLinkToScreen } from '@/hooks/useLinkToScreen';

import { EmptyScore } from '../../shared/EmptyScore';
import { NotLoaded } from '../../shared/NotLoaded';
import { WeekRow } from '../../shared/WeekRow';
import { EnemyRow, MatchDivider, MatchHead, opponentOf, type Stage } from './matchParts';

/** The role's curse-tower matches, week by week. */
export function ClanTowerTab() {
  const query = useZaieTowerWeeks();
  const { weeks } = query;
  return (
    <View style={styles.weeks}>
      {!weeks && <NotLoaded query={query} failedText="服务器繁忙，请稍后再试" />}
      {weeks?.length === 0 && <EmptyScore desc="暂无工会战历史战绩" />}
      {weeks?.map((week, place) => (
        <WeekItem key={week.weekNo ?? `place-${place}`} item={week} />
      ))}
    </View>
  );
}

function WeekItem({ item }: { item: ZaieTowerWeek }) {
  const first = item.items?.find(({ stage }) => stage === 'first');
  const final = item.items?.find(({ stage }) => stage === 'final');
  return (
    <WeekRow week={item} state={first || final ? '已参加' : undefined} isStateLit>
      {first && <Match stage="first" match={first} />}
      {first && final && <MatchDivider />}
      {final && <Match stage="final" match={final} />}
      {!first && !final && <Text.Label textAlign="center">暂无挑战记录</Text.Label>}
    </WeekRow>
  );
}

function Match({ stage, match }: { stage: Stage; match: ZaieTowerRecord }) {
  const { roleId } = useContext(RoleIdContext);
  const linkTo = useLinkToScreen();
  const opponent = opponentOf(stage, match.opponentName);
  return (
    <>
      <MatchHead stage={stage} time={match.ts} />
      {opponent && (
        <EnemyRow
          opponentName={opponent}
          isFinish
          isWin={!!match.isWin}
          chevron={<ArrowRight2Icon size={ws(16)} color={styleConfig.text.color.$default} />}
          onPress={() =>
            linkTo({ screen: 'zaieDetailScreen', params: { id: match._id, uid: roleId! } })
          }
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  weeks: {
    gap: ws(4),
    paddingHorizontal: styleConfig.$appPaddingX,
    paddingTop: ws(14),
    paddingBottom: ws(30),
  },
});
