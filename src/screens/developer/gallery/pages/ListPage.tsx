import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DButtonGroup } from '@/components/DButton/DButtonGroup';
import { Divider } from '@/components/decor/Divider';
import { TopicTag } from '@/components/decor/TopicTag';
import { List, type ListHandle } from '@/components/list/List';
import { Text } from '@/components/Text';
import { flex1 } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import { AuthorInfo } from '@/components/user/AuthorInfo';
import { ws } from '@/core/scale';

const makeRows = (first: number, count: number) =>
  Array.from({ length: count }, (_, place) => ({ id: first + place }));

type Row = ReturnType<typeof makeRows>[number];

function SampleRow({ id }: Row) {
  return (
    <View style={styles.row}>
      <AuthorInfo
        authorId={id}
        authorName={`夜巡者 ${id}`}
        extra='{"roleLevel":60,"roleGodLevel":128}'
        showLike
      />
      <Text style={styles.text}>
        {'霜喉峡谷第三层的暗门找到了！'.repeat(1 + (Math.abs(id) % 5))}
      </Text>
      <View style={styles.topics}>
        <TopicTag size="s" content="#烬月将至#" />
      </View>
      <Divider type="gradientDark" />
    </View>
  );
}

export function ListPage() {
  const list = useRef<ListHandle>(null);
  const [rows, setRows] = useState(() => makeRows(0, 1000));
  const [refreshing, setRefreshing] = useState(false);
  const putOnTop = () => setRows((before) => [...makeRows(before[0].id - 5, 5), ...before]);
  const refresh = () => {
    setRefreshing(true);
    setTimeout(() => {
      putOnTop();
      setRefreshing(false);
    }, 1000);
  };
  return (
    <View style={flex1}>
      <List
        ref={list}
        data={rows}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <SampleRow {...item} />}
        refreshing={refreshing}
        onRefresh={refresh}
        onEndReached={() =>
          setRows((before) => [...before, ...makeRows(before.at(-1)!.id + 1, 20)])
        }
        ListHeaderComponent={<Text.Secondary style={styles.row}>一千行</Text.Secondary>}
      />
      <DButtonGroup
        wrapperStyle={styles.buttons}
        btns={[
          { type: 'cancel', children: '上面加五行', onPress: putOnTop },
          { children: '回到顶部', onPress: () => list.current?.scrollToTop() },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: styleConfig.$appPaddingX, paddingTop: ws(12) },
  text: { paddingVertical: ws(8) },
  buttons: { padding: styleConfig.$appPaddingX, paddingBottom: ws(34) },
  topics: { flexDirection: 'row', gap: ws(8) },
});
