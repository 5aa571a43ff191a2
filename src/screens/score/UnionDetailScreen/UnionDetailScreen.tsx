import { User2Icon } from '@/components/icons/menu';
import type { UnionBattleDetail } from '@/core/records/battles';
import { ws } from '@/core/scale';
import { UNION_HEADER_URL } from '@/core/settings';
import { useBattleDetail } from '@/data/records/battleDetails';
import { useRouteParams } from '@/hooks/useRouteParams';

import {
  BaseHurtDetailPage,
  type BattleHeaderProps,
  type BattleTableProps,
} from '../battle/BaseHurtDetailPage';
import { BaseVsDetailContent } from '../battle/BaseVsDetailContent';
import { Fact, HeaderBox, MatchResult } from '../battle/headerParts';
import { KdaPanel } from './KdaPanel';

/** One battle of a guild war. */
export function UnionDetailScreen() {
  const { id, uid } = useRouteParams<'unionDetailScreen'>();
  const query = useBattleDetail('union', id);
  return (
    <BaseHurtDetailPage
      query={query}
      uid={uid}
      title="工会战详情"
      headerHeight={ws(218)}
      Header={BaseHeader}
      Table={UnionDetailContent}
    />
  );
}

function UnionDetailContent({ info, ...table }: BattleTableProps<UnionBattleDetail>) {
  const { self, enemy } = info.combat_detail ?? {};
  return <BaseVsDetailContent {...table} mySide={self} enemySide={enemy} isWin={self?.isWin} />;
}

function BaseHeader({ info, h }: BattleHeaderProps<UnionBattleDetail>) {
  const { self, enemy } = info.combat_detail ?? {};
  return (
    <HeaderBox h={h} picture={UNION_HEADER_URL} pictureHeight={h - ws(71)}>
      <MatchResult info={{ isWin: self?.isWin, use_time: info.use_time }}>
        <Fact>巅峰战场</Fact>
        <Fact>{`${self?.num ?? 0}v${enemy?.num ?? 0}`}</Fact>
        <Fact Icon={User2Icon}>{info.participated ? '已参加' : '未参加'}</Fact>
      </MatchResult>
      <KdaPanel own={self ?? {}} enemy={enemy ?? {}} />
    </HeaderBox>
  );
}
