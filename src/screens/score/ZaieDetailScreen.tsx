import { User2Icon } from '@/components/icons/menu';
import type { ZaieBattleDetail } from '@/core/records/battles';
import { ws } from '@/core/scale';
import { ZAIE_HEADER_URL } from '@/core/settings';
import { useBattleDetail } from '@/data/records/battleDetails';
import { useRouteParams } from '@/hooks/useRouteParams';

import {
  BaseHurtDetailPage,
  type BattleHeaderProps,
  type BattleTableProps,
} from './battle/BaseHurtDetailPage';
import { BaseVsDetailContent, siegeSides } from './battle/BaseVsDetailContent';
import { Fact, HeaderBox, MatchResult } from './battle/headerParts';

const isAttacking = ({ camp }: ZaieBattleDetail) => camp === '攻方';

/** One battle for the curse tower. */
export function ZaieDetailScreen() {
  const { id, uid } = useRouteParams<'zaieDetailScreen'>();
  const query = useBattleDetail('zaie', id);
  return (
    <BaseHurtDetailPage
      query={query}
      uid={uid}
      title="决胜灾厄之塔详情"
      headerHeight={ws(147)}
      Header={BaseHeader}
      Table={ZaieDetailContent}
    />
  );
}

function ZaieDetailContent({ info, ...table }: BattleTableProps<ZaieBattleDetail>) {
  const sides = siegeSides(info, isAttacking(info), { attack: '-攻方', defense: '-守方' });
  return <BaseVsDetailContent {...table} {...sides} />;
}

function BaseHeader({ info, h }: BattleHeaderProps<ZaieBattleDetail>) {
  const attackers = info.attack_num ?? 0;
  const defenders = info.defense_num ?? 0;
  return (
    <HeaderBox h={h} picture={ZAIE_HEADER_URL}>
      <MatchResult info={info} separator="  ">
        <Fact>{info.stage === 'final' ? '决赛' : '初赛'}</Fact>
        <Fact>{isAttacking(info) ? `${attackers}v${defenders}` : `${defenders}v${attackers}`}</Fact>
        <Fact Icon={User2Icon}> 已参加</Fact>
      </MatchResult>
    </HeaderBox>
  );
}
