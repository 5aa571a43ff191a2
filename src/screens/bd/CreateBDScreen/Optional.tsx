import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Divider } from '@/components/decor/Divider';
import { CountedInput } from '@/components/form/CountedInput';
import { PickerTrigger } from '@/components/form/PickerTrigger';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';
import { showToastOnce } from '@/core/toast';
import { MAX_LENGTH } from '@/data/timeline/postLimits';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getCreatedBdInfo, setCreatedBdInfo } from '@/store/slices/bd';

import { ImageGallery } from './ImageGallery';
import { RecommendTopic } from './RecommendTopic';

/** Topics, description and pictures, folded away until they are wanted. */
export function Optional() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <PickerTrigger
        label="添加信息，丰富配装介绍"
        isOpen={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.header}
      />
      {isOpen && (
        <>
          <RecommendTopic />
          <Divider type="solid" height={ws(0.33)} backgroundColor={styleConfig.border.$thinColor} />
          <Description />
          <ImageGallery />
        </>
      )}
    </>
  );
}

function Description() {
  const dispatch = useAppDispatch();
  const { content } = useAppSelector(getCreatedBdInfo);
  const change = (text: string) => {
    if (text.length > MAX_LENGTH) showToastOnce(`最长支持${MAX_LENGTH}个字符`);
    else dispatch(setCreatedBdInfo({ content: text }));
  };
  return (
    <>
      <Text.Secondary style={styles.title}>配装描述</Text.Secondary>
      <CountedInput
        multiline
        autoCapitalize="none"
        placeholder="添加配装描述..."
        value={content}
        onChangeText={change}
        limit={MAX_LENGTH}
        boxStyle={styles.box}
      />
    </>
  );
}

const styles = StyleSheet.create({
  header: { height: ws(45), justifyContent: 'space-between' },
  title: { marginTop: ws(14), marginBottom: ws(10) },
  box: {
    height: ws(100),
    padding: ws(8),
    borderWidth: ws(0.5),
    borderColor: styleConfig.border.$thinColor,
    backgroundColor: styleConfig.background.$dark,
  },
});
