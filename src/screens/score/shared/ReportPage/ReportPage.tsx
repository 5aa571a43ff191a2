import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

import { DButton } from '@/components/DButton/DButton';
import { PinnedHeaderBar } from '@/components/header/PinnedHeaderBar';
import { ShareIcon } from '@/components/icons/social';
import { ShareImage } from '@/components/share/ShareImage';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import type { GameRole } from '@/core/records/account';
import { ws } from '@/core/scale';
import { isIos } from '@/platform/platformName';

import { BAR_SHOWS_AFTER, HeaderBlock, ReportTop, type ReportHeader } from './ReportTop';

interface ReportPageProps {
  header: ReportHeader;
  currentRole?: GameRole;
  /** The share picture below its header. */
  poster: ReactNode;
  /** Default: the page's. */
  posterSubTitle?: string;
  /** False while a figure of the picture is missing. */
  canShare: boolean;
  children: ReactNode;
}

/** The frame of a report that can be shared as a picture. */
export function ReportPage({
  header,
  currentRole,
  poster,
  posterSubTitle = header.subTitle,
  canShare,
  children,
}: ReportPageProps) {
  const [isSharing, setIsSharing] = useState(false);
  const scrollY = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler((event) => scrollY.set(event.contentOffset.y));
  const share = { disabled: !canShare, onPress: () => setIsSharing(true) };

  return (
    <View style={styles.page}>
      <PinnedHeaderBar
        title={header.title}
        scrollY={scrollY}
        showAfter={BAR_SHOWS_AFTER}
        fades
        right={
          <Touchable aria-label="分享" hitSlop={10} {...share} style={!canShare && styles.off}>
            <ShareIcon size={ws(24)} color={styleConfig.icon.$defaultColor} />
          </Touchable>
        }
      />
      <Animated.ScrollView
        onScroll={onScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <ReportTop header={header} currentRole={currentRole} />
        {children}
      </Animated.ScrollView>
      <View style={styles.footer}>
        <DButton bgSize="l" type={canShare ? 'confirm' : 'operated'} {...share}>
          分享{header.title}
        </DButton>
      </View>
      <ShareImage isOpen={isSharing} onClose={() => setIsSharing(false)}>
        <HeaderBlock header={{ ...header, subTitle: posterSubTitle }} height={ws(200)} />
        <View style={styles.poster}>{poster}</View>
      </ShareImage>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  off: { opacity: 0.4 },
  content: { paddingBottom: ws(40) },
  footer: {
    paddingTop: ws(8),
    paddingBottom: ws(isIos ? 30 : 10),
    paddingHorizontal: styleConfig.$appPaddingX,
  },
  poster: { paddingBottom: ws(18) },
});
