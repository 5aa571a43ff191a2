import { StyleSheet, View } from 'react-native';
import {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  type SharedValue,
} from 'react-native-reanimated';

import { HeaderBar } from '@/components/header/HeaderBar';
import { HeaderTitle } from '@/components/header/HeaderTitle';
import { MoreDotIcon } from '@/components/icons/marks';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import type { TimelineItem } from '@/core/records/social';
import { ws } from '@/core/scale';
import { isBdActTimeline } from '@/data/builds/isBdActTimeline';
import { useScrolledPast } from '@/hooks/useScrolledPast';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { showModal } from '@/store/slices/modal';
import { getAppUid } from '@/store/slices/user';

interface DetailHeaderProps {
  detail: TimelineItem | null;
  scrollY: SharedValue<number>;
  onInvite: () => void;
}

/** Between these offsets the title fades in; from the middle on it can be pressed. */
const FADE = [40, 80];
const PRESSABLE_FROM = 60;

export function DetailHeader({ detail, scrollY, onInvite }: DetailHeaderProps) {
  const dispatch = useAppDispatch();
  const appuid = useAppSelector(getAppUid);
  const isPressable = useScrolledPast(scrollY, PRESSABLE_FROM);
  const fading = useAnimatedStyle(() => ({
    opacity: interpolate(scrollY.get(), FADE, [0, 1], Extrapolation.CLAMP),
  }));
  const canInvite = isBdActTimeline(detail) && String(appuid) === detail?.user?.aid;

  return (
    <HeaderBar
      wrapperStyle={styles.header}
      title={
        detail && (
          <HeaderTitle
            detail={detail}
            style={[fading, canInvite && styles.besideInvite]}
            pointerEvents={isPressable ? 'auto' : 'none'}
          />
        )
      }
      right={
        detail && (
          <View style={styles.right}>
            {canInvite && (
              <Touchable hitSlop={{ top: 14, bottom: 14 }} onPress={onInvite}>
                <Text.Primary textSize="s">邀请点赞</Text.Primary>
              </Touchable>
            )}
            <Touchable
              aria-label="更多"
              hitSlop={12}
              onPress={() =>
                dispatch(showModal({ modalName: 'ShieldTimeline', payload: { timeline: detail } }))
              }
            >
              <MoreDotIcon size={ws(20)} />
            </Touchable>
          </View>
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  // Hides the seam where comments would show above the pinned tabs.
  header: { marginBottom: -1 },
  right: { flexDirection: 'row', alignItems: 'center', gap: ws(12) },
  besideInvite: { paddingRight: ws(68) },
});
