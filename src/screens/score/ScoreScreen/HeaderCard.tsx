import { StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { StarGameBtn } from '@/components/DButton/StarGameBtn';
import { DFastImage } from '@/components/DFastImage';
import { RoleInfo } from '@/components/role/RoleInfo';
import { RoleSwitch } from '@/components/role/RoleSwitch';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import type { GameRole } from '@/core/records/account';
import { ws } from '@/core/scale';

export function HeaderBackground() {
  return (
    <DFastImage
      source={images['achievement/achievement-bg'].source}
      resizeMode="cover"
      style={StyleSheet.absoluteFill}
    />
  );
}

interface UsernameProps {
  name?: string;
  size?: number;
  /** Without the role switch. */
  shareView?: boolean;
}

export function Username({ name, size = 20, shareView }: UsernameProps) {
  return (
    <View style={styles.nameRow}>
      <Text size={size} numberOfLines={1} style={[styles.name, !name && styles.noName]}>
        {name || '无角色'}
      </Text>
      {!shareView && !!name && <RoleSwitch form="score" />}
    </View>
  );
}

interface HeaderCardProps {
  /** Null = the player has none; undefined = not loaded yet. */
  role: GameRole | null | undefined;
  shareView?: boolean;
  /** Given when the role couldn't be loaded. */
  onRetry?: () => void;
}

export function HeaderCard({ role, shareView, onRetry }: HeaderCardProps) {
  return (
    <View style={styles.card}>
      <RoleInfo
        role={role ?? undefined}
        avatarProps={{ showOnline: false }}
        username={
          role === undefined ? (
            onRetry && (
              <Touchable hitSlop={12} onPress={onRetry}>
                <Text.LabelDark>加载失败，点击重试</Text.LabelDark>
              </Touchable>
            )
          ) : (
            <View style={styles.beforeCastle}>
              <Username name={role?.name} shareView={shareView} />
            </View>
          )
        }
      />
      <StarGameBtn
        wrapperStyle={styles.launch}
        textStyle={styles.launchText}
        reportParams={{ page: 'score' }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  nameRow: { flexDirection: 'row', alignItems: 'center', gap: ws(10) },
  name: { flexShrink: 1 },
  noName: { color: styleConfig.text.color.$label },
  // On the background's castle the switch can't be seen.
  beforeCastle: { marginRight: ws(36) },
  card: { gap: ws(18), paddingTop: ws(2), paddingHorizontal: styleConfig.$appPaddingX },
  launch: { width: ws(150), height: ws(26) },
  launchText: { fontSize: ws(12), lineHeight: ws(22) },
});
