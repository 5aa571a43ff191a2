import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { icon } from '@/components/icons/Icon';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { userActionReport } from '@/core/report';
import { ws } from '@/core/scale';
import { removeStorageItem } from '@/core/storage';
import { STORAGE_KEY_LOCAL_NOTIFICATION_IDS } from '@/core/storageKeys';
import { refreshSystemMail, refreshUnreadCounts } from '@/data/notify/unread';
import { useGuest } from '@/hooks/useGuest';
import { useAppSelector } from '@/store/hooks';
import { getUnReadNotifyCountInfo } from '@/store/slices/notify';
import { getInitialized } from '@/store/slices/runtime';

const FETCH_DELAY_MS = 500;
const MOST_SHOWN = 99;

const MailIcon = icon({
  line: 'M4.6,5H19.4A1.8,1.8 0 0 0 21.2,6.8V17.2A1.8,1.8 0 0 0 19.4,19H4.6A1.8,1.8 0 0 0 2.8,17.2V6.8A1.8,1.8 0 0 0 4.6,5ZM4.1,6.3L9.9,11.3M19.9,6.3L14.1,11.3',
  solid: 'M12,9.5Q12.6,11.86 14.56,12.7Q12.6,13.54 12,15.9Q11.4,13.54 9.44,12.7Q11.4,11.86 12,9.5Z',
});

const ignoreFailure = () => {};

function useFreshCounts(wanted: boolean) {
  useEffect(() => {
    if (!wanted) return;
    const timer = setTimeout(() => {
      refreshUnreadCounts().catch(ignoreFailure);
      refreshSystemMail().catch(ignoreFailure);
    }, FETCH_DELAY_MS);
    return () => clearTimeout(timer);
  }, [wanted]);
}

/** The way to the message centre, with the number of what is unread. */
export function Mailbox() {
  const navigation = useNavigation<{ navigate: (screen: string) => void }>();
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
