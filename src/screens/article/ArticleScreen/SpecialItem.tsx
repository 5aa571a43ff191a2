import { StyleSheet, View } from 'react-native';

import { articleImages } from '@/assets/articleImages';
import { DFastImage } from '@/components/DFastImage';
import { ClockIcon } from '@/components/icons/marks';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { defaultHeaderUrl } from '@/core/defaults';
import { BUS_ARTICLE_FIRST_SCREEN_REFRESH } from '@/core/eventBus';
import { daysUntil } from '@/core/format/time';
import { listOf } from '@/core/listOf';
import type { TimelineItem } from '@/core/records/social';
import type { SpecialTopicConfig } from '@/core/records/specialTopic';
import { userActionReport } from '@/core/report';
import type { SpecialRouteName } from '@/core/routeParams';
import { ws } from '@/core/scale';
import { useBusEvent } from '@/core/useBusEvent';
import { useColumnInfo } from '@/data/specialTopics/queries';
import { useLinkToScreen } from '@/hooks/useLinkToScreen';

interface SpecialItemProps {
  config: SpecialTopicConfig;
  /** How many cards share the row. */
  len: number;
  hideUser?: boolean;
}

const MOST_AVATARS = 3;
const MOST_FOLLOWERS = 999;
const { $secondary } = styleConfig.text.color;

/** The first authors, each once, as [id, picture]. */
const firstAuthors = (posts: TimelineItem[]) =>
  [...new Map(posts.map(({ user }) => [user?.aid ?? '', user?.icon]))].slice(0, MOST_AVATARS);

export function SpecialItem({ config, len, hideUser }: SpecialItemProps) {
  const { title, screen, category, column, configKey, actType, foreground, endTime } = config;
  const { data: summary, refetch } = useColumnInfo(category, column);
  useBusEvent(BUS_ARTICLE_FIRST_SCREEN_REFRESH, () => (category || column) && void refetch());
  const linkToScreen = useLinkToScreen();

  const isAlone = len === 1;
  const daysLeft = endTime ? daysUntil(endTime) : 0;
  const total = summary?.total ?? 0;
  const authors = hideUser ? [] : firstAuthors(listOf(summary?.data));

  const open = () => {
    const params = { category, column, configKey, actType };
    linkToScreen({ screen: screen as SpecialRouteName, params });
    void userActionReport({ op_type: 'gameSpecialEntry', params: { configKey } });
  };

  return (
    <Touchable
      accessibilityRole="link"
      accessibilityLabel={title}
      onPress={open}
      style={[styles.card, isAlone && styles.alone]}
    >
      <DFastImage
        source={{ uri: config.background?.[len] ?? '' }}
        resizeMode="cover"
        style={StyleSheet.absoluteFill}
      />
      {isAlone && !!foreground && (
        <DFastImage
          source={{ uri: foreground }}
          resizeMode="contain"
          style={StyleSheet.absoluteFill}
        />
      )}
      {daysLeft >= 1 && (
        <View style={styles.days}>
          <ClockIcon size={ws(14)} color={$secondary} />
          <Text.Secondary size={10}>{daysLeft}天</Text.Secondary>
        </View>
      )}
      {!config.hideTitle && (
        <View>
          <DFastImage
            source={articleImages['article/caption-mask'].source}
            resizeMode="stretch"
            style={StyleSheet.absoluteFill}
          />
          <View style={styles.caption}>
            {total > 0 && (
              <View style={styles.followers}>
                {authors.map(([aid, icon], place) => (
                  <DFastImage
                    key={aid}
                    source={{ uri: icon || defaultHeaderUrl }}
                    style={[styles.avatar, place === authors.length - 1 && styles.lastAvatar]}
                  />
                ))}
                <Text.Secondary size={9}>{Math.min(total, MOST_FOLLOWERS)}人关注</Text.Secondary>
              </View>
            )}
            <Text size={12} numberOfLines={1} style={styles.title}>
              {title}
            </Text>
          </View>
        </View>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    height: ws(66),
    justifyContent: 'flex-end',
    overflow: 'hidden',
    borderWidth: ws(0.33),
    borderColor: '#5B4E41',
    backgroundColor: styleConfig.background.$dark,
  },
  alone: { height: ws(89) },
  days: {
    position: 'absolute',
    top: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: ws(2),
    paddingVertical: ws(1),
    paddingHorizontal: ws(4),
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  caption: { paddingHorizontal: ws(5), paddingVertical: ws(4), gap: ws(1) },
  followers: { flexDirection: 'row', alignItems: 'center' },
  avatar: {
    width: ws(11),
    height: ws(11),
    marginRight: -ws(3),
    overflow: 'hidden',
    borderRadius: ws(5.5),
    borderWidth: ws(0.33),
    borderColor: styleConfig.border.$color,
  },
  lastAvatar: { marginRight: ws(3) },
  title: { lineHeight: ws(14) },
});
