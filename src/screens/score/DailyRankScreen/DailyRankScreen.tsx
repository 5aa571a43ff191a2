import dayjs from 'dayjs';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { DButton } from '@/components/DButton/DButton';
import { PatternBox } from '@/components/decor/PatternBox';
import { HeaderBar } from '@/components/header/HeaderBar';
import { ResultComing } from '@/components/icons/placeholders';
import { PagedList } from '@/components/list/PagedList';
import { Empty } from '@/components/status/Empty';
import { LoadFailed } from '@/components/status/LoadFailed';
import { Status } from '@/components/status/Status';
import { Text } from '@/components/Text';
import { flex1 } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import { timeAgo } from '@/core/format/time';
import type { DailyRankItem } from '@/core/records/boards';
import { ws } from '@/core/scale';
import { useGetDailyChallengeRank } from '@/data/records/dailyRank';
import { useDailyRankSwitch } from '@/data/records/sharing';
import { useCurrentRole } from '@/hooks/useCurrentRole';
import { useRootNavigation } from '@/hooks/useRootNavigation';

import { BoardTitle } from '../rankTable/BoardTitle';
import {
  OWN_ROW_GROUND,
  OWN_ROW_INDEX,
  RowHeader,
  RowItem,
  type RankColumn,
} from '../rankTable/RankRows';
import { getCols } from './getCols';
import { FIRST_BOARD, TabBar } from './TabBar';

const CATEGORIES = [
  { id: 1, text: 'Tarnel排行榜' },
  { id: 2, text: '工会排行榜' },
];
const NOT_RANKED = -1;
const BAND_HEIGHT = ws(52);

const updateText = (unixTime: number) =>
  `${timeAgo(unixTime * 1000)}更新 (数据源：${dayjs.unix(unixTime).format('YYYY年 M月D日')})`;

/** Today's boards. Only a player who shares their own data gets to see them. */
export function DailyRankScreen() {
  const [category, setCategory] = useState(CATEGORIES[0].id);
  const [board, setBoard] = useState(FIRST_BOARD);
  const uid = useCurrentRole('score')?.uid;
  const sharing = useDailyRankSwitch();
  const rank = useGetDailyChallengeRank(uid, category, board.rankType);
  const cols = getCols(board.valueName);

  return (
    <View style={flex1}>
      <HeaderBar
        title={
          <BoardTitle
            sheetTitle="选择榜单类型"
            options={CATEGORIES}
            value={category}
            onChange={setCategory}
          />
        }
      />
      <TabBar value={board} onChange={setBoard} />
      <Text textSize="xs" color="#766C64" style={styles.caption}>
        {rank.updateTime ? updateText(rank.updateTime) : ''}
      </Text>
      <RowHeader cols={cols} style={styles.header} thStyle={styles.heading} />
      {sharing.data?.dailyReport === 1 ? (
        <View style={flex1}>
          <PagedList
            // Another board starts at its top.
            key={`${category}-${board.rankType}`}
            reuseRows
            query={rank}
            data={rank.rows}
            keyExtractor={(_, index) => String(index)}
            renderItem={({ item, index }) => <RowItem cols={cols} item={item} index={index} />}
            emptyText="无更多数据"
            endText="无更多数据"
            footerStyle={styles.footer}
            contentContainerStyle={styles.list}
          />
          {uid && sharing.data.uids?.includes(uid) ? (
            rank.selfItem && <OwnPlace item={rank.selfItem} cols={cols} />
          ) : (
            <RoleNotShared />
          )}
        </View>
      ) : (
        <Closed sharing={sharing} />
      )}
    </View>
  );
}

/** Lies over the list's end. */
const Band = ({ children }: { children: ReactNode }) => (
  <PatternBox patternSize={ws(30)} boxStyle={styles.band}>
    {children}
  </PatternBox>
);

interface OwnPlaceProps {
  item: DailyRankItem;
  cols: RankColumn<DailyRankItem>[];
}

const OwnPlace = ({ item, cols }: OwnPlaceProps) => (
  <Band>
    {item.rank === NOT_RANKED ? (
      <Text.LabelDark textAlign="center">当前角色未上榜</Text.LabelDark>
    ) : (
      <RowItem cols={cols} item={item} index={OWN_ROW_INDEX} backgroundColor="transparent" />
    )}
  </Band>
);

function RoleNotShared() {
  const navigation = useRootNavigation();
  return (
    <Band>
      <View style={styles.notShared}>
        <Text.LabelDark>当前角色未开启数据共享权限</Text.LabelDark>
        <DButton
          bordered
          wrapperStyle={styles.bandButton}
          _text={{ size: 12, color: styleConfig.text.color.$secondary }}
          onPress={() => navigation.navigate('privateSettingScreen')}
        >
          前往设置
        </DButton>
      </View>
    </Band>
  );
}

/** In place of the list, unless sharing is known to be on. */
function Closed({ sharing }: { sharing: ReturnType<typeof useDailyRankSwitch> }) {
  const navigation = useRootNavigation();
  if (sharing.isPending) return <Status type="loading" description="加载中" />;
  if (!sharing.data) return <LoadFailed onRetry={() => void sharing.refetch()} />;
  return (
    <Empty Icon={ResultComing} description="需要开启排行榜数据共享权限" style={styles.closed}>
      <DButton
        bordered
        wrapperStyle={styles.closedButton}
        _text={{ size: 12 }}
        onPress={() => navigation.navigate('privateSettingScreen')}
      >
        前往设置
      </DButton>
    </Empty>
  );
}

const styles = StyleSheet.create({
  // Keeps its height while a board loads.
  caption: { height: ws(28), lineHeight: ws(28), paddingHorizontal: styleConfig.$appPaddingX },
  header: { backgroundColor: '#28231e' },
  heading: { color: styleConfig.tabBar.$defaultColor },
  list: { paddingBottom: BAND_HEIGHT },
  footer: { height: ws(66) },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: BAND_HEIGHT,
    justifyContent: 'center',
    backgroundColor: OWN_ROW_GROUND,
  },
  notShared: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: styleConfig.$appPaddingX,
  },
  bandButton: { width: ws(80), height: ws(30) },
  closed: { marginTop: ws(80) },
  closedButton: { width: ws(130), height: ws(24), marginTop: ws(8) },
});
