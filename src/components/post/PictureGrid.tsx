import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { DFastImage } from '@/components/DFastImage';
import { frameLine } from '@/components/post/frameLine';
import { LongPictureMark } from '@/components/post/LongPictureMark';
import { isLongPicture, renditionOf, type WindowSize } from '@/components/post/mediaSize';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import type { TimelineMedia } from '@/core/records/social';
import { ws } from '@/core/scale';

const COLUMNS = 3;
/** Pixels of a cell on the highest-density screens. */
const CELL_PIXELS = 327;

interface CellProps {
  media: TimelineMedia;
  window: WindowSize;
  onPress: () => void;
}

function Cell({ media, window, onPress }: CellProps) {
  return (
    <Touchable aria-label="查看图片" onPress={onPress} style={[styles.cell, styles.ground]}>
      {!!media.url && (
        <DFastImage
          source={{ uri: renditionOf(media, CELL_PIXELS) }}
          resizeMode="cover"
          style={styles.picture}
        />
      )}
      {isLongPicture(media, window) && <LongPictureMark />}
    </Touchable>
  );
}

interface PictureGridProps {
  medias: TimelineMedia[];
  onPress: (index: number) => void;
}

/** Two pictures or more, in rows of three. */
export function PictureGrid({ medias, onPress }: PictureGridProps) {
  const window = useWindowDimensions();
  const rows = Array.from({ length: Math.ceil(medias.length / COLUMNS) }, (_, row) => row);
  return (
    <View style={styles.grid}>
      {rows.map((row) => (
        <View key={row} style={styles.row}>
          {[0, 1, 2].map((column) => {
            const index = COLUMNS * row + column;
            const media = medias[index];
            // An empty cell keeps the others of a short row in their columns.
            if (!media) return <View key={column} style={styles.cell} />;
            return (
              <Cell key={column} media={media} window={window} onPress={() => onPress(index)} />
            );
          })}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { gap: ws(5) },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  cell: { width: ws(109), height: ws(109) },
  ground: { backgroundColor: styleConfig.text.color.$label },
  picture: { width: '100%', height: '100%', ...frameLine },
});
