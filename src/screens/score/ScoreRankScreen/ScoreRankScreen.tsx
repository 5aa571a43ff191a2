import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { HeaderBar } from '@/components/header/HeaderBar';
import { PagedList } from '@/components/list/PagedList';
import { Text } from '@/components/Text';
import { flex1 } from '@/components/theme/atoms';
import { ws } from '@/core/scale';
import { useBattleRank, type BattleRankType } from '@/data/records/scores';
import { useRouteParams } from '@/hooks/useRouteParams';

import { BoardTitle, type BoardOption } from '../rankTable/BoardTitle';
import {
  OWN_ROW_GROUND,
  OWN_ROW_INDEX,
  ROW_HEIGHT,
  RowHeader,
  RowItem,
} from '../rankTable/RankRows';
import { rankCols } from './rankCols';

interface Board {
  /** A plain title, or the sub-boards to choose from. */
  title: string | BoardOption[];
  emptyText: string;
  space?: number;
}

const BOARDS: Record<BattleRankType, Board> = {
  devil: { title: '魔神战团排行榜', emptyText: '还未有人进入榜单，加油吧！' },
  holy: {
    title: [{ id: 0, text: '圣迹战歌榜' }],
    emptyText: '暂无，等待勇士参加圣迹战歌',
    space: ws(6),
  },
  rift: {
    title: [{ id: 0, text: '秘境单人挑战榜' }],
    emptyText: '暂无，等待勇士参加挑战秘境',
    space: ws(6),
  },
};
const UNKNOWN_BOARD: Board = { title: '', emptyText: '暂时没有更多数据' };

/** The warband, battleground or rift board, with the role's own place at the bottom. */
export function ScoreRankScreen() {
  const { rankType, uid, appuid, userType } = useRouteParams<'scoreRankScreen'>();
  const [riftNum, setRiftNum] = useState(0);
  const board = useBattleRank({ roleId: uid, type: userType, appuid }, rankType, riftNum);
  const { title, emptyText, space } = BOARDS[rankType] ?? UNKNOWN_BOARD;
  const table = { cols: rankCols[rankType] ?? [], space };
  const { selfItem, rows } = board;

  return (
    <View style={flex1}>
      <HeaderBar
        title={
          typeof title === 'string' ? (
            title
          ) : (
            <BoardTitle
              sheetTitle="挑战秘境榜单选择"
              options={title}
              value={riftNum}
              onChange={setRiftNum}
            />
          )
        }
      />
      <RowHeader {...table} />
      <PagedList
        reuseRows
        canPull={false}
        tabIndex={0}
        query={board}
        data={rows}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item, index }) => <RowItem {...table} item={item} index={index} />}
        loadingText="加载中..."
        emptyText={emptyText}
        contentContainerStyle={styles.list}
      />
      {/* Before that, nobody knows whether the role is on the board. */}
      {board.data && (
        <View style={styles.band}>
          {selfItem?.name ? (
            <RowItem
              {...table}
              item={selfItem}
              index={OWN_ROW_INDEX}
              backgroundColor="transparent"
            />
          ) : (
            <Text.LabelDark textAlign="center">您尚未加入排行榜，请继续努力吧！</Text.LabelDark>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: ROW_HEIGHT },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: ROW_HEIGHT,
    justifyContent: 'center',
    backgroundColor: OWN_ROW_GROUND,
  },
});
