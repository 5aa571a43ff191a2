import { useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import { campaignImages } from '@/assets/campaignImages';
import { DFastImage } from '@/components/DFastImage';
import { BusyRing } from '@/components/icons/BusyRing';
import { PicIcon } from '@/components/icons/marks';
import { PageErrorIcon } from '@/components/icons/placeholders';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { MakeImgStatus } from '@/core/enums/contest';
import { ws } from '@/core/scale';
import { usePush } from '@/hooks/usePush';

interface StatusImgProps {
  makeImgeStatus: MakeImgStatus;
  makeImageUrls: string[];
  /** Gets the natural size of the shown picture. */
  onAIImageLoad: (width: number, height: number) => void;
}

const markColor = styleConfig.text.color.$inactive;

/** The generated picture, or how far its generation has come. */
export function StatusImg(props: StatusImgProps) {
  const { width } = useWindowDimensions();
  return (
    <View style={[styles.box, { height: (width * 149) / 339 }]}>
      <Face {...props} />
    </View>
  );
}

function Face({ makeImgeStatus: status, makeImageUrls: urls, onAIImageLoad }: StatusImgProps) {
  const push = usePush();
  const [settledUrl, setSettledUrl] = useState<string>();

  if (status === MakeImgStatus.going || status === MakeImgStatus.timeout) {
    const isGoing = status === MakeImgStatus.going;
    return (
      <DFastImage
        accessibilityLabel={isGoing ? '图片生成中' : '生成超时'}
        source={campaignImages[isGoing ? 'bdAct/making' : 'bdAct/timeout'].source}
        resizeMode="cover"
        style={StyleSheet.absoluteFill}
      />
    );
  }
  if (status === MakeImgStatus.error) {
    return (
      <>
        <PageErrorIcon size={ws(56)} color={markColor} />
        <Text.Secondary size={12}>数据访问失败，请稍候再试</Text.Secondary>
      </>
    );
  }
  if (status === MakeImgStatus.done && urls.length) {
    const pics = urls.map((url) => ({ url }));
    return (
      <Pressable
        accessibilityRole="imagebutton"
        accessibilityLabel="查看效果图"
        onPress={() => push('imagePreviewScreen', { defaultIndex: 0, pics })}
        style={styles.picture}
      >
        {settledUrl !== urls[0] && <BusyRing size={ws(28)} tone="light" />}
        <DFastImage
          source={{ uri: urls[0] }}
          resizeMode="cover"
          onLoad={({ source }) => onAIImageLoad(source.width, source.height)}
          onLoadEnd={() => setSettledUrl(urls[0])}
          style={StyleSheet.absoluteFill}
        />
      </Pressable>
    );
  }
  return (
    <>
      <PicIcon size={ws(34)} color={markColor} />
      <Text.Secondary size={12}>编辑下列选项,AI将自动生成效果图</Text.Secondary>
    </>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: ws(8),
    borderWidth: ws(0.5),
    borderColor: '#5B4E41',
    backgroundColor: '#1F1814',
  },
});
