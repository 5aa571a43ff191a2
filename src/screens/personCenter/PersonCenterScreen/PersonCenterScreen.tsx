import { useState } from 'react';

import { BDItem } from '@/components/build/BDItem';
import { BuildRow } from '@/components/build/BuildRow';
import { useCollapsedHeaderHeight } from '@/components/header/PinnedHeaderBar';
import { statusOf } from '@/components/status/CardStatus';
import { TabBarLine } from '@/components/TabView/TabBarLine';
import { Tabs } from '@/components/TabView/Tabs';
import { CATEGORY } from '@/core/enums/content';
import type { TimelineItem } from '@/core/records/social';
import { ws } from '@/core/scale';
import { useOtherProfile } from '@/data/account/profile';
import { useRouteParams } from '@/hooks/useRouteParams';
import { useAppSelector } from '@/store/hooks';
import { getUserInfo } from '@/store/slices/user';

import { NewsTab, UserTimeline } from '../UserTimeline';
import { getCollapseDistance, Header } from './Header';

const ROUTES = [
  { key: 'news', title: '动态' },
  { key: 'bd', title: '配装' },
];

const renderBuild = (item: TimelineItem) => (
  <BuildRow>
    <BDItem item={item} />
  </BuildRow>
);

function Page({ appuid, ownId }: { appuid: string; ownId: string }) {
  const isSelf = !!ownId && appuid === ownId;
  const own = useAppSelector(getUserInfo);
  const other = useOtherProfile(isSelf ? '' : appuid);
  const user = (isSelf ? own : other.data) ?? undefined;
  // Most players have a card: its room is kept while the profile loads, so that the lists don't jump.
  const hasCard = !isSelf && (user ? user.is_official !== 1 : other.isFetching);
  const barHeight = useCollapsedHeaderHeight();
  const [index, setIndex] = useState(0);

  return (
    <Tabs.Container
      lazy
      headerHeight={barHeight + getCollapseDistance(hasCard)}
      minHeaderHeight={barHeight}
      tabBarHeight={ws(34)}
      onIndexChange={setIndex}
      renderHeader={() => (
        <Header user={user} status={statusOf(other)} isSelf={isSelf} hasCard={hasCard} />
      )}
      renderTabBar={({ onTabPress }) => (
        <TabBarLine navigationState={{ index, routes: ROUTES }} jumpTo={onTabPress} />
      )}
    >
      <Tabs.Tab name="news">
        <NewsTab appuid={appuid} />
      </Tabs.Tab>
      <Tabs.Tab name="bd">
        <UserTimeline appuid={appuid} category={CATEGORY.BD} renderRow={renderBuild} />
      </Tabs.Tab>
    </Tabs.Container>
  );
}

export function PersonCenterScreen() {
  const ownId = String(useAppSelector(getUserInfo)?.appuid || '');
  const appuid = String(useRouteParams<'personCenterScreen'>().appuid ?? ownId);
  // The route can be handed another player, who starts at the top of the first tab.
  return <Page key={appuid} appuid={appuid} ownId={ownId} />;
}
