import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { images } from '@/assets/images';
import type { ImageSource } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { Avatar } from '@/components/user/Avatar';
import { ws } from '@/core/scale';

export interface RoleAvatarProps {
  /** URL of the portrait. */
  source?: string;
  size?: number;
  showOnline?: boolean;
  online?: boolean;
  backgroundImage?: ImageSource;
  wrapperStyle?: StyleProp<ViewStyle>;
}

/** How far the badge hangs below the portrait. */
const HANG = ws(14);

/** A role's portrait, and whether the role is in the game now. */
export function RoleAvatar({
  source,
  size = ws(76),
  showOnline = true,
  online,
  backgroundImage = images['achievement/avatar-bg'].source,
  wrapperStyle,
}: RoleAvatarProps) {
  const color = online ? '#099440' : '#E5E5E5';
  return (
    <View style={[{ width: size, height: size }, wrapperStyle]}>
      {!!source && (
        <Avatar
          showBg
          hideHeaderFrame
          size={size}
          source={{ uri: source }}
          backgroundImage={backgroundImage}
          style={styles.portrait}
        />
      )}
      {showOnline && (
        <View style={[styles.badge, { width: size }]}>
          <View style={[styles.dot, { backgroundColor: color }]} />
          <Text size={11} numberOfLines={1} style={{ color }}>
            {online ? '游戏在线' : '游戏离线'}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  portrait: { backgroundColor: 'transparent' },
  badge: {
    position: 'absolute',
    bottom: -HANG,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: ws(4),
    height: ws(16),
    backgroundColor: '#000',
  },
  dot: { width: ws(4), height: ws(4), borderRadius: ws(2) },
});
