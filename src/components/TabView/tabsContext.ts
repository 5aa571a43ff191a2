import { createContext, useContext } from 'react';
import { useDerivedValue, type SharedValue } from 'react-native-reanimated';

export interface PageScroller {
  /** Scrolls, animated, as far up as the collapsed header allows. */
  scrollToStart: () => void;
}

/** What a container of collapsible tabs shares with its pages, lists and bars. */
export interface TabsContextValue {
  /** The focused page. */
  index: SharedValue<number>;
  /** The pager's position, as a fraction. */
  indexDecimal: SharedValue<number>;
  /** Vertical offset of the focused page. */
  scrollY: SharedValue<number>;
  /** How far the header is collapsed. */
  collapsed: SharedValue<number>;
  /** Offset to which a finger on the header drags the focused page. */
  dragged: SharedValue<number>;
  /** How far the header can collapse. */
  collapseDistance: number;
  headerHeight: number;
  tabBarHeight: number;
  containerHeight: number;
  setScroller: (name: string, scroller: PageScroller | undefined) => void;
}

export const TabsContext = createContext<TabsContextValue | null>(null);

/** A separate context, so that a focus change re-renders no list. */
export const FocusedTabContext = createContext<string | undefined>(undefined);

/** The page that contains a list; null outside of the tabs, and inside of a page's own list. */
export const TabPageContext = createContext<{ name: string; index: number } | null>(null);

export function useTabs(): TabsContextValue {
  const tabs = useContext(TabsContext);
  if (!tabs) throw new Error('Used outside of Tabs.Container');
  return tabs;
}

/** Vertical offset of the focused page, as an animated value. */
export const useCurrentTabScrollY = () => useTabs().scrollY;

/** Name of the focused page. */
export const useFocusedTab = () => useContext(FocusedTabContext);

/** The pager's position, as an animated value. */
export const useAnimatedTabIndex = () => useTabs().indexDecimal;

/** The header's top edge, negative once it moves out of the screen, and its height. */
export function useHeaderMeasurements() {
  const { collapsed, headerHeight } = useTabs();
  const top = useDerivedValue(() => -collapsed.get());
  return { top, height: headerHeight };
}

/** What makes room for the header and the tab bar above a page's list. */
export function useCollapsibleStyle() {
  const { headerHeight, tabBarHeight, containerHeight, collapseDistance } = useTabs();
  const above = headerHeight + tabBarHeight;
  return {
    style: { width: '100%' },
    contentContainerStyle: {
      paddingTop: above,
      // Even a short page can be scrolled until the header is collapsed. One point more: a browser that rounds the
      // offset up beyond the end consumes the next swipe, in either direction, to correct it.
      minHeight: Math.ceil(containerHeight + collapseDistance) + 1,
    },
    progressViewOffset: above,
  } as const;
}
