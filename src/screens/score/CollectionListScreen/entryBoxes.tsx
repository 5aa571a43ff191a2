import { StyleSheet, View } from 'react-native';

import { roleSheetImages } from '@/assets/roleSheetImages';
import { DFastImage } from '@/components/DFastImage';
import { LockIcon } from '@/components/icons/marks';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { listOf } from '@/core/listOf';
import type { CollectionEntry } from '@/core/records/roleData';
import { ws } from '@/core/scale';

import { FramedPicture } from '../ScoreScreen/collection/FramedPicture';

const LOCK_COLOR = '#6d665e';

/** An outfit with its pieces. */
export function OutfitBox({ entry }: { entry: CollectionEntry }) {
  const pieces = listOf(entry.children);
  const obtained = pieces.filter(({ unlock }) => unlock).length;
  return (
    <FramedPicture size="l" uri={entry.icon}>
      <DFastImage
        source={roleSheetImages['achievement/collection/fanshion-shadow'].source}
        resizeMode="stretch"
        style={StyleSheet.absoluteFill}
      />
      {obtained === 0 && <View style={styles.veil} />}
      <View style={styles.foot}>
        <View style={styles.caption}>
          <Text size={13} numberOfLines={1} style={styles.name}>
            {entry.name}
          </Text>
          {obtained > 0 ? (
            <Text size={13}>
              <Text.Primary size={18}>{obtained}</Text.Primary>/{pieces.length}
            </Text>
          ) : (
            <View accessible aria-label="未获得">
              <LockIcon size={ws(18)} color={LOCK_COLOR} />
            </View>
          )}
        </View>
        {pieces.map(({ icon, unlock }, index) => (
          <View key={index} style={styles.piece}>
            <DFastImage
              source={roleSheetImages['achievement/collection/detail-bg-s'].source}
              style={StyleSheet.absoluteFill}
            />
            {!!icon && (
              <DFastImage source={{ uri: icon }} resizeMode="contain" style={styles.pieceIcon} />
            )}
            {unlock ? (
              <DFastImage
                source={roleSheetImages['achievement/collection/check'].source}
                size={ws(34)}
              />
            ) : (
              <View style={styles.veil} />
            )}
          </View>
        ))}
      </View>
    </FramedPicture>
  );
}

export function SmallCollectionImageBox({
  entry,
  onPress,
}: {
  entry: CollectionEntry;
  onPress: () => void;
}) {
  return (
    <Touchable
      aria-label={`${entry.name}，${entry.unlock ? '已获得' : '未获得'}`}
      onPress={onPress}
    >
      <FramedPicture size="s" uri={entry.icon}>
        {!entry.unlock && (
          <View style={[styles.veil, styles.locked]}>
            <LockIcon size={ws(22)} color={LOCK_COLOR} />
          </View>
        )}
      </FramedPicture>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  locked: { alignItems: 'flex-end', justifyContent: 'flex-end', padding: ws(6) },
  foot: { flexDirection: 'row', alignItems: 'flex-end', gap: ws(6), padding: ws(6) },
  caption: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: ws(6),
    height: ws(30),
    paddingLeft: ws(4),
  },
  name: { flexShrink: 1 },
  piece: { width: ws(34), height: ws(44), justifyContent: 'flex-end' },
  pieceIcon: { ...StyleSheet.absoluteFill, margin: ws(3) },
});
