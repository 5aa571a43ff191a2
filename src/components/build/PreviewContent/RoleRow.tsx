import { StyleSheet, View } from 'react-native';

import { equipmentImages } from '@/assets/equipmentImages';
import { DFastImage } from '@/components/DFastImage';
import { RoleInfo } from '@/components/role/RoleInfo';
import { Text } from '@/components/Text';
import { WeaponPoseType } from '@/core/enums/equipment';
import type { BuildAvatar } from '@/core/records/equipment';
import { ws } from '@/core/scale';

function toRole(avatar: BuildAvatar) {
  const { career, weaonPose } = avatar;
  const isUnlocked = typeof weaonPose === 'number' && weaonPose !== WeaponPoseType.LOCK;
  return { ...avatar, careerId: career || 1, logicName: isUnlocked ? '双武器' : '' };
}

/** Whose build it is. */
export function RoleRow({ avatar }: { avatar?: BuildAvatar | null }) {
  return (
    <View style={styles.strip}>
      <DFastImage
        source={equipmentImages['bd/userinfo-bg'].source}
        resizeMode="stretch"
        style={StyleSheet.absoluteFill}
      />
      {!!avatar && (
        <RoleInfo
          role={toRole(avatar)}
          avatarProps={{ size: ws(34), showOnline: false }}
          username={
            <Text textSize="l" numberOfLines={1} style={styles.name}>
              {avatar.name || '-'}
            </Text>
          }
          wrapperStyle={styles.role}
          descWrapperStyle={styles.facts}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { height: ws(54), justifyContent: 'center' },
  role: { paddingHorizontal: ws(14) },
  facts: { gap: 0 },
  name: { lineHeight: ws(19) },
});
