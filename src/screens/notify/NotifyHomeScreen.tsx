import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Divider } from '@/components/decor/Divider';
import { HeaderBar } from '@/components/header/HeaderBar';
import { ArrowRight2Icon } from '@/components/icons/arrows';
import { SettingIcon, User2Icon } from '@/components/icons/menu';
import { OfficialMailIcon } from '@/components/icons/person';
import { GoodIcon, NewsIcon, StarIcon } from '@/components/icons/social';
import { Text } from '@/components/Text';
import { flex1 } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { timeAgo } from '@/core/format/time';
import { userActionReport } from '@/core/report';
import { ws } from '@/core/scale';
import { useRootNavigation } from '@/hooks/useRootNavigation';
import { useAppSelector } from '@/store/hooks';
import { getSystemNotifiers, getUnReadNotifyCountInfo } from '@/store/slices/notify';

const ENTRIES = [
  { title: '评论转发', Icon: NewsIcon, size: 28, group: 'comment', screen: 'notifyCommentScreen' },
  { title: '收到的赞', Icon: GoodIcon, size: 28, group: 'like', screen: 'notifyLikeScreen' },
  { title: '配装热度', Icon: StarIcon, size: 24, group: 'bd', screen: 'notifyBdScreen' },
  { title: '新增关注', Icon: User2Icon, size: 28, group: 'follow', screen: 'notifyFollowScreen' },
  { title: '系统消息', Icon: SettingIcon, size: 20, group: 'system', screen: 'notifySystemScreen' },
] as const;

const labelOf = (title: string, count: number) => (count ? `${title}，${count}条未读` : title);

const Disc = ({ children }: { children: ReactNode }) => <View style={styles.disc}>{children}</View>;

function Badge({ count, style }: { count: number; style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.badge, style]}>
      <Text style={styles.count}>{count}</Text>
    </View>
  );
}

export function NotifyHomeScreen() {
  const navigation = useRootNavigation();
  const counts = useAppSelector(getUnReadNotifyCountInfo);
  const mail = useAppSelector(getSystemNotifiers).at(0);

  const open = (title: string, screen: (typeof ENTRIES)[number]['screen']) => {
    navigation.navigate(screen);
    void userActionReport({ op_type: 'notifyHomeEntry', params: { target: title } });
  };

  return (
    <View style={flex1}>
      <HeaderBar title="消息中心" />
      <View style={styles.entries}>
        {ENTRIES.map(({ title, Icon, size, group, screen }) => (
          <Touchable
            key={group}
            aria-label={labelOf(title, counts[group])}
            onPress={() => open(title, screen)}
            style={styles.entry}
          >
            <Disc>
              <Icon size={ws(size)} />
              {counts[group] > 0 && <Badge count={counts[group]} style={styles.onDisc} />}
            </Disc>
            <Text size={12}>{title}</Text>
          </Touchable>
        ))}
      </View>
      <Divider type="solid" height={ws(6)} />
      <ScrollView>
        <Touchable
          aria-label={labelOf('官方消息', counts.system)}
          onPress={() => open('官方消息', 'notifySystemScreen')}
          style={styles.row}
        >
          <Disc>
            <OfficialMailIcon size={ws(28)} />
          </Disc>
          <View style={styles.lines}>
            <Text textSize="l">官方消息</Text>
            <Text.LabelDark size={12} numberOfLines={1}>
              {mail ? mail.title : '暂无最新官方消息'}
            </Text.LabelDark>
          </View>
          <View style={styles.end}>
            {!!mail?.send_at && <Text style={styles.time}>{timeAgo(mail.send_at)}</Text>}
            {counts.system > 0 ? (
              <Badge count={counts.system} />
            ) : (
              <ArrowRight2Icon size={ws(16)} color={styleConfig.text.color.$label} />
            )}
          </View>
        </Touchable>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  entries: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: styleConfig.$appPaddingX,
  },
  entry: { alignItems: 'center', gap: ws(8) },
  disc: {
    width: ws(50),
    height: ws(50),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ws(25),
    borderWidth: ws(0.67),
    borderColor: '#55452F',
    backgroundColor: '#1d1a16',
  },
  badge: {
    minWidth: ws(20),
    height: ws(20),
    paddingHorizontal: ws(3),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ws(10),
    backgroundColor: '#752517',
  },
  onDisc: { position: 'absolute', top: ws(-5), right: ws(-7) },
  count: { color: '#E0D4BD', fontSize: ws(11) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ws(12),
    paddingHorizontal: styleConfig.$appPaddingX,
    paddingVertical: ws(14),
  },
  lines: { flex: 1, gap: ws(6) },
  end: { alignItems: 'flex-end', gap: ws(6) },
  time: { fontSize: ws(11), color: styleConfig.text.color.$inactive },
});
