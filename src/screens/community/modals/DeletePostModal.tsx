import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { DButtonGroup } from '@/components/DButton';
import { DModal } from '@/components/DModal';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { CATEGORY } from '@/core/enums/content';
import type { TimelineItem } from '@/core/records/social';
import { ws } from '@/core/scale';
import { deletePost } from '@/data/timeline/operatePost';

interface DeletePostModalProps {
  isOpen: boolean;
  post: TimelineItem;
  onClose: () => void;
}

/** Asks before a post is deleted, and stays when that fails. */
export function DeletePostModal({ isOpen, post, onClose }: DeletePostModalProps) {
  const [isLoading, setIsLoading] = useState(false);
  const confirm = async () => {
    setIsLoading(true);
    const isGone = await deletePost(post);
    setIsLoading(false);
    if (isGone) onClose();
  };
  return (
    <DModal
      isOpen={isOpen}
      onClose={onClose}
      contentInnerStyle={styles.inner}
      contentChildren={
        <>
          <Text style={styles.question}>
            {post.category === CATEGORY.NEWS ? '确认删除该动态吗？' : '确认删除吗？'}
          </Text>
          <DButtonGroup
            btns={[
              { type: 'cancel', children: '取消', onPress: onClose },
              { children: '确定', isLoading, onPress: confirm },
            ]}
          />
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  inner: { width: '100%', alignItems: 'center' },
  question: { marginBottom: ws(24), textAlign: 'center', color: styleConfig.text.color.$black },
});
