import { createContext, use, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Image } from 'react-native-svg';

import { DButton } from '@/components/DButton/DButton';
import { PatternBox } from '@/components/decor/PatternBox';
import { DFastImage } from '@/components/DFastImage';
import { InfoIcon } from '@/components/icons/marks';
import { DarkModal } from '@/components/overlay/DarkModal';
import type { Placement } from '@/components/overlay/placePopover';
import { Popover } from '@/components/overlay/Popover';
import { ShareImage } from '@/components/share/ShareImage';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';

import { samplePicture } from '../samplePicture';
import { Sample, Samples } from '../Samples';

const picture = samplePicture('scene/castle-ember.jpg');
const { $light, $secondary } = styleConfig.text.color;

const NameContext = createContext('无名者');

function Name() {
  return <Text.Primary>{use(NameContext)}的加成效果</Text.Primary>;
}

function Hint({ placement }: { placement: Placement }) {
  return (
    <Popover
      placement={placement}
      offset={ws(6)}
      style={styles.hint}
      trigger={({ isOpen, open }) => (
        <Touchable accessibilityLabel={placement} hitSlop={10} onPress={open}>
          <InfoIcon color={isOpen ? $light : $secondary} />
        </Touchable>
      )}
    >
      <PatternBox patternSize={ws(26)} boxStyle={styles.box}>
        <Name />
        <Text size={11}>对精英敌人的伤害提高 12%。</Text>
      </PatternBox>
    </Popover>
  );
}

function Poster() {
  const [width, setWidth] = useState(0);
  return (
    <>
      <Svg width="100%" height={ws(160)}>
        <Image href={picture} width="100%" height="100%" preserveAspectRatio="xMidYMid slice" />
      </Svg>
      <View style={styles.box}>
        <Name />
        <Text.Secondary>图片宽 {Math.round(width)}</Text.Secondary>
      </View>
      <DFastImage
        source={{ uri: picture }}
        style={styles.picture}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      />
    </>
  );
}

export function OverlaysPage() {
  const [open, setOpen] = useState('');
  const close = () => setOpen('');
  return (
    <NameContext value="岑灯">
      <Samples>
        <Sample label="DarkModal, ShareImage">
          {['卡片', '海报'].map((name) => (
            <DButton key={name} type="cancel" onPress={() => setOpen(name)}>
              {name}
            </DButton>
          ))}
        </Sample>
        <Sample label="Popover" row style={styles.spread}>
          {(['bottom', 'top right', 'left top'] as const).map((placement) => (
            <Hint key={placement} placement={placement} />
          ))}
        </Sample>
        <DarkModal isOpen={open === '卡片'} onClose={close} maskMarginBottom={ws(60)}>
          <PatternBox boxStyle={[styles.box, styles.card]}>
            <Text textSize="xl">烬月之冠</Text>
            <Hint placement="bottom left" />
          </PatternBox>
        </DarkModal>
        <ShareImage isOpen={open === '海报'} onClose={close}>
          <Poster />
        </ShareImage>
      </Samples>
    </NameContext>
  );
}

const styles = StyleSheet.create({
  spread: { justifyContent: 'space-between' },
  hint: { width: ws(172) },
  box: { gap: ws(6), padding: ws(14) },
  card: { width: ws(217), height: ws(345), alignItems: 'center' },
  picture: { width: '100%', height: ws(500) },
});
