import { MultiUserIcon } from '@/components/icons/menu';
import { Text } from '@/components/Text';
import type { CopyBattleDetail } from '@/core/records/battles';
import { ws } from '@/core/scale';
import { useBattleDetail } from '@/data/records/battleDetails';
import { useRouteParams } from '@/hooks/useRouteParams';

import { BaseHurtDetailPage, type BattleHeaderProps } from '../battle/BaseHurtDetailPage';
import { durationText, Fact, HeaderBox, Headline, startText } from '../battle/headerParts';
import { DetailContent } from './DetailContent';

/** One dungeon or boss run. */
export function CopyDetailScreen() {
  const { id, isCopy, uid } = useRouteParams<'copyDetailScreen'>();
  const query = useBattleDetail(isCopy ? 'dungeon' : 'boss', id);
  return (
    <BaseHurtDetailPage
      bordered
      query={query}
      uid={uid}
      title="副本战绩详情"
      headerHeight={ws(104)}
      shareHeaderHeight={ws(189)}
      Header={BaseHeader}
      Table={DetailContent}
    />
  );
}

function BaseHeader({ info, h }: BattleHeaderProps<CopyBattleDetail>) {
  const { start_time: start } = info;
  return (
    <HeaderBox h={h} picture={info.dungeon_icon}>
      <Headline
        text={durationText(info.use_time)}
        note={!!start && <Text.Secondary size={12}>{startText(start)}</Text.Secondary>}
      >
        {!!info.gamemode && <Fact size={13}>{info.gamemode}</Fact>}
        {!!info.dungeon_name && <Fact size={13}>{info.dungeon_name}</Fact>}
        <Fact size={13} Icon={MultiUserIcon}>
          {info.member_num ?? 0}人
        </Fact>
      </Headline>
    </HeaderBox>
  );
}
