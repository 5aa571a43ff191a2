import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CancelButton } from '@/components/overlay/CancelButton';
import { DActionsheet } from '@/components/overlay/DActionsheet';
import { shareList, type ShareTarget } from '@/components/share/shareList';
import { ShareTargets } from '@/components/share/ShareTargets';
import { copyText } from '@/core/copyText';
import { ws } from '@/core/scale';
import { COMMUNITY_PAGE_URL } from '@/core/settings';
import { ShareChannel } from '@/data/share/channels';
import { DEFAULT_SHARE_TITLE, finishShare, shareLink, type ShareConfig } from '@/data/share/share';

const targets = shareList.filter(({ shareChannel }) => shareChannel !== ShareChannel.SAVE_LOCAL);

function toText({ title, desc, link }: ShareConfig = {}) {
  const about = desc ? `:${desc}` : '';
  return `${title || DEFAULT_SHARE_TITLE}${about}  ${link || COMMUNITY_PAGE_URL}`;
}

interface LinkShareModalProps {
  isOpen?: boolean;
  onClose?: () => void;
  shareConfig?: ShareConfig;
  /** Rendered above the targets. */
  contentChildren?: ReactNode;
  afterShare?: (target: ShareTarget) => void;
}

/** Sends a link to a social app, or copies it. */
export function LinkShareModal({
  isOpen,
  onClose,
  shareConfig,
  contentChildren,
  afterShare,
}: LinkShareModalProps) {
  const choose = (target: ShareTarget) => {
    const { shareChannel } = target;
    if (shareChannel === ShareChannel.TEXT) {
      void copyText(toText(shareConfig));
    } else {
      void shareLink({ ...shareConfig, shareChannel });
    }
    afterShare?.(target);
    void finishShare(target, true);
    onClose?.();
  };

  return (
    <DActionsheet
      type="l"
      isOpen={isOpen}
      onClose={onClose}
      hideDragIndicator
      contentChildren={
        <>
          {contentChildren}
          <ShareTargets targets={targets} onPress={choose} style={styles.targets} />
          <View style={styles.line} />
          <CancelButton onPress={onClose} style={styles.cancel} />
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  targets: { marginVertical: ws(16) },
  line: { height: ws(0.33), backgroundColor: '#927C55' },
  cancel: { marginTop: ws(20) },
});
