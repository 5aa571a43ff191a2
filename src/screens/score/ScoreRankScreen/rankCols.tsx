import { secondFormat } from '@/core/format/time';
import type { BattleRankItem } from '@/core/records/boards';
import { ws } from '@/core/scale';
import type { BattleRankType } from '@/data/records/scores';

import { CellText, defaultRankRender, DevilTeamItem, TeamItem } from '../rankTable/cells';
import type { RankColumn } from '../rankTable/RankRows';

type Column = RankColumn<BattleRankItem>;

const textColumn = (
  name: string,
  w: number,
  textOf: (item: BattleRankItem) => string | number | undefined,
  align: Column['align'] = 'center',
): Column => ({
  name,
  w,
  align,
  render: (item, index) => (
    <CellText index={index} textAlign={align} numberOfLines={2}>
      {textOf(item)}
    </CellText>
  ),
});

const place: Column = { name: '排名', w: ws(48), align: 'center', render: defaultRankRender };

const player: Column = {
  name: '玩家',
  align: 'left',
  render: (item, index) => <TeamItem item={item} index={index} />,
};

const warband: Column = {
  name: '战团',
  align: 'left',
  render: (item, index) => <DevilTeamItem item={item} index={index} />,
};

const time = (w: number) =>
  textColumn('用时', w, ({ costTime }) => secondFormat(costTime ?? 0), 'right');

export const rankCols: Record<BattleRankType, Column[]> = {
  devil: [
    place,
    warband,
    textColumn('本周最高挑战', ws(116), (row) => `[${row.levelName ?? ''}]${row.bossName ?? ''}`),
    time(ws(50)),
  ],
  rift: [place, player, textColumn('层数', ws(48), ({ level }) => level), time(ws(48))],
  holy: [
    place,
    player,
    textColumn('分数', ws(48), ({ score }) => score),
    textColumn('段位', ws(48), ({ rankName }) => rankName),
    // Wide enough for "66.67%".
    textColumn('胜率', ws(48), ({ winRate }) => `${winRate ?? 0}%`),
  ],
};
