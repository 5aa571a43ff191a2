import { StyleSheet, View } from 'react-native';

import { DFastImage } from '@/components/DFastImage';
import { frameLine } from '@/components/post/frameLine';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';

import { addressOf } from './galleryEntry';
import { UploadTool, type UploadProps } from './UploadTool';

export const tileSize = { width: ws(108), height: ws(109) };

export interface EntryProps extends UploadProps {
  /** Opens the viewer. */
  onPress: () => void;
}

export function GalleryTile({ entry, onPress, ...tools }: EntryProps) {
  return (
    <View style={styles.tile}>
      <Touchable accessibilityRole="imagebutton" accessibilityLabel={entry.name} onPress={onPress}>
        <DFastImage
          source={{ uri: addressOf(entry) }}
          resizeMode="cover"
          style={[tileSize, frameLine]}
        />
      </Touchable>
      <UploadTool entry={entry} retryText="重试" replaceText="重新选择" {...tools} />
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { ...tileSize, marginBottom: ws(6), backgroundColor: '#29231D' },
});
