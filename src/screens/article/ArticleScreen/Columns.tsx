import { useIsFocused, useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { ActTab } from '@/components/article/ActTab';
import { ArticleList } from '@/components/article/ArticleList';
import type { TabsHandle } from '@/components/TabView/Container';
import { Tabs } from '@/components/TabView/Tabs';
import { BUS_ARTICLE_FIRST_SCREEN_REFRESH, BUS_EVENT_TAG_PRESS, EventBus } from '@/core/eventBus';
import type { ColumnTab } from '@/core/records/config';
import type { TabParamList } from '@/core/routeParams';
import { useBusEvent } from '@/core/useBusEvent';
import { useKeptText } from '@/hooks/useKeptText';

import { Banner } from './Banner';
import { Header, useHeaderHeight } from './Header';
import { SpecialTopic } from './SpecialTopic';

/** One page a column, under a header that stays. */
export function Columns({ columns }: { columns: ColumnTab[] }) {
  const navigation = useNavigation();
  const tag = useRoute<RouteProp<TabParamList, 'articleScreen'>>().params?.tag;
  const isFocused = useIsFocused();
  const headerHeight = useHeaderHeight();
  const tabs = useRef<TabsHandle>(null);
  const [openId, setOpenId] = useKeptText('tab of articleScreen');

  useBusEvent(BUS_EVENT_TAG_PRESS, (id) => tabs.current?.jumpToTab(id));
  useEffect(() => {
    if (!tag || !isFocused) return;
    tabs.current?.jumpToTab(tag);
    // Jumping to the first page shown reports no change. A link may name a column that is gone.
    if (columns.some(({ _id }) => _id === tag)) setOpenId(tag);
    // Otherwise the same tag, pressed again, would be no change.
    navigation.setParams({ tag: undefined } as object);
  }, [navigation, tag, isFocused, columns, setOpenId]);

  return (
    <Tabs.Container
      ref={tabs}
      lazy
      initialTabName={tag ?? openId}
      tabBarHeight={headerHeight}
      renderTabBar={(bar) => <Header bar={bar} />}
      onIndexChange={(index) => setOpenId(columns[index]._id)}
    >
      {columns.map((column, place) => (
        <Tabs.Tab key={column._id} name={column._id} label={column.name}>
          {column.kind === 'act' ? (
            <ActTab tab={column} />
          ) : (
            <ArticleTab id={column._id} isFirstScene={place === 0} />
          )}
        </Tabs.Tab>
      ))}
    </Tabs.Container>
  );
}

function ArticleTab({ id, isFirstScene }: { id: string; isFirstScene: boolean }) {
  if (!isFirstScene) return <ArticleList id={id} />;
  return (
    <ArticleList
      id={id}
      header={
        <>
          <Banner />
          <SpecialTopic />
        </>
      }
      onRefresh={() => EventBus.emit(BUS_ARTICLE_FIRST_SCREEN_REFRESH)}
    />
  );
}
