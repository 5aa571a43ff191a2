import { Pressable, StyleSheet, View } from 'react-native';

import { articleImages } from '@/assets/articleImages';
import { DFastImage } from '@/components/DFastImage';
import { DarkModal } from '@/components/overlay/DarkModal';
import { flex1 } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import type { LinkedPicture } from '@/core/records/config';
import { userActionReport } from '@/core/report';
import { vs } from '@/core/scale';
import { useLinkParse } from '@/hooks/useLinkParse';

interface ActModalProps {
  isOpen: boolean;
  onClose: () => void;
  faceCfg: LinkedPicture;
}

/** Advertises an activity with one picture. */
export function ActModal({ isOpen, onClose, faceCfg: { _id, name, imgUrl, link } }: ActModalProps) {
  const linkParse = useLinkParse();
  const params = { id: _id };

  const open = () => {
    void userActionReport({ op_type: 'faceClick', params });
    void linkParse(link ?? '');
    onClose();
  };
  const dismiss = () => {
    onClose();
    void userActionReport({ op_type: 'faceClose', params });
  };

  return (
    <DarkModal isOpen={isOpen} onClose={onClose}>
      <View style={styles.box}>
        <Pressable
          accessibilityRole="link"
          aria-label={name || '活动'}
          onPress={open}
          style={flex1}
        >
          <DFastImage
            source={{ uri: imgUrl }}
            resizeMode="cover"
            style={StyleSheet.absoluteFill}
            onError={onClose}
          />
        </Pressable>
        <Touchable aria-label="关闭" hitSlop={vs(20)} onPress={dismiss} style={styles.close}>
          <DFastImage source={articleImages['article/act-close'].source} size={vs(22)} />
        </Touchable>
      </View>
    </DarkModal>
  );
}

const styles = StyleSheet.create({
  box: {
    width: vs(279.33),
    height: vs(362),
    borderWidth: vs(0.67),
    borderColor: '#8E7953',
    backgroundColor: styleConfig.background.$defaultColor,
  },
  close: { position: 'absolute', top: vs(12), right: vs(12) },
});
