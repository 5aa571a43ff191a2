import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DButton } from '@/components/DButton/DButton';
import { OpenScreenPicture } from '@/components/status/OpenScreenPicture';
import { Text } from '@/components/Text';
import { ws } from '@/core/scale';
import { startSession } from '@/data/account/session';
import { useSession } from '@/data/account/sessionState';
import { hideStartScreen } from '@/platform/startScreen';

/** Retries automatically, in case the network comes back. */
const TRY_AGAIN_MS = 10000;

/** Covers the app until a login has connected it, and offers a retry if that fails. */
export function StartPicture() {
  const hasFailed = useSession().status === 'failed';
  // Stays while the retry runs.
  const [isNoticeShown, setIsNoticeShown] = useState(hasFailed);
  if (hasFailed && !isNoticeShown) setIsNoticeShown(true);
  useEffect(() => {
    if (!hasFailed) return;
    hideStartScreen();
    const timer = setTimeout(() => void startSession(), TRY_AGAIN_MS);
    return () => clearTimeout(timer);
  }, [hasFailed]);
  return (
    <View style={styles.screen} testID="start-picture">
      <OpenScreenPicture fitOnWideScreen="cover" onLoadEnd={hideStartScreen} />
      {isNoticeShown && (
        <View style={styles.notice}>
          <Text textSize="l" style={styles.text}>
            连接不上服务器，请检查网络后再试
          </Text>
          <DButton
            wrapperStyle={styles.button}
            isLoading={!hasFailed}
            onPress={() => void startSession()}
          >
            重新连接
          </DButton>
        </View>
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
  button: { width: ws(156) },
});
