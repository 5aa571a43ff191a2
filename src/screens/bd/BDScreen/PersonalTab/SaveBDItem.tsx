import { StyleSheet, View } from 'react-native';

import { BuildRow } from '@/components/build/BuildRow';
import { CareerFooter } from '@/components/build/MyBDFooter';
import { TopicTag } from '@/components/decor/TopicTag';
import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { flex1 } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { CareerText } from '@/core/enums/career';
import { timeAgo } from '@/core/format/time';
import { getFilePickerURL } from '@/core/pictureUrl';
import type { SaveHistoryRow } from '@/core/records/builds';
import { ws } from '@/core/scale';
import { usePush } from '@/hooks/usePush';
import { useAppDispatch } from '@/store/hooks';
import { onOpenOption, setCurrentSaveItem } from '@/store/slices/bdMyTab';

/** A build that the player saved into the game, and for which role. */
export function SaveBDItem({ item }: { item: SaveHistoryRow }) {
  const push = usePush();
  const dispatch = useAppDispatch();
  const { messageId, saveTime, svrName, roleName, title, career, topics, media } = item;
  const tags = [CareerText[career], ...(topics ?? [])].filter(Boolean);

  const openOptions = () => {
    dispatch(setCurrentSaveItem(item));
    dispatch(onOpenOption({ listType: 'save', from: 'bd' }));
  };
  return (
    <BuildRow>
      <Touchable
        accessibilityRole="none"
        onPress={() => push('bdDetailScreen', { id: String(messageId) })}
        style={styles.card}
      >
        <View style={styles.header}>
          <Text.LabelDark size={12}>{timeAgo(saveTime)}</Text.LabelDark>
          <Text.Secondary size={12} numberOfLines={1} style={styles.role}>
            {`[${svrName || '默认服务器'}] `}
            <Text.LabelDark size={12}>{roleName}</Text.LabelDark>
          </Text.Secondary>
        </View>
        <Text style={styles.title}>{title}</Text>
        <View style={styles.tags}>
          {tags.map((tag, index) => (
            <TopicTag key={index} content={tag} size="s" />
          ))}
        </View>
        <View style={styles.picture}>
          {!!media && (
            <DFastImage
              source={{ uri: getFilePickerURL({ url: media, w: 945 }) }}
              resizeMode="contain"
              style={flex1}
            />
          )}
        </View>
        <CareerFooter career={career} onMore={openOptions} />
      </Touchable>
    </BuildRow>
  );
}

const styles = StyleSheet.create({
  card: { paddingBottom: ws(10) },
  header: { flexDirection: 'row', gap: ws(10), paddingBottom: ws(8) },
  role: { flex: 1, textAlign: 'right' },
  title: { marginBottom: ws(6), fontSize: ws(15), lineHeight: ws(20) },
  tags: { flexDirection: 'row', flexWrap: 'wrap', columnGap: ws(6), marginBottom: ws(3) },
  picture: {
    height: ws(121.67),
    padding: ws(8),
    marginBottom: ws(8),
    backgroundColor: styleConfig.background.$dark,
  },
});
