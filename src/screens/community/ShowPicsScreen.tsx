import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ConfirmModal } from '@/components/ConfirmModal';
import { ErrorBoundary } from '@/components/ErrorBoundary';
import { HeaderBar } from '@/components/HeaderBar';
import { DeleteIcon, MoreDotIcon } from '@/components/icons/marks';
import { ImagePreviewCarousel } from '@/components/ImagePreviewCarousel';
import { ShareModal } from '@/components/ShareModal';
import { Touchable } from '@/components/Touchable';
import { ViewerFrame } from '@/components/ViewerFrame';
import { BUS_EVENT_PIC_DELETE, EventBus } from '@/core/eventBus';
import type { TimelineMedia } from '@/core/records/social';
import { ws } from '@/core/scale';

import { VideoPreview } from './VideoPreview';

export interface ShowPicsParams {
  pics?: TimelineMedia[];
  defaultIndex?: number;
  /** Offers to delete a picture; whoever opened the viewer hears of it on the event bus. */
  canDelete?: boolean;
  /** Offers to save and share instead. */
  canShare?: boolean;
  type?: 'image' | 'video';
}

/** The pictures of a post or a draft, or a draft's video, over the whole screen. */
export function ShowPicsScreen() {
  return (
    <ErrorBoundary>
      <Viewer />
    </ErrorBoundary>
  );
}

function Viewer() {
  const params = (useRoute().params ?? {}) as ShowPicsParams;
  const { defaultIndex = 0, canDelete, canShare, type = 'image' } = params;
  const [pics, setPics] = useState(params.pics ?? []);
  const [current, setCurrent] = useState(defaultIndex);
  const [open, setOpen] = useState<'share' | 'delete'>();
  const [isFullScreen, setFullScreen] = useState(false);
  const close = () => setOpen(undefined);

  const remove = () => {
    EventBus.emit(BUS_EVENT_PIC_DELETE, pics[current]);
    setPics(pics.filter((_, index) => index !== current));
    if (current === pics.length - 1) setCurrent(Math.max(0, current - 1));
    close();
  };

  const tools = canShare ? (
    <Tool label="分享" icon={MoreDotIcon} onPress={() => setOpen('share')} />
  ) : (
    canDelete && <Tool label="删除" icon={DeleteIcon} onPress={() => setOpen('delete')} />
  );

  return (
    <ViewerFrame isEmpty={!pics.length}>
      {!isFullScreen && <HeaderBar title={`${current + 1}/${pics.length}`} right={tools} />}
      {type === 'video' ? (
        <View style={[styles.video, isFullScreen && styles.fullScreen]}>
          <VideoPreview
            videoUri={pics[0]?.url ?? ''}
            poster={pics[0]?.extra?.videoCover ?? ''}
            onFullScreen={setFullScreen}
          />
        </View>
      ) : (
        <ImagePreviewCarousel data={pics} defaultIndex={defaultIndex} onChange={setCurrent} />
      )}
      <ShareModal isOpen={open === 'share'} onClose={close} saveImageUri={pics[current]?.url} />
      <ConfirmModal
        isOpen={open === 'delete'}
        contentChildren=" 要删除这张照片吗？"
        onClose={close}
        onOk={remove}
      />
    </ViewerFrame>
  );
}

interface ToolProps {
  label: string;
  icon: typeof DeleteIcon;
  onPress: () => void;
}

function Tool({ label, icon: Icon, onPress }: ToolProps) {
  return (
    <Touchable accessibilityLabel={label} hitSlop={10} onPress={onPress}>
      <Icon size={ws(24)} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  video: { flex: 1, justifyContent: 'center', marginBottom: 15 },
  fullScreen: { marginBottom: 0 },
});
