import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { Avatar } from '@/components/user/Avatar';
import { defaultHeaderUrl } from '@/core/defaults';
import { timeAgo } from '@/core/format/time';
import type { NotifyItem } from '@/core/records/notify';
import { ws } from '@/core/scale';
import { showToast } from '@/core/toast';
import { usePush } from '@/hooks/usePush';

import type { Destination } from './notification';
import { parseItem, type CitingGroup } from './parseItem';

/** Who commented, liked or saved, and what. */
export function ListItem({ group, item }: { group: CitingGroup; item: NotifyItem }) {
  const push = usePush();
  const {
    user,
    name = user?.name,
    actionDesc,
    content,
    cite,
    Icon,
    ...row
  } = parseItem(group, item);

  const go = (destination: Destination) => {
    if (!destination) return;
    if ('toast' in destination) showToast(destination.toast);
    else push(...destination.route);
  };

  return (
    <View testID="notification" style={[styles.row, group !== 'comment' && styles.fixed]}>
      <Touchable
        aria-label={`${name || '玩家'}的主页`}
        onPress={() => go(row.userLocation)}
        style={styles.avatar}
      >
        <Avatar size={ws(46)} source={{ uri: user?.icon || defaultHeaderUrl }} />
      </Touchable>
      <View style={styles.body}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <Text.Secondary size={12}>{actionDesc}</Text.Secondary>
          {!!item.ts && <Text style={styles.time}>{timeAgo(item.ts)}</Text>}
        </View>
        {!!content && (
          <Touchable onPress={() => go(row.quoteLocation)}>
            <Text numberOfLines={2} ellipsizeMode="tail" style={styles.quote}>
              {content}
            </Text>
          </Touchable>
        )}
        <Touchable
          aria-label={cite || '查看原文'}
          onPress={() => go(row.citeLocation)}
          style={styles.cite}
        >
          {Icon && <Icon size={ws(22)} color={styleConfig.text.color.$inactive} />}
          <Text.LabelDark
            textSize="s"
            numberOfLines={1}
            ellipsizeMode="tail"
            style={styles.citeText}
          >
            {cite}
          </Text.LabelDark>
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: ws(8),
    paddingHorizontal: styleConfig.$appPaddingX,
    paddingVertical: ws(13),
  },
  fixed: { height: ws(89), overflow: 'hidden' },
  avatar: { alignSelf: 'flex-start' },
  body: { flex: 1, gap: ws(8) },
  line: { height: ws(22), flexDirection: 'row', alignItems: 'center', gap: ws(6) },
  name: { flexShrink: 1 },
  time: { marginLeft: 'auto', fontSize: ws(11), color: styleConfig.text.color.$inactive },
  quote: { lineHeight: ws(20) },
  cite: {
    height: ws(33),
    flexDirection: 'row',
    alignItems: 'center',
    gap: ws(6),
    paddingHorizontal: ws(8),
    backgroundColor: styleConfig.background.$dark,
  },
  citeText: { flex: 1 },
});
