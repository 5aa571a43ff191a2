import { useState } from 'react';

import { OperationsSheet } from '@/components/overlay/OperationsSheet';
import { CATEGORY } from '@/core/enums/content';
import type { TimelineItem } from '@/core/records/social';
import { reportPost, shieldPost } from '@/data/timeline/operatePost';
import { useGuest } from '@/hooks/useGuest';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { clearModalConfig, useShieldTimeline } from '@/store/slices/modal';
import { getAppUid } from '@/store/slices/user';

import { DeletePostModal } from './DeletePostModal';

/** What can be done to a post or a build. */
export function ShieldTimeline() {
  const timeline = useShieldTimeline();
  return timeline ? <Operations timeline={timeline} /> : null;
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
      <OperationsSheet
        isOpen={!isDeleting}
        onClose={close}
        title={`${user?.name ?? ''}:${showContent}`}
        operations={[
          { label: '屏蔽', onPress: shield },
          { label: '举报', onPress: report },
          { label: '举报：包含未成年人有害信息', onPress: report },
        ]}
        onDelete={canDelete ? () => setIsDeleting(true) : undefined}
      />
      <DeletePostModal isOpen={isDeleting} post={timeline} onClose={close} />
    </>
  );
}
