import { StyleSheet, View } from 'react-native';

import { Divider } from '@/components/decor/Divider';
import { HeaderBar } from '@/components/header/HeaderBar';
import { CheckIcon } from '@/components/icons/marks';
import { List } from '@/components/list/List';
import { Empty } from '@/components/status/Empty';
import { Text } from '@/components/Text';
import { flex1 } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import { Avatar } from '@/components/user/Avatar';
import { defaultHeaderUrl } from '@/core/defaults';
import { listOf } from '@/core/listOf';
import type { Invitee } from '@/core/records/welfare';
import { ws } from '@/core/scale';
import { useRouteParams } from '@/hooks/useRouteParams';

export function InviteListScreen() {
  const { list } = useRouteParams<'inviteListScreen'>();
  return (
    <View style={styles.screen}>
      <HeaderBar title="邀请列表" />
      <View style={[styles.row, styles.head]}>
        <Text.Secondary size={12} style={styles.place}>
          序号
        </Text.Secondary>
        <Text.Secondary size={12} style={flex1}>
          受邀人
        </Text.Secondary>
        <Text.Secondary size={12}>邀请状态</Text.Secondary>
      </View>
      <List
        // A link brings it as text.
        data={listOf(list)}
        keyExtractor={(_invitee, index) => String(index)}
        renderItem={({ item, index }) => <Row place={index + 1} user={item.userinfo} />}
        ListEmptyComponent={<Empty description="暂无邀请记录" />}
      />
    </View>
  );
}

function Row({ place, user }: { place: number; user: Invitee['userinfo'] }) {
  return (
    <>
      <View style={styles.row}>
        <Text.Main style={styles.place}>{place}</Text.Main>
        <Avatar size={ws(50)} hideHeaderFrame source={{ uri: user?.headurl || defaultHeaderUrl }} />
        <View style={styles.person}>
          <Text numberOfLines={1}>{user?.nickname}</Text>
          <Text.Secondary size={12} numberOfLines={1}>
            {user?.signature || '这人什么也没说'}
          </Text.Secondary>
        </View>
        <View style={styles.status}>
          <CheckIcon size={ws(14)} color={styleConfig.text.color.$light} />
          <Text.Primary size={12}>邀请成功</Text.Primary>
        </View>
      </View>
      <Divider type="gradientDark" />
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: styleConfig.background.$defaultColor },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ws(10),
    paddingVertical: ws(12),
    paddingHorizontal: styleConfig.$appPaddingX,
  },
  head: { backgroundColor: styleConfig.background.$dark },
  place: { width: ws(28), textAlign: 'center' },
  person: { flex: 1, gap: ws(4) },
  status: { flexDirection: 'row', alignItems: 'center', gap: ws(4) },
});
