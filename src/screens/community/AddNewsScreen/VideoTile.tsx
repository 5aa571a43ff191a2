import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { PlayIcon } from '@/components/icons/media';
import { Text } from '@/components/Text';
import { flex1 } from '@/components/theme/atoms';
import { Touchable } from '@/components/Touchable';
import { secondFormat } from '@/core/format/time';
import { fileOf } from '@/core/mediaFile';
import { ws } from '@/core/scale';
import { VideoView } from '@/platform/videoView';

import { addressOf } from './galleryEntry';
import type { EntryProps } from './GalleryTile';
import { UploadTool } from './UploadTool';

/** The post's video, paused. */
export function VideoTile({ entry, onPress, ...tools }: EntryProps) {
  const { width } = useWindowDimensions();
  const duration = fileOf(entry)?.duration;
  return (
    <View style={[styles.box, { height: ((width - 2 * 15) * 9) / 16 }]}>
      <Touchable accessibilityLabel="播放视频" onPress={onPress} style={flex1}>
        <VideoView uri={addressOf(entry)} paused muted resizeMode="cover" style={styles.video} />
        {/* Until then the middle shows the upload status. */}
        {entry.status === 'done' && (
          <View style={[StyleSheet.absoluteFill, styles.shade]}>
            <PlayIcon size={ws(36)} color="#c6af8c" />
          </View>
        )}
        {!!duration && <Text style={styles.length}>{secondFormat(Math.round(duration))}</Text>}
      </Touchable>
      <UploadTool
        entry={entry}
        retryText="上传失败,请重试"
        replaceText="视频超过20M，请重新选择"
        {...tools}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', borderRadius: ws(10), overflow: 'hidden', backgroundColor: '#29231D' },
  shade: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(17, 13, 7, 0.35)',
  },
  video: { position: 'absolute', width: '100%', height: '100%', pointerEvents: 'none' },
  length: { position: 'absolute', left: ws(10), bottom: ws(8), color: '#fff' },
});
