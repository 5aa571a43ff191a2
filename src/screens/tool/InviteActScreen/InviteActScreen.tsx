import dayjs from 'dayjs';
import { useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';

import { DTitleWithRectLine } from '@/components/decor/DTitleWithRectLine';
import { HeaderBar } from '@/components/header/HeaderBar';
import { ShareIcon } from '@/components/icons/social';
import { LinkShareModal } from '@/components/share/LinkShareModal';
import { CardStatus, statusOf } from '@/components/status/CardStatus';
import { Text } from '@/components/Text';
import { flex1 } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';
import { showToast } from '@/core/toast';
import { inviteShareConfig } from '@/data/welfare/invite';
import { useInviteInfo } from '@/data/welfare/queries';
import { useAppSelector } from '@/store/hooks';
import { getUserInfo } from '@/store/slices/user';

import { ActivityPage } from '../shared/ActivityPage';
import { Card } from '../shared/Card';
import { Rule } from '../shared/Rule';
import { AcceptCode, OwnCode } from './CodeCards';
import { InviteProgress } from './InviteProgress';

const shortDate = (time?: number | string) => (time ? dayjs(time).format('M/DD') : '');

export function InviteActScreen() {
  const user = useAppSelector(getUserInfo);
  const query = useInviteInfo(user?.appuid);
  const { data, isError, isFetching, refetch } = query;
  const info = isError ? undefined : data;
  const [isSharing, setIsSharing] = useState(false);

  const share = () => {
    // A player's link must carry their code; a guest has none.
    if (user && !info?.code) showToast('邀请码还未加载，请稍后再试');
    else setIsSharing(true);
  };

  return (
    <View style={styles.screen}>
      <HeaderBar
        title="邀请活动"
        right={
          <Touchable aria-label="分享" hitSlop={10} onPress={share}>
            <ShareIcon size={ws(24)} />
          </Touchable>
        }
      />
      <KeyboardAvoidingView behavior="padding" style={flex1}>
        <ActivityPage banner={info?.client?.banner} refreshing={isFetching} onRefresh={refetch}>
          {isError ? (
            <Card>
              <CardStatus {...statusOf(query)} />
            </Card>
          ) : (
            <DTitleWithRectLine style={styles.time}>
              <Text.Main textSize="s">
                {`活动时间: ${shortDate(info?.startTime)}-${shortDate(info?.endTime)}`}
              </Text.Main>
            </DTitleWithRectLine>
          )}
          <OwnCode code={info?.code} rules={info?.client?.codeDesc ?? []} />
          <AcceptCode rules={info?.client?.inviteDesc ?? []} />
          {info && (
            <>
              <InviteProgress info={info} />
              <Rule rules={info.client?.rules} />
            </>
          )}
        </ActivityPage>
      </KeyboardAvoidingView>
      <LinkShareModal
        isOpen={isSharing}
        onClose={() => setIsSharing(false)}
        shareConfig={inviteShareConfig(info, user?.nickname)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: styleConfig.background.$defaultColor },
  time: { marginTop: ws(12), marginHorizontal: styleConfig.$appPaddingX, gap: ws(8) },
});
