import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { DActionsheet } from '@/components/DActionsheet';
import { DButton } from '@/components/DButton';
import { Divider } from '@/components/Divider';
import { DList } from '@/components/DList';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { CATEGORY } from '@/core/enums/content';
import type { TimelineItem } from '@/core/records/social';
import { ws } from '@/core/scale';
import { reportPost, shieldPost } from '@/data/timeline/operatePost';
import { useGuest } from '@/hooks/useGuest';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { clearModalConfig, useModalConfig } from '@/store/slices/modal';
import { getAppUid } from '@/store/slices/user';

import { DeletePostModal } from './DeletePostModal';

/** What can be done to a post or a build. */
export function ShieldTimeline() {
  const config = useModalConfig();
  if (config?.modalName !== 'ShieldTimeline') return null;
  return <Operations timeline={config.payload.timeline} />;
}

function Operations({ timeline }: { timeline: TimelineItem }) {
  const dispatch = useAppDispatch();
  const appuid = useAppSelector(getAppUid);
  const { loginPressIntercept } = useGuest();
  const [isDeleting, setIsDeleting] = useState(false);
  const { user, category, showContent = '' } = timeline;

  const close = () => void dispatch(clearModalConfig());
  const shield = () => {
    close();
    void shieldPost(timeline);
  };
  const report = () =>
    loginPressIntercept(() => {
      close();
      void reportPost(timeline);
    });
  // A build is deleted among the player's own builds.
  const canDelete = !!appuid && String(appuid) === String(user?.aid) && category !== CATEGORY.BD;

  return (
    <>
      <DActionsheet
        isOpen={!isDeleting}
        onClose={close}
        contentChildren={
          <>
            <Text numberOfLines={1} ellipsizeMode="tail" style={styles.title}>
              {`${user?.name ?? ''}:${showContent}`}
            </Text>
            <Divider type="gradient" />
            <DList>
              <DList.Item _press={{ onPress: shield }}>屏蔽</DList.Item>
              <DList.Item _press={{ onPress: report }}>举报</DList.Item>
              <DList.Item _press={{ onPress: report }}>举报：包含未成年人有害信息</DList.Item>
              {canDelete && (
                <DList.Item
                  _text={{ style: styles.delete }}
                  _press={{ onPress: () => setIsDeleting(true) }}
                >
                  删除
                </DList.Item>
              )}
            </DList>
            <DButton type="cancel" bgSize="l" wrapperStyle={styles.cancel} onPress={close}>
              取消
            </DButton>
          </>
        }
      />
      <DeletePostModal isOpen={isDeleting} post={timeline} onClose={close} />
    </>
  );
}

const styles = StyleSheet.create({
  title: { paddingBottom: ws(14), fontSize: ws(13), color: styleConfig.text.color.$black },
  cancel: { marginTop: ws(10) },
  // Darker than the palette's red, which can't be read on a light panel.
  delete: { color: '#7a1f0c' },
});
