import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import {
  use,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
  type RefObject,
} from 'react';

import { TabPageContext, useFocusedTab } from '@/components/TabView/tabsContext';
import { isLoginChanging, openInterruptedWork } from '@/data/account/interruptedWork';

interface Place {
  /** The first visible row and some after it, which take its place if it is gone. */
  keys: string[];
  index: number;
  /** How many rows after it were in view. */
  below: number;
  /** How far the first one is scrolled out. */
  offset: number;
}

/**
 * After a login has rebuilt the screens, the list that was open loads its rows up to where it was, and returns there.
 * Returns a function that gives this up, for when the player scrolls first.
 */
export function useKeptPlace<Item>(
  list: RefObject<FlashListRef<Item> | null>,
  keys: readonly string[],
  loadMore?: (() => void) | null,
) {
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext)?.name;
  const page = use(TabPageContext)?.name;
  const isOpenPage = useFocusedTab() === page;
  const [interrupted] = useState(() => openInterruptedWork(`list ${route} ${page}`));
  const wanted = useRef(interrupted.text);

  const keep = useEffectEvent(() => {
    const { current } = list;
    if (!current || !isLoginChanging() || !isOpenPage || !navigation?.isFocused()) return;
    const { startIndex: index, endIndex } = current.computeVisibleIndices();
    const row = index >= 0 && current.getLayout(index);
    if (!row) return;
    const offset = current.getAbsoluteLastScrollOffset() - current.getFirstItemOffset() - row.y;
    // What is above the rows is still in view.
    if (offset < 0) return;
    interrupted.keep(
      JSON.stringify({
        keys: keys.slice(index, index + 5),
        index,
        below: endIndex - index,
        offset,
      } satisfies Place),
    );
  });
  // A layout effect is cleaned up while the list is still there.
  useLayoutEffect(() => {
    interrupted.drop();
    return () => keep();
  }, [interrupted]);

  const stayHere = () => {
    wanted.current = undefined;
  };
  const rowCount = keys.length;
  const restore = useEffectEvent((isLast: boolean) => {
    if (!wanted.current || !rowCount) return undefined;
    const place = JSON.parse(wanted.current) as Place;
    const index = keys.findIndex((key) => place.keys.includes(key));
    if (index < 0) {
      // One tab page may show another list than it did.
      if (rowCount > place.index) stayHere();
      else loadMore?.();
      return undefined;
    }
    // A list that ends within the screen can't be scrolled that far yet.
    const isWhole = index + place.below < rowCount;
    if (!isWhole) loadMore?.();
    else if (isLast) stayHere();
    return list.current?.scrollToIndex({ index, animated: false, viewOffset: place.offset });
  });
  useEffect(() => {
    // The first scroll measures the rows around the place, and a pinned post may arrive above it meanwhile.
    void restore(false)?.then(() => restore(true));
  }, [rowCount]);

  return stayHere;
}
