import { StyleSheet } from 'react-native';

import { Avatar } from '@/components/user/Avatar';
import { defaultHeaderUrl } from '@/core/defaults';
import type { DressItem } from '@/core/records/account';
import { ws } from '@/core/scale';

import { Caption } from './Caption';
import { DressItemType } from './dressItem';
import { DressTab } from './DressTab';

const Framed = ({ item, size }: { item: DressItem; size: number }) => (
  <Avatar
    size={size}
    source={{ uri: defaultHeaderUrl }}
    headerFrame={item.itempic ? { uri: item.itempic } : undefined}
  />
);

export function HeaderTab() {
  return (
    <DressTab
      kind={DressItemType.Header}
      len={3}
      previewHeight={ws(211)}
      renderPreview={(item) => (
        <>
          <Framed item={item} size={ws(124)} />
          <Caption item={item} noDescription="" />
        </>
      )}
      tileStyle={styles.tile}
      selectedStyle={styles.selected}
      renderPicture={(item) => <Framed item={item} size={ws(94)} />}
    />
  );
}

const styles = StyleSheet.create({
  tile: { width: ws(114), height: ws(114), backgroundColor: '#1F1814' },
  selected: { boxShadow: '0 0 6px rgba(250,227,124,0.45)' },
});
