import { StyleSheet, View } from 'react-native';

import { BDItem } from '@/components/build/BDItem';
import { BuildRow } from '@/components/build/BuildRow';
import { Divider } from '@/components/decor/Divider';
import { ArrowRight2Icon } from '@/components/icons/arrows';
import { FireIcon } from '@/components/icons/social';
import { TorchIcon } from '@/components/icons/tabs';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import type { TimelineItem } from '@/core/records/social';
import { ws } from '@/core/scale';
import { useRootNavigation } from '@/hooks/useRootNavigation';

import { SocialListTitle } from './SocialListTitle';

interface Row {
  /** A post can be a top build and in the feed, and each order has its own copy of it. */
  id: string;
  post: TimelineItem;
  section: 'top' | 'feed';
  /** Within its section. */
  isFirst: boolean;
  isLast: boolean;
}

interface List {
  listId: string;
  posts: TimelineItem[];
}

export const toRows = ({ listId, posts }: List, section: Row['section']): Row[] =>
  posts.map((post, index) => ({
    id: `${listId} ${post.message_id}`,
    post,
    section,
    isFirst: index === 0,
    isLast: index === posts.length - 1,
  }));

/** A recommended build, with the title or the end of its section where it is the first or the last. */
export function RecommendRow({
  post,
  section,
  isFirst,
  isLast,
  careerId,
}: Row & { careerId: number }) {
  if (section === 'feed') {
    return (
      <View>
        {isFirst ? <SocialListTitle title="社区配装" Icon={TorchIcon} /> : <Divider />}
        <BuildRow>
          <BDItem item={post} />
        </BuildRow>
      </View>
    );
  }
  return (
    <View style={styles.top}>
      {isFirst && (
        <SocialListTitle
          title="大神配装"
          Icon={FireIcon}
          color={styleConfig.tabBar.$defaultColor}
          style={styles.topTitle}
        />
      )}
      <BuildRow>
        <BDItem item={post} type="topBD" />
      </BuildRow>
      {isLast && <SeeMore careerId={careerId} />}
    </View>
  );
}

function SeeMore({ careerId }: { careerId: number }) {
  const navigation = useRootNavigation();
  return (
    <Touchable onPress={() => navigation.navigate('bdTopScreen', { careerId })} style={styles.more}>
      <Text.Secondary size={13}>查看更多</Text.Secondary>
      <View style={styles.arrow}>
        <ArrowRight2Icon size={ws(20)} color="#766C64" />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  top: { backgroundColor: '#241F1A' },
  // The card below brings a margin of its own.
  topTitle: { marginBottom: -ws(10), backgroundColor: 'transparent' },
  more: {
    height: ws(38),
    // With the card's own margin, 14.
    marginTop: ws(4),
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: ws(0.33),
    borderBottomWidth: ws(0.33),
    borderColor: styleConfig.border.$thinColor,
  },
  arrow: { position: 'absolute', right: styleConfig.$appPaddingX },
});
