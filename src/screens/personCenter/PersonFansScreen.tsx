import { View } from 'react-native';

import { Divider } from '@/components/decor/Divider';
import { HeaderBar } from '@/components/header/HeaderBar';
import { PagedList } from '@/components/list/PagedList';
import { Empty } from '@/components/status/Empty';
import { D_TAB_BAR_HEIGHT, DTabBar } from '@/components/TabView/DTabBar';
import { Tabs } from '@/components/TabView/Tabs';
import { flex1 } from '@/components/theme/atoms';
import { FollowRow } from '@/components/user/FollowRow';
import { GENDER } from '@/core/enums/gender';
import type { SocialUser } from '@/core/records/social';
import { ws } from '@/core/scale';
import { currentRelation } from '@/data/social/followed';
import { useFans, useFollows } from '@/data/social/follows';
import { useRouteParams } from '@/hooks/useRouteParams';

const Separator = () => <Divider type="gradientDark" height={ws(4)} />;

const UserItem = ({ userInfo }: { userInfo: SocialUser }) => (
  <FollowRow
    aid={String(userInfo.aid ?? '')}
    name={userInfo.name}
    icon={userInfo.icon}
    intro={userInfo.intro}
    relation={currentRelation(userInfo)}
  />
);

function People({ query }: { query: ReturnType<typeof useFans> }) {
  return (
    <PagedList
      query={query}
      data={query.rows}
      canPull={false}
      keyExtractor={({ aid }) => String(aid)}
      renderItem={({ item }) => <UserItem userInfo={item} />}
      ItemSeparatorComponent={Separator}
    />
  );
}

const Follows = ({ aid }: { aid: string }) => <People query={useFollows(aid)} />;
const Fans = ({ aid }: { aid: string }) => <People query={useFans(aid)} />;

export function PersonFansScreen() {
  const { user, index, isSelf } = useRouteParams<'personFansScreen'>();
  const aid = String(user?.appuid ?? '');
  const other = user?.gender === GENDER.male ? '他' : '她';
  const who = isSelf ? '我' : other;

  return (
    <View style={flex1}>
      <HeaderBar title={user?.nickname} />
      {user ? (
        <Tabs.Container
          lazy
          initialTabName={Number(index) === 1 ? 'fans' : 'follows'}
          tabBarHeight={D_TAB_BAR_HEIGHT}
          renderTabBar={(bar) => <DTabBar {...bar} />}
        >
          <Tabs.Tab name="follows" label={`${who}的关注`}>
            <Follows aid={aid} />
          </Tabs.Tab>
          <Tabs.Tab name="fans" label={`${who}的粉丝`}>
            <Fans aid={aid} />
          </Tabs.Tab>
        </Tabs.Container>
      ) : (
        <Empty description="主页丢失了" />
      )}
    </View>
  );
}
