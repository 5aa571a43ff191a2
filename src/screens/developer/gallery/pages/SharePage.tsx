import { useState } from 'react';
import { View } from 'react-native';

import { DButton } from '@/components/DButton/DButton';
import { DFastImage } from '@/components/DFastImage';
import { BusyRing } from '@/components/icons/BusyRing';
import { LinkShareModal } from '@/components/share/LinkShareModal';
import { ShareImageFooter } from '@/components/share/ShareImageFooter';
import { ShareModal } from '@/components/share/ShareModal';
import { Text } from '@/components/Text';
import { ws } from '@/core/scale';

import { samplePicture } from '../samplePicture';
import { Sample, Samples } from '../Samples';

const picture = samplePicture('scene/castle-ember.jpg');

function Shot() {
  return (
    <View>
      <DFastImage source={{ uri: picture }} style={{ width: '100%', height: ws(300) }} />
      <View style={{ padding: ws(18), gap: ws(10) }}>
        <Text textSize="xl">烬月之战</Text>
        <BusyRing />
        <Text.Secondary>本周共击败 128 名敌人，超过了昨天的自己。</Text.Secondary>
        <DButton>继续</DButton>
      </View>
      <ShareImageFooter />
    </View>
  );
}

export function SharePage() {
  const [open, setOpen] = useState('');
  const close = () => setOpen('');
  return (
    <Samples>
      <Sample label="ShareModal, LinkShareModal">
        {['图片', '截图', '丢失的图片', '链接'].map((name) => (
          <DButton key={name} type="cancel" onPress={() => setOpen(name)}>
            {name}
          </DButton>
        ))}
      </Sample>
      <Sample label="ShareImageFooter" style={{ marginHorizontal: ws(-18) }}>
        <ShareImageFooter />
      </Sample>
      <ShareModal isOpen={open === '图片'} onClose={close} saveImageUri={picture} />
      <ShareModal
        isOpen={open === '丢失的图片'}
        onClose={close}
        saveImageUri={picture.replace('/img/scene/', '/files/')}
      />
      <ShareModal isOpen={open === '截图'} onClose={close} ShootView={<Shot />} />
      <LinkShareModal
        isOpen={open === '链接'}
        onClose={close}
        shareConfig={{ title: '烬月攻略', desc: '一图看懂', link: 'https://example.com/1' }}
      />
    </Samples>
  );
}
