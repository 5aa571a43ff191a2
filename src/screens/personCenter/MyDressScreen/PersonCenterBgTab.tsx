import { StyleSheet, View } from 'react-native';

import { personImages } from '@/assets/personImages';
import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Avatar } from '@/components/user/Avatar';
import { defaultHeaderUrl } from '@/core/defaults';
import type { DressItem } from '@/core/records/account';
import { ws } from '@/core/scale';

import { Caption } from './Caption';
import { DressItemType } from './dressItem';
import { DressTab } from './DressTab';

const Count = ({ label }: { label: string }) => (
  <View style={styles.count}>
    <Text.Main textSize="xs">999</Text.Main>
    <Text.LabelDark textSize="xs">{label}</Text.LabelDark>
  </View>
);

/** A small copy of the person centre's header. */
function Preview({ item }: { item: DressItem }) {
  return (
    <>
      <View style={styles.page}>
        <DFastImage source={{ uri: item.itempic }} resizeMode="cover" style={styles.picture} />
        <View style={styles.strip}>
          <Avatar size={ws(78)} source={{ uri: defaultHeaderUrl }} wrapperStyle={styles.avatar} />
          <Count label="关注" />
          <View style={styles.bar} />
          <Count label="粉丝" />
        </View>
      </View>
      <DFastImage
        source={personImages['personCenter/shade'].source}
        resizeMode="stretch"
        style={styles.shade}
      />
      <Caption item={item} style={styles.caption} />
    </>
  );
}

export function PersonCenterBgTab() {
  return (
    <DressTab
      kind={DressItemType.PersonBg}
      len={2}
      previewHeight={ws(252)}
      renderPreview={(item) => <Preview item={item} />}
      tileStyle={styles.tile}
      selectedStyle={styles.selected}
      renderPicture={({ itempic }) => (
        <DFastImage source={{ uri: itempic }} resizeMode="cover" style={StyleSheet.absoluteFill} />
      )}
    />
  );
}

const styles = StyleSheet.create({
  page: { width: ws(249), backgroundColor: styleConfig.background.$defaultColor },
  picture: { height: ws(110) },
  strip: {
    height: ws(66),
    flexDirection: 'row',
    justifyContent: 'flex-end',
    paddingTop: ws(6),
  },
  avatar: { position: 'absolute', top: ws(-26), left: ws(4) },
  count: { alignItems: 'center', paddingHorizontal: ws(14) },
  bar: { width: ws(0.67), height: ws(16), marginTop: ws(8), backgroundColor: '#47413b' },
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: ws(160) },
  caption: { marginTop: ws(-20) },
  tile: {
    width: ws(174),
    height: ws(83),
    borderColor: '#514943',
    backgroundColor: styleConfig.background.$light,
  },
  selected: { borderWidth: ws(1) },
});
