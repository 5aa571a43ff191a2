import { StyleSheet } from 'react-native';
import {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  type SharedValue,
} from 'react-native-reanimated';

import { HeaderBar } from '@/components/header/HeaderBar';
import { HeaderTitle } from '@/components/header/HeaderTitle';
import { MoreDotIcon } from '@/components/icons/marks';
import { Touchable } from '@/components/Touchable';
import type { TimelineItem } from '@/core/records/social';
import { ws } from '@/core/scale';
import { useScrolledPast } from '@/hooks/useScrolledPast';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { showModal } from '@/store/slices/modal';
import { getJuniorProtectEnabled } from '@/store/slices/runtime';

interface DetailHeaderProps {
  article: TimelineItem;
  scrollY: SharedValue<number>;
}

/** Between these offsets the author fades in; while invisible it takes no touches. */
const FADE = [60, 200];

export function DetailHeader({ article, scrollY }: DetailHeaderProps) {
  const dispatch = useAppDispatch();
  const isJunior = useAppSelector(getJuniorProtectEnabled);
  const clickable = useScrolledPast(scrollY, FADE[0]);
  const fading = useAnimatedStyle(() => ({
    opacity: interpolate(scrollY.get(), FADE, [0, 1], Extrapolation.CLAMP),
  }));

  return (
    <HeaderBar
      wrapperStyle={styles.header}
      title={
        <HeaderTitle detail={article} style={fading} pointerEvents={clickable ? 'auto' : 'none'} />
      }
      right={
        !isJunior && (
          <Touchable
            aria-label="更多"
            hitSlop={12}
            onPress={() =>
              dispatch(showModal({ modalName: 'ArticleOperation', payload: { article } }))
            }
          >
            <MoreDotIcon size={ws(20)} />
          </Touchable>
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  // Hides the seam where comments would show above the pinned row.
  header: { marginBottom: -1 },
});
