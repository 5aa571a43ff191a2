import { StyleSheet, View } from 'react-native';

import { HeaderBar } from '@/components/header/HeaderBar';
import { InfoIcon } from '@/components/icons/marks';
import { PagedList } from '@/components/list/PagedList';
import { Text } from '@/components/Text';
import { flex1 } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { UserItem } from '@/components/user/UserItem';
import type { SocialUser } from '@/core/records/social';
import { ws } from '@/core/scale';
import { useBDSerRank } from '@/data/builds/queries';
import { useRootNavigation } from '@/hooks/useRootNavigation';

const RULES = { title: '大神BD开发师排行榜说明', ruleKey: 'bd_user_rank_desc' };

const TOTALS = [
  { label: '分享配装累计', counter: 'post_build_count', unit: '套' },
  { label: '配装热度累计', counter: 'total_hot_count', unit: '' },
  { label: '被保存至游戏累计', counter: 'save_action_count', unit: '次' },
];

const renderLine = () => <View style={styles.line} />;

/** The ten players whose builds are the most popular. */
export function BDSerListScreen() {
  const navigation = useRootNavigation();
  const makers = useBDSerRank();
  return (
    <View style={flex1}>
      <HeaderBar
        title="大神BD开发师"
        right={
          <Touchable
            accessibilityLabel="排行榜说明"
            hitSlop={10}
            onPress={() => navigation.navigate('ruleScreen', RULES)}
          >
            <InfoIcon size={ws(24)} color={styleConfig.icon.$defaultColor} />
          </Touchable>
        }
      />
      <PagedList
        query={makers}
        data={makers.data}
        // With the place: `UserItem` keeps its medal for as long as it shows the same player.
        keyExtractor={({ aid }, index) => `${aid} ${index}`}
        renderItem={({ item, index }) => <Maker user={item} index={index} />}
        ItemSeparatorComponent={renderLine}
        loadingText="加载中..."
      />
    </View>
  );
}

function Maker({ user, index }: { user: SocialUser; index: number }) {
  return (
    <View testID="maker" style={styles.maker}>
      <UserItem user={user} tagIndex={index} />
      <View style={styles.totals}>
        {TOTALS.map(({ label, counter, unit }, place) => (
          <View key={counter} style={[styles.total, place > 0 && styles.nextTotal]}>
            <Text.Secondary textSize="xs">{label}</Text.Secondary>
            <Text.Primary textSize="xl">
              {Number(user.config_server?.[counter]) || 0}
              <Text.Secondary textSize="xs">{unit}</Text.Secondary>
            </Text.Primary>
          </View>
        ))}
      </View>
    </View>
  );
}

const { $thinColor } = styleConfig.border;

const styles = StyleSheet.create({
  maker: { gap: ws(10), paddingVertical: ws(14), paddingHorizontal: styleConfig.$appPaddingX },
  totals: {
    flexDirection: 'row',
    paddingVertical: ws(10),
    backgroundColor: styleConfig.background.$dark,
  },
  total: { flex: 1, alignItems: 'center', gap: ws(4) },
  nextTotal: { borderLeftWidth: ws(0.33), borderLeftColor: $thinColor },
  line: {
    marginHorizontal: styleConfig.$appPaddingX,
    borderTopWidth: ws(0.33),
    borderTopColor: $thinColor,
  },
});
