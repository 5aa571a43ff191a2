import type { CustomBlockRenderer } from '@native-html/render';
import { createContext, use } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';

import { DFastImage } from '@/components/DFastImage';
import { frameLine } from '@/components/post/frameLine';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import type { PreviewImage } from '@/core/routeParams';
import { ws } from '@/core/scale';
import { usePictureSize } from '@/hooks/usePictureSize';
import { usePush } from '@/hooks/usePush';

import { toPictureUrl } from './bodyPictures';

/** All pictures of the text that an `img` is in. */
export const BodyPicturesContext = createContext<PreviewImage[]>([]);

export const ImgRenderer: CustomBlockRenderer = ({ tnode: { attributes } }) => {
  const url = toPictureUrl(attributes.src);
  return url ? <Picture key={url} url={url} label={attributes.alt || '查看图片'} /> : null;
};

/** As wide as the text. It takes no space until the image service has reported its size. */
function Picture({ url, label }: { url: string; label: string }) {
  const pictures = use(BodyPicturesContext);
  const push = usePush();
  const size = usePictureSize(url);
  const width = Math.floor(useWindowDimensions().width - 2 * styleConfig.$appPaddingX);
  if (!size) return null;

  const open = () => {
    const defaultIndex = pictures.findIndex((picture) => picture.url === url);
    push(
      'imagePreviewScreen',
      defaultIndex < 0 ? { pics: [{ url }] } : { pics: pictures, defaultIndex },
    );
  };
  // Not a height: within a list or a quote the picture is narrower.
  const aspectRatio = size.width / size.height;
  return (
    <Touchable aria-label={label} onPress={open} style={[styles.box, { width, aspectRatio }]}>
      <DFastImage
        source={{ uri: url }}
        resizeMode="contain"
        style={[StyleSheet.absoluteFill, frameLine]}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: { maxWidth: '100%', marginVertical: ws(5), backgroundColor: styleConfig.background.$dark },
});
