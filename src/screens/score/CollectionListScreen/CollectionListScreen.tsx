import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { HeaderBar } from '@/components/header/HeaderBar';
import { List } from '@/components/list/List';
import { DarkModal } from '@/components/overlay/DarkModal';
import { RetryButton } from '@/components/status/RetryButton';
import { Status } from '@/components/status/Status';
import { styleConfig } from '@/components/theme/styleConfig';
import { listOf } from '@/core/listOf';
import type { CollectionEntry } from '@/core/records/roleData';
import { ws } from '@/core/scale';
import { splitArray } from '@/core/splitArray';
import { useDetailCollection } from '@/data/records/roleSheet';
import { useRouteParams } from '@/hooks/useRouteParams';

import { SMALL_BOX_WIDTH } from '../ScoreScreen/collection/FramedPicture';
import { CollectionDetail } from './CollectionDetail';
import { OutfitBox, SmallCollectionImageBox } from './entryBoxes';

const PER_ROW = 3;

/** The entries of one kind of collectibles, obtained or not. */
export function CollectionListScreen() {
  const { item, type, uid, appuid, size } = useRouteParams<'collectionListScreen'>();
  const query = useDetailCollection({ roleId: uid, type, appuid }, item?.kind);
  const entries = listOf(query.data?.collections);
  const count = item?.maxNum ? `（${item.curNum || 0}/${item.maxNum}）` : '';

  function renderContent() {
    if (query.isLoading) return <Status type="loading" description="加载中..." />;
    if (query.isLoadingError) {
      return (
        <Status
          type="error"
          description="出错了啦"
          operate={<RetryButton onPress={() => query.refetch()} />}
        />
      );
    }
    if (entries.length === 0) return <Status type="empty" description="暂无更多藏品" />;
    return size === 'l' ? <Outfits entries={entries} /> : <Grid entries={entries} />;
  }

  return (
    <View style={styles.page}>
      <HeaderBar title={`${item?.name ?? ''}${count}`} />
      {renderContent()}
    </View>
  );
}

const keyByPlace = (_row: unknown, index: number) => String(index);

function Outfits({ entries }: { entries: CollectionEntry[] }) {
  return (
    <List
      data={entries}
      keyExtractor={keyByPlace}
      contentContainerStyle={styles.list}
      renderItem={({ item }) => (
        <View style={styles.cell}>
          <OutfitBox entry={item} />
        </View>
      )}
    />
  );
}

function Grid({ entries }: { entries: CollectionEntry[] }) {
  const [openIndex, setOpenIndex] = useState<number>();
  return (
    <>
      <List
        data={splitArray(entries, PER_ROW)}
        keyExtractor={keyByPlace}
        contentContainerStyle={styles.list}
        renderItem={({ item: row, index }) => (
          <View style={[styles.cell, styles.row]}>
            {row.map((entry, column) =>
              entry ? (
                <SmallCollectionImageBox
                  key={column}
                  entry={entry}
                  onPress={() => setOpenIndex(index * PER_ROW + column)}
                />
              ) : (
                <View key={column} style={styles.gap} />
              ),
            )}
          </View>
        )}
      />
      <DarkModal
        isOpen={openIndex !== undefined}
        onClose={() => setOpenIndex(undefined)}
        backdropOpacity={0.6}
        style={styles.modal}
      >
        <CollectionDetail data={entries} defaultIndex={openIndex} />
      </DarkModal>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: styleConfig.background.$defaultColor },
  list: { paddingVertical: ws(13) },
  cell: { paddingVertical: ws(5), paddingHorizontal: styleConfig.$appPaddingX },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  gap: { width: SMALL_BOX_WIDTH },
  modal: { overflow: 'hidden' },
});
