import { Image } from 'expo-image';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import { DButton } from '@/components/DButton';
import { Text } from '@/components/Text';
import { log } from '@/core/log';
import { ws } from '@/core/scale';
import { DEFAULT_OPEN_SCREEN_IMAGE_URL } from '@/core/settings';
import { startSession } from '@/data/account/session';
import { useSession } from '@/data/account/sessionState';

/** From this height-to-width ratio on, the picture is stretched to the screen. */
export const STRETCH_FROM_RATIO = 1.5;

/** Covers the app until a login has connected it, and offers another try when none could. */
export function StartPicture() {
  const { width, height } = useWindowDimensions();
  const { status } = useSession();
  return (
    <View style={styles.screen} testID="start-picture">
      <Image
        source={DEFAULT_OPEN_SCREEN_IMAGE_URL}
        contentFit={height / width < STRETCH_FROM_RATIO ? 'cover' : 'fill'}
        style={StyleSheet.absoluteFill}
        onError={() => log.error('开屏图片加载失败')}
      />
      {status === 'failed' && (
        <Pressable style={styles.notice}>
          <Text textSize="l" style={styles.text}>
            连接不上服务器，请检查网络后再试
          </Text>
          <DButton size="m" onPress={() => void startSession()}>
            重新连接
          </DButton>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#000' },
  notice: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    gap: ws(18),
    paddingTop: ws(24),
    paddingBottom: ws(64),
    backgroundColor: 'rgba(17,13,7,.78)',
  },
  text: { textAlign: 'center' },
});
