import { useRef, useState, type ComponentType, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { CancelButton } from '@/components/overlay/CancelButton';
import { DActionsheet } from '@/components/overlay/DActionsheet';
import { shareList, type ShareTarget } from '@/components/share/shareList';
import { savePicture, shareTo, type ShareSource } from '@/components/share/sharePicture';
import { ShareTargets } from '@/components/share/ShareTargets';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';
import { ShareChannel } from '@/data/share/channels';
import { finishShare } from '@/data/share/share';
import { useFooterBarHeight } from '@/hooks/useFooterBarHeight';

export { ShareItem } from '@/components/share/ShareTargets';

const targets = shareList.filter(({ shareChannel }) => shareChannel !== ShareChannel.TEXT);

interface ShareModalProps extends Omit<ShareSource, 'viewRef'> {
  isOpen?: boolean;
  onClose?: () => void;
  shootViewWrapper?: StyleProp<ViewStyle>;
  /** Rendered below the targets. */
  Footer?: ComponentType;
}

/** Saves a picture or sends it to a social app: a remote one, or `ShootView`, which it shows above itself. */
export function ShareModal({
  isOpen,
  onClose,
  shootViewWrapper,
  Footer,
  ...source
}: ShareModalProps) {
  const viewRef = useRef<View>(null);
  const [height, setHeight] = useState(ws(180));
  const [isSaving, setSaving] = useState(false);
  // The preview reaches this far behind the sheet.
  const hidden = 4 * useFooterBarHeight();

  const choose = async (target: ShareTarget) => {
    if (target.shareChannel === ShareChannel.SAVE_LOCAL) {
      if (isSaving) return;
      setSaving(true);
      await savePicture({ ...source, viewRef });
      setSaving(false);
      onClose?.();
    } else {
      void shareTo(target.shareChannel, { ...source, viewRef });
    }
    void finishShare(target, false);
  };

  return (
    <DActionsheet
      type="s"
      isOpen={isOpen}
      onClose={onClose}
      hideDragIndicator
      contentProps={{ onLayout: ({ nativeEvent }) => setHeight(nativeEvent.layout.height) }}
      contentChildren={
        <>
          <ShareTargets targets={targets} onPress={choose} style={styles.targets} />
          <View style={styles.line} />
          {Footer && <Footer />}
          <CancelButton onPress={onClose} style={styles.cancel} />
        </>
      }
      behind={
        !!source.ShootView && (
          <ScrollView
            showsVerticalScrollIndicator={false}
            style={[styles.preview, { bottom: height - hidden }]}
            contentContainerStyle={{ paddingBottom: hidden }}
          >
            <Shrunk>
              <View ref={viewRef} collapsable={false} style={[styles.shot, shootViewWrapper]}>
                {source.ShootView}
              </View>
            </Shrunk>
          </ScrollView>
        )
      }
    />
  );
}

const PREVIEW_SCALE = 0.9;

/** Shows its content smaller. The content keeps the screen's width, and is captured at that. */
function Shrunk({ children }: { children: ReactNode }) {
  const [height, setHeight] = useState(0);
  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[styles.shrunk, { marginBottom: height * (PREVIEW_SCALE - 1) }]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  targets: { marginTop: ws(20), marginBottom: ws(10) },
  line: { height: ws(0.33), backgroundColor: '#978564' },
  cancel: { marginTop: ws(20) },
  preview: { position: 'absolute', top: ws(40), left: 0, right: 0 },
  shrunk: { transform: [{ scale: PREVIEW_SCALE }], transformOrigin: 'top' },
  shot: { backgroundColor: styleConfig.background.$defaultColor },
});
