import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useCollapsedHeaderHeight } from '@/components/header/PinnedHeaderBar';
import { PagedList, type ListQuery } from '@/components/list/PagedList';
import { D_TAB_BAR_HEIGHT } from '@/components/TabView/DTabBar';
import { DTabSelect } from '@/components/TabView/DTabSelect';
import { styleConfig } from '@/components/theme/styleConfig';
import type { CopyRecord, HolyBattleRecord } from '@/core/records/scores';
import { ws } from '@/core/scale';
import { showToast } from '@/core/toast';
import { RoleIdContext } from '@/data/records/RoleIdContext';
import { useGetDevilScoreList, useGetScoreList } from '@/data/records/runs';
import { useHolyBattleRecord } from '@/data/records/scores';
import { reloadRecords } from '@/data/records/useRoleQuery';

import { EmptyScore } from '../../shared/EmptyScore';
import { AchievementHeaderContent } from './AchievementHeaderContent';
import { ChallengeRift } from './ChallengeRift';
import { ClanTowerTab } from './ClanTowerTab';
import { DevilHeader } from './DevilHeader';
import { HolyHeader } from './HolyHeader';
import { HolyItem } from './HolyItem';
import { RewordDetailModal, RewordModal } from './RewordModal';
import { ScoreItem } from './ScoreItem';
import { UnionTab } from './UnionTab';

enum SCORE_TYPE {
  DEVIL,
  COPY,
  CLAN_TOWER,
  UNION,
  HOLY_PLACE,
  CHALLENGE_RIFT,
}

const LABELS = ['挑战魔王', '副本', '决胜灾厄之塔', '工会战', '圣迹战歌', '挑战秘境'];
const NEW_LABELS = [LABELS[SCORE_TYPE.CLAN_TOWER]];
const BAR_HEIGHT = ws(40);

type Row = CopyRecord | HolyBattleRecord;
type Records = ListQuery & { rows: Row[] };

/** For the kinds that bring a view of their own in place of rows. */
const NO_RECORDS: Records = {
  rows: [],
  isPending: false,
  isFetching: false,
  isError: false,
  refetch: () => Promise.resolve({ isError: false }),
};

/** The viewed role's records. A change of the role keeps only the chosen kind. */
export function AchievementTab() {
  const { roleId } = useContext(RoleIdContext);
  const [kind, setKind] = useState(SCORE_TYPE.DEVIL);
  return <RoleRecords key={roleId} kind={kind} onChangeKind={setKind} />;
}

interface RoleRecordsProps {
  kind: SCORE_TYPE;
  onChangeKind: (kind: SCORE_TYPE) => void;
}

/** The header tiles, then the records of one of six kinds. */
function RoleRecords({ kind, onChangeKind }: RoleRecordsProps) {
  const { roleId } = useContext(RoleIdContext);
  const lists: Partial<Record<SCORE_TYPE, Records>> = {
    [SCORE_TYPE.DEVIL]: useGetDevilScoreList(kind === SCORE_TYPE.DEVIL),
    [SCORE_TYPE.COPY]: useGetScoreList(kind === SCORE_TYPE.COPY),
    [SCORE_TYPE.HOLY_PLACE]: useHolyBattleRecord(kind === SCORE_TYPE.HOLY_PLACE),
  };
  const records = lists[kind] ?? NO_RECORDS;

  const [pageHeight, setPageHeight] = useState(0);
  const heightBelowBar = pageHeight - useCollapsedHeaderHeight() - D_TAB_BAR_HEIGHT - BAR_HEIGHT;

  const refresh = async () => {
    // Of the list, only the first page.
    void records.refresh?.();
    const outcome = await reloadRecords(roleId!);
    if (outcome.isError) showToast('刷新失败，请重试');
    return outcome;
  };

  return (
    <View
      style={styles.page}
      onLayout={({ nativeEvent }) => setPageHeight(nativeEvent.layout.height)}
    >
      <PagedList
        pullsQuietly
        query={{ ...records, refresh }}
        data={records.rows}
        keyExtractor={(row) => `${kind}-${row._id}`}
        renderItem={({ item, index }) => (
          <View style={index > 0 && styles.laterRow}>
            {kind === SCORE_TYPE.HOLY_PLACE ? (
              <HolyItem item={item as HolyBattleRecord} />
            ) : (
              <ScoreItem item={item as CopyRecord} isCopy={kind === SCORE_TYPE.COPY} />
            )}
          </View>
        )}
        ListHeaderComponent={
          <>
            <AchievementHeaderContent />
            <DTabSelect
              tabs={LABELS}
              value={kind}
              showTagTabs={NEW_LABELS}
              onChangeTab={onChangeKind}
            />
            {kind === SCORE_TYPE.DEVIL && <DevilHeader />}
            {kind === SCORE_TYPE.HOLY_PLACE && <HolyHeader />}
          </>
        }
        empty={<WithoutRows kind={kind} />}
        // With less below it, the bar would jump from under the finger at a change of kind.
        ListFooterComponentStyle={records.rows.length === 0 && { minHeight: heightBelowBar }}
      />
      <RewordModal />
      <RewordDetailModal />
    </View>
  );
}

function WithoutRows({ kind }: { kind: SCORE_TYPE }) {
  switch (kind) {
    case SCORE_TYPE.CLAN_TOWER:
      return <ClanTowerTab />;
    case SCORE_TYPE.UNION:
      return <UnionTab />;
    case SCORE_TYPE.CHALLENGE_RIFT:
      return <ChallengeRift />;
    default:
      return (
        <View style={styles.empty}>
          <EmptyScore />
        </View>
      );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  laterRow: { borderTopWidth: ws(0.5), borderColor: styleConfig.border.$darkColor },
  empty: { paddingTop: ws(14) },
});
