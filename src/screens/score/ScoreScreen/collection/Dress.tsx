import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';

import { roleSheetImages } from '@/assets/roleSheetImages';
import { DHeading } from '@/components/decor/DHeading';
import { Divider } from '@/components/decor/Divider';
import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { listOf } from '@/core/listOf';
import type { CollectionKind, CollectionSummary } from '@/core/records/roleData';
import { ws } from '@/core/scale';
import { splitArray } from '@/core/splitArray';
import { RoleIdContext } from '@/data/records/RoleIdContext';
import { usePush } from '@/hooks/usePush';

import { FramedPicture, SMALL_BOX_WIDTH } from './FramedPicture';

interface DressProps {
  summary?: CollectionSummary | null;
  shareView?: boolean;
}

/** The kinds of collectibles, each with how many the role has. */
export function Dress({ summary, shareView }: DressProps) {
  const { roleId: uid, type, appuid } = useContext(RoleIdContext);
  const push = usePush();
  const [outfits, ...fashion] = listOf(summary?.fashion);

  const renderBox = (item: CollectionKind, size: 'l' | 's') => (
    <CollectionImageBox
      key={item.kind}
      item={item}
      size={size}
      onPress={
        shareView
          ? undefined
          : () => push('collectionListScreen', { item, type, uid, appuid, size })
      }
    />
  );
  const renderGrid = (kinds: CollectionKind[]) =>
    splitArray(kinds, 3).map((row, index) => (
      <View key={index} style={styles.row}>
        {row.map((item, cell) =>
          item ? renderBox(item, 's') : <View key={`gap${cell}`} style={styles.gap} />,
        )}
      </View>
    ));

  return (
    <>
      <View style={styles.section}>
        <DHeading>我的时装</DHeading>
        {outfits && renderBox(outfits, 'l')}
        {renderGrid(fashion)}
      </View>
      <Divider type="solid" height={ws(8)} />
      <View style={styles.section}>
        <DHeading>其他</DHeading>
        {renderGrid(listOf(summary?.other))}
      </View>
    </>
  );
}

interface BoxProps {
  item: CollectionKind;
  size: 'l' | 's';
  onPress?: () => void;
}

function CollectionImageBox({ item, size, onPress }: BoxProps) {
  return (
    <Touchable disabled={!onPress} onPress={onPress}>
      <FramedPicture size={size} uri={item.icon}>
        <View style={[styles.caption, { height: ws(size === 'l' ? 56 : 62) }]}>
          <DFastImage
            source={roleSheetImages['achievement/collection/shadow'].source}
            resizeMode="stretch"
            style={StyleSheet.absoluteFill}
          />
          <Text.Main size={16} numberOfLines={1}>
            {item.name}
          </Text.Main>
          <Text size={13} color="#fff">
            已收集 {item.curNum || 0}/
            <Text size={11} color="#fff">
              {item.maxNum || 0}
            </Text>
          </Text>
        </View>
      </FramedPicture>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  section: { gap: ws(10), paddingVertical: ws(18), paddingHorizontal: styleConfig.$appPaddingX },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  gap: { width: SMALL_BOX_WIDTH },
  caption: { justifyContent: 'flex-end', paddingBottom: ws(6), paddingHorizontal: ws(8) },
});
