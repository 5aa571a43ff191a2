import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Divider } from '@/components/decor/Divider';
import { DFastImage } from '@/components/DFastImage';
import { ImagePicker2 } from '@/components/form/ImagePicker2';
import { PinnedHeaderBar, useCollapsedHeaderHeight } from '@/components/header/PinnedHeaderBar';
import { CancelButton } from '@/components/overlay/CancelButton';
import { DActionsheet } from '@/components/overlay/DActionsheet';
import { DList } from '@/components/overlay/DList';
import { CardStatus, type CardStatusProps } from '@/components/status/CardStatus';
import { useCurrentTabScrollY } from '@/components/TabView/tabsContext';
import { styleConfig } from '@/components/theme/styleConfig';
import { Avatar } from '@/components/user/Avatar';
import { defaultBackgroudUrl, defaultHeaderUrl, myDressRoutesKey } from '@/core/defaults';
import type { UserProfile } from '@/core/records/account';
import { ws } from '@/core/scale';
import { useGetSvrUser, useGetUser } from '@/data/social/userQueries';
import { usePush } from '@/hooks/usePush';

import { useChangeHeader } from '../useChangeHeader';
import { Statistics } from './Statistics';
import { TinyScore } from './TinyScore';
import { UserInfo } from './UserInfo';

/** From the corner with the arrow. */
const SHADE = {
  colors: ['rgba(17, 13, 7, 0.7)', 'rgba(17, 13, 7, 0)'],
  start: { x: 0, y: 0 },
  end: { x: 0.5, y: 0.8 },
} as const;

const bgMarginHeight = ws(100);
const infoHeight = ws(194);
const dividerHeight = ws(8);
const tinyScoreHeight = ws(166);

/** The header's height without its bar. */
export const getCollapseDistance = (hasCard: boolean) =>
  bgMarginHeight + infoHeight + dividerHeight + (hasCard ? tinyScoreHeight + dividerHeight : 0);

interface HeaderProps {
  /** None until the profile has arrived. */
  user?: UserProfile;
  /** Shown in its place. */
  status: CardStatusProps;
  isSelf: boolean;
  hasCard: boolean;
}

function BackgroundSheet({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) {
  const push = usePush();
  const dress = () => {
    onClose();
    push('myDressScreen', { tab: myDressRoutesKey.personCenterBg });
  };
  return (
    <DActionsheet
      type="s"
      hideDragIndicator
      isOpen={isOpen}
      onClose={onClose}
      contentChildren={
        <>
          <DList>
            <DList.Item _press={{ onPress: dress }}>设置主页背景</DList.Item>
          </DList>
          <CancelButton onPress={onClose} style={styles.cancel} />
        </>
      }
    />
  );
}

export function Header({ user, status, isSelf, hasCard }: HeaderProps) {
  const push = usePush();
  const scrollY = useCurrentTabScrollY();
  const barHeight = useCollapsedHeaderHeight();
  const { avatarUri, onOpen, picker } = useChangeHeader();
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const aid = String(user?.appuid ?? '');
  const { counts, relation } = useGetUser(aid);
  const flags = useGetSvrUser(aid).data?.client_info?.config_server;
  const frame = user?.headPhotoFrame?.itempic;

  return (
    <View style={styles.header}>
      <Pressable
        accessibilityRole={isSelf ? 'button' : 'image'}
        aria-label="主页背景"
        disabled={!isSelf}
        onPress={() => setIsSheetOpen(true)}
      >
        <DFastImage
          source={{ uri: user?.background?.itempic || defaultBackgroudUrl }}
          resizeMode="cover"
          style={{ height: barHeight + bgMarginHeight }}
        />
        {/* Keeps the back arrow readable on a light picture. */}
        <LinearGradient {...SHADE} style={StyleSheet.absoluteFill} />
      </Pressable>
      <View style={styles.info}>
        {user ? (
          <>
            <Statistics
              data={[
                { label: '关注', value: counts ? (counts.follow_count ?? 0) : '-' },
                { label: '粉丝', value: counts ? (counts.fan_count ?? 0) : '-' },
              ]}
              goFansPage={(index) => push('personFansScreen', { index, user, isSelf })}
            />
            <UserInfo user={user} isSelf={isSelf} relation={relation} />
          </>
        ) : (
          <View style={styles.status}>
            <CardStatus {...status} />
          </View>
        )}
      </View>
      {/* Not inside the info block: phones take no touch on what hangs out of its parent. */}
      <Pressable
        accessibilityRole={isSelf ? 'button' : 'image'}
        aria-label="头像"
        disabled={!isSelf}
        onPress={onOpen}
        style={[styles.avatar, { top: barHeight + bgMarginHeight - ws(40) }]}
      >
        <Avatar
          size={ws(110)}
          source={{ uri: (isSelf ? avatarUri : user?.headurl) || defaultHeaderUrl }}
          headerFrame={frame ? { uri: frame } : undefined}
          userConfigServer={flags ?? undefined}
        />
      </Pressable>
      <Divider type="solid" height={dividerHeight} />
      {hasCard && (
        <>
          <View style={styles.card}>{user && <TinyScore appuid={user.appuid} />}</View>
          <Divider type="solid" height={dividerHeight} />
        </>
      )}
      <PinnedHeaderBar
        title={user?.nickname}
        scrollY={scrollY}
        showAfter={barHeight}
        collapseDistance={getCollapseDistance(hasCard)}
      />
      {isSelf && (
        <>
          <ImagePicker2 {...picker} />
          <BackgroundSheet isOpen={isSheetOpen} onClose={() => setIsSheetOpen(false)} />
        </>
      )}
    </View>
  );
}

const block = {
  paddingHorizontal: styleConfig.$appPaddingX,
  backgroundColor: styleConfig.background.$defaultColor,
};

const styles = StyleSheet.create({
  header: { backgroundColor: '#191511' },
  info: { ...block, height: infoHeight },
  // Below the avatar.
  status: { marginTop: ws(80) },
  avatar: { position: 'absolute', left: ws(8) },
  card: { ...block, height: tinyScoreHeight },
  cancel: { marginTop: ws(10) },
});
