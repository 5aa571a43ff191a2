import { StyleSheet, View } from 'react-native';

import { campaignImages } from '@/assets/campaignImages';
import { DFastImage } from '@/components/DFastImage';
import { FireIcon } from '@/components/icons/social';
import { renditionOf } from '@/components/post/mediaSize';
import { ErrorBoundary } from '@/components/status/ErrorBoundary';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import type { TimelineItem } from '@/core/records/social';
import { ws } from '@/core/scale';
import { splitArray } from '@/core/splitArray';
import { readExtra } from '@/data/builds/content';
import { useEntry } from '@/data/contest/entries';
import { usePush } from '@/hooks/usePush';

import { ItemFooter } from './ItemFooter';

const PICTURE_PIXELS = 600;

export const inPairs = <Entry,>(entries: Entry[]) =>
  splitArray(entries, 2).map((row) => row.filter((entry): entry is Entry => entry !== false));

interface BDActCombineItemProps {
  /** Posts, or the message ids to fetch them by. */
  entries: (TimelineItem | string)[];
  isBest?: boolean;
}

/** A row of entry cards. */
export function BDActCombineItem({ entries, isBest }: BDActCombineItemProps) {
  return (
    <View style={styles.row}>
      {entries.map((entry) => (
        <ErrorBoundary
          key={typeof entry === 'string' ? entry : entry.message_id}
          fallback={<View />}
        >
          {typeof entry === 'string' ? (
            <FetchedItem id={entry} isBest={isBest} />
          ) : (
            <BDActItem entry={entry} isBest={isBest} />
          )}
        </ErrorBoundary>
      ))}
    </View>
  );
}

function FetchedItem({ id, isBest }: { id: string; isBest?: boolean }) {
  const { data } = useEntry(id);
  return data?.message_id ? <BDActItem entry={data} isBest={isBest} /> : null;
}

function BDActItem({ entry, isBest }: { entry: TimelineItem; isBest?: boolean }) {
  const push = usePush();
  const { skillInfo, content } = readExtra(entry);
  const media = entry.media_url?.[0];
  return (
    <View testID="entry" style={styles.card}>
      <Touchable
        accessibilityRole="link"
        onPress={() => push('newsDetailScreen', { id: entry.message_id })}
      >
        <View style={styles.picture}>
          {!!media?.url && (
            <DFastImage
              source={{ uri: renditionOf(media, PICTURE_PIXELS) }}
              resizeMode="cover"
              style={StyleSheet.absoluteFill}
            />
          )}
        </View>
        <View style={styles.line}>
          {!!skillInfo?.icon && (
            <DFastImage source={{ uri: skillInfo.icon }} style={styles.skill} />
          )}
          <Text.Primary size={13} numberOfLines={1} style={styles.text}>
            {skillInfo?.name}
          </Text.Primary>
        </View>
        <View style={styles.line}>
          <FireIcon size={ws(18)} color={styleConfig.text.color.$secondary} />
          <Text size={12} numberOfLines={1} style={styles.text}>
            {content}
          </Text>
        </View>
      </Touchable>
      <ItemFooter entry={entry} />
      {isBest && (
        <DFastImage
          accessibilityLabel="精选作品"
          source={campaignImages['bdAct/best'].source}
          style={styles.badge}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: ws(10) },
  card: {
    width: ws(165),
    flexShrink: 1,
    marginTop: ws(10),
    borderWidth: ws(0.5),
    borderColor: '#5B4E41',
    backgroundColor: styleConfig.background.$dark,
  },
  picture: { aspectRatio: 164 / 93, backgroundColor: styleConfig.background.$picture },
  line: {
    height: ws(18),
    marginTop: ws(7),
    marginHorizontal: ws(8),
    flexDirection: 'row',
    alignItems: 'center',
    gap: ws(6),
  },
  skill: { width: ws(18), height: ws(18), borderRadius: ws(9) },
  text: { flex: 1 },
  badge: { position: 'absolute', top: 0, right: 0, width: ws(57), height: ws(16) },
});
