import { BDRankColumn, PlayType } from '@/core/enums/buildRank';
import type { RankRow } from '@/core/records/builds';
import { ws } from '@/core/scale';
import { getPlayTypeName } from '@/data/builds/content';
import { playTypeOf, trendOf } from '@/data/builds/rankList';

import { RankBdItem } from '../../rank/RankBdItem';
import { RankHeader } from '../../rank/RankHeader';
import { MijiItem } from '../MijiItem';
import { RankBdItemSmall } from './RankBdItemSmall';

const PLAY_TAGS: Record<number, string[]> = {
  [PlayType.TIAOZHANMIJING_NEW]: ['快速刷怪', '冲层好用'],
  [PlayType.TIAOZHANMIJING_ZAIE]: ['精选搭配', '冲榜推荐'],
  [PlayType.SHENGJIZHANGE_NEW]: ['高分推荐', '对抗专用'],
};

interface RankItemProps {
  item: RankRow;
  index: number;
  column: BDRankColumn;
  onIconPress: () => void;
}

/** A row of the ranking, in the shape that its column has. */
export function RankItem({ item, index, column, onIconPress }: RankItemProps) {
  const playType = playTypeOf(item);
  // The badge counts the whole list; this text the rows of the same play type.
  const place = `${getPlayTypeName(playType)}榜第${(item.playTypeIndex ?? index) + 1}名`;

  if (column === BDRankColumn.BD) {
    return (
      <RankBdItem
        item={item}
        index={index}
        trend={trendOf(item)}
        headerExtra={`${place}上榜配装推荐`}
        extraTag={PLAY_TAGS[playType]}
      />
    );
  }
  if (column === BDRankColumn.MIJI) {
    return (
      <MijiItem
        item={item}
        header={
          <RankHeader
            index={index}
            trend={trendOf(item)}
            title={`${place}上榜秘技推荐`}
            placeWidth={ws(88)}
          />
        }
      />
    );
  }
  return <RankBdItemSmall item={item} index={index} column={column} onIconPress={onIconPress} />;
}
