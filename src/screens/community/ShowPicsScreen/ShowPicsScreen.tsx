import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { HeaderBar } from '@/components/header/HeaderBar';
import { DeleteIcon, MoreDotIcon } from '@/components/icons/marks';
import { ImagePreviewCarousel } from '@/components/ImagePreview/ImagePreviewCarousel';
import { ViewerFrame } from '@/components/ImagePreview/ViewerFrame';
import { ConfirmModal } from '@/components/overlay/ConfirmModal';
import { ShareModal } from '@/components/share/ShareModal';
import { Touchable } from '@/components/Touchable';
import { BUS_EVENT_PIC_DELETE, EventBus } from '@/core/eventBus';
import { ws } from '@/core/scale';
import { useRouteParams } from '@/hooks/useRouteParams';

import { VideoPreview } from './VideoPreview';

/** The pictures of a post or a draft, or a draft's video, over the whole screen. */
export function ShowPicsScreen() {
  const params = useRouteParams<'showPicsScreen'>();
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
