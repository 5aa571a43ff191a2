import { StyleSheet, View } from 'react-native';

import { achievementImages } from '@/assets/achievementImages';
import { DHeading } from '@/components/decor/DHeading';
import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { secondFormat } from '@/core/format/time';
import type { RiftRecord } from '@/core/records/scores';
import { ws } from '@/core/scale';
import { useRiftRecord } from '@/data/records/scores';

import { EmptyScore } from '../../shared/EmptyScore';
import { NotLoaded } from '../../shared/NotLoaded';
import { RankButton } from '../../shared/RankButton';

const COLUMNS = ['类别', '本周排名', '最高层数', '最短用时'];
const CAP = ws(8);
const TIP_SHADE = '#211d19';

/** The role's single-player rift standing of this week. */
export function ChallengeRift() {
  const query = useRiftRecord();
  return (
    <View style={styles.block}>
      <View style={styles.heading}>
        <DHeading>挑战回顾</DHeading>
        <RankButton rankType="rift" />
      </View>
      <TableHead />
      <View style={styles.body}>
        {query.data === undefined ? <NotLoaded query={query} /> : <Standing {...query.data} />}
      </View>
    </View>
  );
}

function TableHead() {
  const part = (name: 'table-head-left' | 'table-head' | 'table-head-right') =>
    achievementImages[`achievement/records/${name}`].source;
  return (
    <View style={styles.head}>
      <DFastImage source={part('table-head-left')} resizeMode="stretch" style={styles.cap} />
      <View style={styles.headCells}>
        <DFastImage
          source={part('table-head')}
          resizeMode="stretch"
          style={StyleSheet.absoluteFill}
        />
        {COLUMNS.map((name) => (
          <Text.Black key={name} size={11} style={styles.cell}>
            {name}
          </Text.Black>
        ))}
      </View>
      <DFastImage source={part('table-head-right')} resizeMode="stretch" style={styles.cap} />
    </View>
  );
}

function Standing({ rank, level = 0, costTime, surpassPercent }: RiftRecord) {
  if (!rank) {
    return (
      <View style={styles.empty}>
        <EmptyScore />
      </View>
    );
  }
  const cells = [
    '秘境单人',
    `第${rank}名`,
    level > 0 ? level : '-',
    level > 0 ? secondFormat(costTime ?? 0) : '--:--',
  ];
  return (
    <>
      <View testID="rift-standing" style={styles.row}>
        {cells.map((text, index) => (
          <Text key={COLUMNS[index]} textSize="s" style={styles.cell}>
            {text}
          </Text>
        ))}
      </View>
      {typeof surpassPercent === 'number' && (
        <>
          <View style={styles.pointer} />
          <Text.Secondary size={11} style={styles.tip}>
            当前单人挑战最高到达层数已超过同服务器
            <Text.Primary size={11}>{`${surpassPercent}%`}</Text.Primary>
            的冒险者
          </Text.Secondary>
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: styleConfig.$appPaddingX },
  heading: {
    height: ws(46),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  head: { height: ws(20), flexDirection: 'row' },
  cap: { width: CAP, height: ws(20) },
  // It overlaps the caps, so that no seam shows between whole pixels.
  headCells: { flex: 1, flexDirection: 'row', alignItems: 'center', marginHorizontal: -1 },
  cell: { flex: 1, textAlign: 'center' },
  body: { minHeight: ws(400) },
  empty: { paddingTop: ws(24) },
  row: { height: ws(40), flexDirection: 'row', alignItems: 'center', paddingHorizontal: CAP },
  pointer: {
    alignSelf: 'flex-start',
    marginLeft: ws(36),
    borderLeftWidth: ws(6),
    borderRightWidth: ws(6),
    borderBottomWidth: ws(6),
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderBottomColor: TIP_SHADE,
  },
  tip: { padding: ws(10), backgroundColor: TIP_SHADE },
});
