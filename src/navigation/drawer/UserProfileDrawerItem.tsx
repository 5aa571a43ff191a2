import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { images } from '@/assets/images';
import { DButton } from '@/components/DButton/DButton';
import { DFastImage } from '@/components/DFastImage';
import { ArrowRightIcon } from '@/components/icons/arrows';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { Avatar } from '@/components/user/Avatar';
import { defaultHeaderUrl } from '@/core/defaults';
import { ws } from '@/core/scale';
import { useSession } from '@/data/account/sessionState';
import { useLinkToScreen } from '@/hooks/useLinkToScreen';
import { accountBridge } from '@/platform/accountBridge';
import { useAppSelector } from '@/store/hooks';
import { getBgTheme } from '@/store/slices/runtime';
import { getUserInfo } from '@/store/slices/user';

const builtInPicture = images['achievement/achievement-bg'].source;

const FADE = ['rgba(47, 40, 34, 0)', 'rgba(47, 40, 34, 0.95)'] as const;

/** The player's portrait on top of the drawer, or a login button. */
export function UserProfileDrawerItem({ style }: { style?: StyleProp<ViewStyle> }) {
  const linkToScreen = useLinkToScreen();
  const { bgHeader } = useAppSelector(getBgTheme);
  const user = useAppSelector(getUserInfo);
  const appuid = user?.appuid;
  const { isLoggingIn } = useSession();
  const frame = user?.headPhotoFrame?.itempic;
  const openPersonCenter = () =>
    linkToScreen({ screen: 'personCenterScreen', params: { appuid: String(appuid) } });

  return (
    <View style={[styles.header, style]}>
      <DFastImage
        source={bgHeader ? { uri: bgHeader } : builtInPicture}
        defaultSource={builtInPicture}
        resizeMode="cover"
        style={StyleSheet.absoluteFill}
      />
      {/* The app's own picture is dark enough below the name. */}
      {!!bgHeader && <LinearGradient colors={FADE} style={styles.fade} />}
      <View>
        <Avatar
          size={ws(98)}
          source={{ uri: user?.headurl || defaultHeaderUrl }}
          headerFrame={frame ? { uri: frame } : undefined}
          userConfigServer={{
            is_official: String(user?.is_official ?? 0),
            ...user?.config_server,
          }}
          onPress={appuid ? openPersonCenter : () => accountBridge.login()}
        />
        {!!appuid && (
          <Touchable hitSlop={12} onPress={openPersonCenter} style={styles.tag}>
            <Text textSize="xs" numberOfLines={1} style={styles.tagText}>
              个人主页
            </Text>
            <ArrowRightIcon size={ws(10)} color={styleConfig.footerBar.$activeColor} />
          </Touchable>
        )}
      </View>
      {appuid ? (
        <Text size={20} numberOfLines={1} style={styles.name}>
          {user.nickname}
        </Text>
      ) : (
        <DButton
          wrapperStyle={styles.login}
          isLoading={isLoggingIn}
          onPress={() => accountBridge.login()}
        >
          登录
        </DButton>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', justifyContent: 'flex-end', paddingBottom: ws(16) },
  fade: { position: 'absolute', right: 0, bottom: 0, left: 0, height: ws(110) },
  tag: {
    position: 'absolute',
    bottom: ws(2),
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: ws(2),
    height: ws(18),
    paddingHorizontal: ws(8),
    borderWidth: ws(0.33),
    borderColor: styleConfig.border.$color,
    borderRadius: styleConfig.border.$radius,
    backgroundColor: 'rgba(29,26,22,.88)',
  },
  tagText: { color: styleConfig.footerBar.$activeColor, lineHeight: ws(14) },
  name: { maxWidth: '86%', marginTop: ws(8), lineHeight: ws(26) },
  login: { width: ws(110), height: ws(28), marginTop: ws(8) },
});
