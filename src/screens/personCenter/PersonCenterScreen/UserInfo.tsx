import { StyleSheet, View } from 'react-native';

import { personImages } from '@/assets/personImages';
import { DFastImage } from '@/components/DFastImage';
import { FemaleIcon, MaleIcon } from '@/components/icons/person';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { LikeButton } from '@/components/user/LikeButton';
import { GENDER } from '@/core/enums/gender';
import type { UserProfile } from '@/core/records/account';
import { ws } from '@/core/scale';
import { usePush } from '@/hooks/usePush';

interface UserInfoProps {
  user: UserProfile;
  isSelf: boolean;
  /** None while it loads, and then no follow button. */
  relation?: string;
}

const GENDER_COLOR = '#776b59';

export function UserInfo({ user, isSelf, relation }: UserInfoProps) {
  const push = usePush();
  return (
    <View style={styles.block}>
      <View style={styles.line}>
        <View style={styles.name}>
          <Text.Primary size={18} numberOfLines={1} style={styles.nickname}>
            {user.nickname}
          </Text.Primary>
          {user.gender === GENDER.female && <FemaleIcon size={ws(20)} color={GENDER_COLOR} />}
          {user.gender === GENDER.male && <MaleIcon size={ws(20)} color={GENDER_COLOR} />}
        </View>
        {isSelf ? (
          <Touchable hitSlop={10} onPress={() => push('personInfoEditScreen')} style={styles.edit}>
            <DFastImage
              source={personImages['personCenter/edit-button'].source}
              resizeMode="stretch"
              style={StyleSheet.absoluteFill}
            />
            <Text size={12} color={styleConfig.icon.$defaultColor}>
              编辑资料
            </Text>
          </Touchable>
        ) : (
          !!relation && <LikeButton target={String(user.appuid)} relationStatus={relation} />
        )}
      </View>
      <View style={styles.tag}>
        <Text.Secondary size={11}>UID: {user.appuid}</Text.Secondary>
      </View>
      <Text.Secondary size={12} numberOfLines={2} ellipsizeMode="tail" style={styles.signature}>
        {user.signature || '暂无签名'}
      </Text.Secondary>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: ws(20), gap: ws(10) },
  line: { height: ws(26), flexDirection: 'row', alignItems: 'center', gap: ws(10) },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: ws(5) },
  nickname: { flexShrink: 1 },
  edit: { width: ws(76), height: ws(24), alignItems: 'center', justifyContent: 'center' },
  tag: {
    height: ws(18),
    alignSelf: 'flex-start',
    justifyContent: 'center',
    paddingHorizontal: ws(6),
    backgroundColor: styleConfig.background.$light,
  },
  signature: { lineHeight: ws(18) },
});
