import type { Ref } from 'react';
import {
  SectionList as NativeSectionList,
  type ScrollView as NativeScrollView,
  type ScrollViewProps,
  type SectionListProps,
} from 'react-native';

import { List, type ListProps } from '@/components/list/List';

import { Container } from './Container';
import { Lazy } from './Lazy';
import { PageScroller } from './PageScroller';
import { Tab } from './Tab';

/** The header follows the page's own scroll events; a caller's handlers would miss some. */
const silent = { onScroll: undefined, onMomentumScrollEnd: undefined };

export function ScrollView(
  props: Omit<ScrollViewProps, keyof typeof silent> & { ref?: Ref<NativeScrollView> },
) {
  return <PageScroller showsVerticalScrollIndicator={false} {...props} {...silent} />;
}

export function FlatList<Item>(props: Omit<ListProps<Item>, keyof typeof silent>) {
  return <List {...props} {...silent} />;
}

const renderScroller = (props: ScrollViewProps) => <PageScroller {...props} />;

export function SectionList<Item, Section>(
  props: Omit<SectionListProps<Item, Section>, keyof typeof silent>,
) {
  return <NativeSectionList {...props} {...silent} renderScrollComponent={renderScroller} />;
}

/** Everything that a screen with a collapsing header is built from. */
export const Tabs = { Container, Tab, Lazy, ScrollView, FlatList, SectionList };
