import type { Ref } from 'react';
import {
  SectionList as NativeSectionList,
  type ScrollViewProps,
  type SectionListProps,
} from 'react-native';

import { List, type ListProps } from '@/components/List';
import { Container } from './Container';
import { Lazy } from './Lazy';
import { PageScroller } from './PageScroller';
import { Tab } from './Tab';

/** The header follows the page's own scroll events; a caller's handlers would never hear of them all. */
type Handlers = 'onScroll' | 'onMomentumScrollEnd';

function ScrollView(props: Omit<ScrollViewProps, Handlers> & { ref?: Ref<never> }) {
  return <PageScroller showsVerticalScrollIndicator={false} {...props} onScroll={undefined} />;
}

function FlatList<Item>(props: Omit<ListProps<Item>, Handlers>) {
  return <List {...props} onScroll={undefined} onMomentumScrollEnd={undefined} />;
}

const renderScroller = (props: ScrollViewProps) => <PageScroller {...props} />;

function SectionList<Item, Section>(props: Omit<SectionListProps<Item, Section>, Handlers>) {
  return <NativeSectionList {...props} renderScrollComponent={renderScroller} />;
}

/** Everything that a screen with a collapsing header is built from. */
export const Tabs = { Container, Tab, Lazy, ScrollView, FlatList, SectionList };
