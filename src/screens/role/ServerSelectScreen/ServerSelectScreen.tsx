import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { HeaderBar } from '@/components/header/HeaderBar';
import { List } from '@/components/list/List';
import { ListFailed } from '@/components/list/ListFailed';
import { SearchInput } from '@/components/search/SearchInput';
import { Empty } from '@/components/status/Empty';
import { Loading } from '@/components/status/Loading';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';
import { useRootNavigation } from '@/hooks/useRootNavigation';

import type { ServerSection } from './sections';
import { useServerList } from './useServerList';

type Row = { letter: string } | (ServerSection['data'][number] & { key: string; isLast: boolean });

const toRows = (sections: ServerSection[]): Row[] =>
  sections.flatMap(({ title, data }) => [
    { letter: title },
    ...data.map((server, place) => ({
      ...server,
      key: `${server.hostNum}-${place}`,
      isLast: place === data.length - 1,
    })),
  ]);

/** Every server of the game, found by name or by pinyin. */
export function ServerSelectScreen() {
  const navigation = useRootNavigation();
  const [keyword, setKeyword] = useState('');
  const { sectionsData, ...state } = useServerList(keyword);
  const rows = toRows(sectionsData);
  const letters = rows.flatMap((row, index) => ('letter' in row ? [index] : []));

  return (
    <View style={styles.screen}>
      <HeaderBar title="选择服务器" />
      <SearchInput autoFocus={false} onChange={setKeyword} style={styles.search} />
      <View style={styles.list}>
        <List
          data={rows}
          keyboardShouldPersistTaps="handled"
          keyExtractor={(row) => ('letter' in row ? row.letter : row.key)}
          getItemType={(row) => ('letter' in row ? 'letter' : 'server')}
          stickyHeaderIndices={letters}
          renderItem={({ item }) =>
            'letter' in item ? (
              <Letter letter={item.letter} />
            ) : (
              <Server
                name={item.serverName}
                isLast={item.isLast}
                onPress={() => {
                  const { hostNum, serverName } = item;
                  navigation.navigate('bindAvatarScreen', { hostNum, serverName });
                }}
              />
            )
          }
          ListEmptyComponent={<NoServers {...state} />}
        />
      </View>
    </View>
  );
}

function Letter({ letter }: { letter: string }) {
  return (
    <View style={styles.letter}>
      <Text.Secondary size={13}>{letter}</Text.Secondary>
    </View>
  );
}

interface ServerProps {
  name: string;
  /** The next letter follows; it needs no line. */
  isLast: boolean;
  onPress: () => void;
}

function Server({ name, isLast, onPress }: ServerProps) {
  return (
    <Touchable onPress={onPress} style={[styles.server, !isLast && styles.line]}>
      <Text numberOfLines={1}>{name}</Text>
    </Touchable>
  );
}

function NoServers({
  isLoading,
  hasFailed,
  refetch,
}: Omit<ReturnType<typeof useServerList>, 'sectionsData'>) {
  if (hasFailed) return <ListFailed onRetry={refetch} />;
  if (!isLoading) return <Empty description="未找到相关内容" />;
  return (
    <View style={styles.busy}>
      <Loading />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: styleConfig.background.$defaultColor },
  search: { marginVertical: ws(12), marginHorizontal: styleConfig.$appPaddingX },
  list: { flex: 1 },
  letter: {
    justifyContent: 'center',
    height: ws(28),
    paddingHorizontal: styleConfig.$appPaddingX,
    backgroundColor: styleConfig.background.$dark,
  },
  server: {
    justifyContent: 'center',
    height: ws(48),
    marginHorizontal: styleConfig.$appPaddingX,
  },
  line: { borderBottomWidth: ws(0.33), borderBottomColor: styleConfig.border.$thinColor },
  busy: { alignItems: 'center', paddingTop: ws(60) },
});
