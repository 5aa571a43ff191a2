import { StyleSheet, View } from 'react-native';

import { DFastImage } from '@/components/DFastImage';
import { Lv } from '@/components/role/Lv';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Avatar } from '@/components/user/Avatar';
import { defaultHeaderUrl } from '@/core/defaults';
import type { DressItem } from '@/core/records/account';
import { ws } from '@/core/scale';

import { Caption } from './Caption';
import { DressItemType } from './dressItem';
import { DressTab } from './DressTab';

const renderPicture = ({ itempic }: DressItem, style = styles.tilePicture) =>
  !!itempic && <DFastImage source={{ uri: itempic }} resizeMode="contain" style={style} />;

/** The author line of a sample post. */
function Preview({ item }: { item: DressItem }) {
  return (
    <>
      <View style={styles.card}>
        <View style={styles.line}>
          <Avatar size={ws(55)} source={{ uri: defaultHeaderUrl }} />
          <View style={styles.author}>
            <Text.LabelDark>冒险者</Text.LabelDark>
            <Lv size={12} lv={60} godLv={60} lvStyle={styles.level} />
          </View>
          {renderPicture(item, styles.picture)}
        </View>
        <Text numberOfLines={1}>我正在使用{item.itemname}背景</Text>
      </View>
      <Caption item={item} nameStyle={styles.name} style={styles.caption} />
    </>
  );
}

export function NewBgTab() {
  return (
    <DressTab
      kind={DressItemType.NewBg}
      len={2}
      previewHeight={ws(252)}
      renderPreview={(item) => <Preview item={item} />}
      tileStyle={styles.tile}
      renderPicture={renderPicture}
    />
  );
}

const styles = StyleSheet.create({
  card: {
    width: ws(338),
    height: ws(102),
    justifyContent: 'center',
    gap: ws(4),
    paddingHorizontal: ws(12),
    backgroundColor: styleConfig.background.$defaultColor,
  },
  line: { flexDirection: 'row', alignItems: 'center' },
  author: { flex: 1, marginLeft: ws(10), gap: ws(2) },
  level: { color: styleConfig.text.color.$label },
  picture: { width: ws(93), height: ws(35) },
  caption: { marginTop: ws(29) },
  name: { fontSize: ws(16), color: styleConfig.tabBar.$defaultColor },
  tile: { width: ws(174), height: ws(80), borderColor: '#514943', backgroundColor: '#1e1815' },
  tilePicture: { width: ws(133), height: ws(50) },
});
