import { ScrollView, StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { ImageWithBg } from '@/components/build/ImageWithBg';
import { Divider } from '@/components/decor/Divider';
import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { enumPetType } from '@/core/enums/buildRank';
import type { PetRankInfo } from '@/core/records/builds';
import { ws } from '@/core/scale';

const ATTRIBUTES = [
  { title: '活力', field: 'attrLiliang', icon: '01' },
  { title: '韧性', field: 'attrRenxing', icon: '02' },
  { title: '敏捷', field: 'attrMinjie', icon: '03' },
  { title: '魔法', field: 'attrMoli', icon: '04' },
] as const;

/** A pet's card: its picture, attributes, feature and skills. */
export function PetDetail({ item }: { item: PetRankInfo }) {
  return (
    <View testID="pet-card" style={styles.card}>
      <DFastImage
        source={images['pet/03-bg/gui_img_zhanchong_tipsbg2'].source}
        resizeMode="contain"
        style={StyleSheet.absoluteFill}
      />
      <DFastImage
        source={images['pet/03-bg/gui_img_zhanchong_tipsweibu2'].source}
        style={styles.tail}
      />
      <Header item={item} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.body}>
        {ATTRIBUTES.map(({ title, field, icon }) => (
          <View key={field} style={styles.line}>
            <DFastImage
              source={images[`pet/04-icon/04-1/gui_icon_fuwenben_pet_shuxing${icon}_nml`].source}
              size={ws(18)}
            />
            <Text size={13}>{title}</Text>
            <View style={styles.bar}>
              <DFastImage
                source={images['pet/bg_progress'].source}
                resizeMode="stretch"
                style={StyleSheet.absoluteFill}
              />
              <Text.Primary size={12}>{item[field]}</Text.Primary>
            </View>
          </View>
        ))}
        <Divider type="gradientDark" style={styles.divider} />
        <Text.Main style={styles.bold}>特性</Text.Main>
        <Text.Secondary style={styles.desc}>{item.feature}</Text.Secondary>
        <Divider type="gradientDark" style={styles.divider} />
        <Text.Main>技能总览</Text.Main>
        <Text size={12}>天生技能</Text>
        <View style={styles.line}>
          <ImageWithBg
            bgSource={images['pet/04-icon/bg_skill'].source}
            source={item.skillIcon ? { uri: item.skillIcon } : undefined}
            wrapperStyle={styles.skillFrame}
            imgStyle={styles.skillIcon}
          />
          <Text.Secondary style={[styles.desc, styles.rest]}>{item.skillDesc}</Text.Secondary>
        </View>
        <Text size={12}>被动技能</Text>
        <Text.Secondary style={styles.desc}>{item.assiveskillDesc}</Text.Secondary>
      </ScrollView>
    </View>
  );
}

function Header({ item: { icon, name, petTag } }: { item: PetRankInfo }) {
  return (
    <View style={styles.header}>
      <View style={styles.picture}>
        {!!icon && <DFastImage source={{ uri: icon }} size={ws(95)} />}
      </View>
      <DFastImage
        source={images['pet/01-frame/gui_img_zhanchong_tipsbiaoti2'].source}
        resizeMode="stretch"
        style={styles.titleFrame}
      />
      <View style={styles.nameLine}>
        {Number(petTag) === enumPetType.HUNDUN && <ChaosMark size={ws(25)} />}
        <Text.Primary
          accessibilityRole="header"
          textSize="xl"
          numberOfLines={2}
          style={styles.name}
        >
          {name}
        </Text.Primary>
      </View>
    </View>
  );
}

export function ChaosMark({ size }: { size: number }) {
  return (
    <View accessible role="img" aria-label="混沌">
      <DFastImage source={images['pet/icon_hundun2'].source} size={size} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: ws(252), height: ws(480), paddingBottom: ws(26) },
  tail: { position: 'absolute', bottom: -ws(30), width: ws(252), height: ws(103) },
  header: { height: ws(126), flexDirection: 'row', padding: ws(12), overflow: 'hidden' },
  picture: { width: ws(95), height: ws(95), backgroundColor: '#110D07' },
  titleFrame: { position: 'absolute', top: 0, left: 0, width: ws(252), height: ws(171) },
  nameLine: {
    flex: 1,
    height: ws(95),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: ws(4),
    paddingLeft: ws(6),
  },
  name: { flexShrink: 1 },
  body: { gap: ws(6), paddingVertical: ws(8), paddingHorizontal: styleConfig.$appPaddingX },
  line: { flexDirection: 'row', alignItems: 'center', gap: ws(6) },
  bar: {
    flex: 1,
    height: ws(16),
    marginLeft: ws(4),
    alignItems: 'center',
    justifyContent: 'center',
  },
  divider: { marginVertical: ws(2) },
  bold: { fontWeight: '600' },
  desc: { fontSize: ws(12), lineHeight: ws(17) },
  rest: { flex: 1 },
  skillFrame: { width: ws(45), height: ws(45) },
  skillIcon: { width: ws(30), height: ws(30), borderRadius: ws(15) },
});
