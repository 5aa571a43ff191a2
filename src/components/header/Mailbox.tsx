import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { MailIcon } from '@/components/icons/header';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { userActionReport } from '@/core/report';
import { ws } from '@/core/scale';
import { removeStorageItem } from '@/core/storage';
import { STORAGE_KEY_LOCAL_NOTIFICATION_IDS } from '@/core/storageKeys';
import { getMailUnreadNumV4, getUnreadNotifyCount } from '@/data/notify/unread';
import { useGuest } from '@/hooks/useGuest';
import { useRootNavigation } from '@/hooks/useRootNavigation';
import { useAppSelector } from '@/store/hooks';
import { getUnReadNotifyCountInfo } from '@/store/slices/notify';
import { getInitialized } from '@/store/slices/runtime';

const FETCH_DELAY_MS = 500;
const MOST_SHOWN = 99;

const ignoreFailure = () => {};

function useFreshCounts(wanted: boolean) {
  useEffect(() => {
    if (!wanted) return;
    const timer = setTimeout(() => {
      getUnreadNotifyCount().catch(ignoreFailure);
      getMailUnreadNumV4().catch(ignoreFailure);
    }, FETCH_DELAY_MS);
    return () => clearTimeout(timer);
  }, [wanted]);
}

/** The message centre button, with the unread count. */
export function Mailbox() {
  const navigation = useRootNavigation();
  const { isGuest, loginPressIntercept } = useGuest();
  const { comment, like, bd, follow, system } = useAppSelector(getUnReadNotifyCountInfo);
  const count = Math.min(comment + like + bd + follow + system, MOST_SHOWN);
  useFreshCounts(useAppSelector(getInitialized) && !isGuest);

  useEffect(() => {
    // Earlier versions of the app left it behind.
    removeStorageItem(STORAGE_KEY_LOCAL_NOTIFICATION_IDS).catch(ignoreFailure);
  }, []);

  const open = () =>
    loginPressIntercept(() => {
      void userActionReport({ op_type: 'mailbox' });
      navigation.navigate('notifyHomeScreen');
    });

  return (
    <Touchable
      aria-label={count ? `消息，${count}条未读` : '消息'}
      hitSlop={8}
      onPress={open}
      style={[styles.box, count > 0 && styles.withBadge]}
    >
      <MailIcon size={ws(28)} color={styleConfig.icon.$defaultColor} />
      {count > 0 && (
        <View style={styles.badge}>
          <Text style={styles.count}>{count}</Text>
        </View>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: { height: ws(29), marginLeft: ws(10) },
  withBadge: { paddingRight: ws(10) },
  badge: {
    position: 'absolute',
    top: ws(-2),
    right: ws(-2),
    width: ws(18),
    height: ws(18),
    borderRadius: ws(9),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#752517',
  },
  count: { color: '#E0D4BD', fontSize: ws(10), lineHeight: ws(18), textAlign: 'center' },
});
