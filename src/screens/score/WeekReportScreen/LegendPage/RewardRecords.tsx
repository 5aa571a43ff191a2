import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';

import { PatternBox } from '@/components/decor/PatternBox';
import { DFastImage } from '@/components/DFastImage';
import { PagedList } from '@/components/list/PagedList';
import { RewardItem } from '@/components/RewardItem';
import { Loading } from '@/components/status/Loading';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import type { LegendModuleRecord } from '@/core/records/reports';
import { ws } from '@/core/scale';
import { KEYSTONE_MODULE, useGetLegendModuleList, type ReportRole } from '@/data/records/reports';

import { KEYSTONES } from './keystones';

interface RewardRecordsProps {
  role: ReportRole;
  moduleId: number;
  kind?: number;
}

const HEIGHT = ws(66);
const END_TEXT = '无更多数据';

/** The rewards taken from one source, in a row that pages sideways. */
export function RewardRecords({ role, moduleId, kind }: RewardRecordsProps) {
  const query = useGetLegendModuleList(role, moduleId, kind);
  if (query.rows.length > 0) {
    return (
      <View style={styles.list}>
        <PagedList
          testID="reward-records"
          horizontal
          showsHorizontalScrollIndicator={false}
          canPull={false}
          query={query}
          data={query.rows}
          keyExtractor={({ ts }, index) => `${ts}-${index}`}
          renderItem={({ item }) => (
            <RecordCard record={item} showsKeystone={moduleId === KEYSTONE_MODULE} />
          )}
          endText={END_TEXT}
          footerStyle={styles.end}
        />
      </View>
    );
  }
  if (query.isError && !query.isFetching) {
    return (
      <Touchable onPress={() => void query.refetch()} style={styles.status}>
        <Text>加载失败，点击重试</Text>
      </Touchable>
    );
  }
  return (
    <View style={styles.status}>
      {query.isFetching ? <Loading size={ws(40)} /> : <Text.Label>{END_TEXT}</Text.Label>}
    </View>
  );
}

function RecordCard({
  record,
  showsKeystone,
}: {
  record: LegendModuleRecord;
  showsKeystone: boolean;
}) {
  const keystone = showsKeystone && KEYSTONES.find(({ kind }) => kind === record.kind);
  return (
    <PatternBox patternSize={ws(22)} boxStyle={styles.card}>
      <View style={styles.top}>
        <Text size={12} style={styles.date}>
          {dayjs.unix(record.ts).format('YYYY/MM/DD')}
        </Text>
        {keystone && (
          <View accessible role="img" aria-label={`源自${keystone.name}`} style={styles.top}>
            <Text.Secondary size={11}>源自</Text.Secondary>
            <DFastImage source={keystone.picture.source} size={ws(16)} />
          </View>
        )}
      </View>
      <View style={styles.rewards}>
        {record.items?.slice(0, 4).map(({ icon, num }, index) => (
          <RewardItem key={index} size={ws(26)} icon={icon ?? ''} desc={num} />
        ))}
      </View>
    </PatternBox>
  );
}

const styles = StyleSheet.create({
  list: { height: HEIGHT },
  end: { width: ws(100), height: HEIGHT },
  status: { height: HEIGHT, alignItems: 'center', justifyContent: 'center' },
  card: {
    width: ws(141),
    height: HEIGHT,
    justifyContent: 'center',
    gap: ws(5),
    marginRight: ws(10),
    paddingHorizontal: ws(11),
  },
  top: { flexDirection: 'row', alignItems: 'center', gap: ws(2) },
  date: { flex: 1 },
  rewards: { flexDirection: 'row', gap: ws(4), height: ws(26) },
});
