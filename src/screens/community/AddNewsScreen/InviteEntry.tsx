import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

import { DButton } from '@/components/DButton/DButton';
import { Divider } from '@/components/decor/Divider';
import { ConfirmModal } from '@/components/overlay/ConfirmModal';
import { InviteCard } from '@/components/post/InviteCard';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ActType, ZYZM_CONFIG_KEY } from '@/core/enums/actType';
import { CATEGORY } from '@/core/enums/content';
import type { ZyzmConfig } from '@/core/records/specialTopic';
import { ws } from '@/core/scale';
import { useSpecialPageConfig } from '@/data/specialTopics/queries';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  getActInfo,
  getCreateNewsInfo,
  getInviteDetail,
  updateActInfo,
  updateNewsInfo,
} from '@/store/slices/newsCreate';

import { InviteDetail } from './InviteDetail';

/** Turns the post into one that looks for old friends, and back. */
export function InviteEntry() {
  const dispatch = useAppDispatch();
  const { actType } = useAppSelector(getActInfo);
  const { replyedTimeline } = useAppSelector(getCreateNewsInfo);
  const inviteDetail = useAppSelector(getInviteDetail);
  const { config } = useSpecialPageConfig<ZyzmConfig>(ZYZM_CONFIG_KEY);
  const [isAsking, setIsAsking] = useState(false);
  const isInvite = actType === ActType.INVITE;
  // An event's post can't quote another one.
  if ((actType && !isInvite) || replyedTimeline) return null;

  const change = () => {
    setIsAsking(false);
    dispatch(updateActInfo({ actType: isInvite ? undefined : ActType.INVITE }));
    dispatch(
      updateNewsInfo({
        category: isInvite ? CATEGORY.NEWS : CATEGORY.GAMESPECIAL,
        columns: !isInvite && config?.column ? [config.column] : [],
      }),
    );
  };

  return (
    <>
      <DButton
        bordered
        hitSlop={9}
        wrapperStyle={styles.button}
        _text={{ style: styles.label }}
        onPress={() => {
          Keyboard.dismiss();
          if (isInvite) setIsAsking(true);
          else change();
        }}
      >
        {isInvite ? '切换到普通模式' : '切换到邀请模式'}
      </DButton>
      {isInvite && (
        <>
          <Divider style={styles.divider} />
          <InviteDetail />
          <Divider style={styles.divider} />
          <Text style={styles.title}>邀请卡片预览</Text>
          <InviteCard cardInfo={inviteDetail} style={styles.card} />
        </>
      )}
      <ConfirmModal
        isOpen={isAsking}
        type="l"
        contentStyle={styles.dialog}
        contentChildren={
          <>
            <Text style={styles.question}>
              切换普通模式发帖后，当前已填写的邀请信息将被清空，是否切换？
            </Text>
            <Divider type="solid" height={ws(0.33)} backgroundColor="#927C55" style={styles.line} />
          </>
        }
        onClose={() => setIsAsking(false)}
        onOk={change}
      />
    </>
  );
}

const styles = StyleSheet.create({
  button: { width: ws(110), height: ws(25), marginTop: ws(15) },
  label: { fontSize: ws(12) },
  divider: { marginVertical: ws(15) },
  title: { fontSize: ws(16), color: '#F4B66E' },
  card: { marginTop: ws(12), marginHorizontal: 0 },
  dialog: { minWidth: ws(340) },
  question: {
    maxWidth: ws(300),
    textAlign: 'center',
    lineHeight: ws(21),
    color: styleConfig.text.color.$black,
  },
  line: { alignSelf: 'stretch', marginVertical: ws(15) },
});
