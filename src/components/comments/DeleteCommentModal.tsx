import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { DButtonGroup } from '@/components/DButton';
import { DModal } from '@/components/DModal';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

interface DeleteCommentModalProps {
  isOpen: boolean;
  onClose: () => void;
  onDelete: () => Promise<void>;
}

/** Asks before a comment is deleted, and stays until that is done. */
export function DeleteCommentModal({ isOpen, onClose, onDelete }: DeleteCommentModalProps) {
  const [isLoading, setIsLoading] = useState(false);
  const isRunning = useRef(false);

  const confirm = async () => {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsLoading(true);
    await onDelete();
    isRunning.current = false;
    setIsLoading(false);
    onClose();
  };

  return (
    <DModal
      isOpen={isOpen}
      onClose={onClose}
      contentInnerStyle={styles.inner}
      contentChildren={
        <>
          <Text style={styles.message}>删除评论后不可恢复，是否继续？</Text>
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
  message: { marginBottom: ws(24), textAlign: 'center', color: styleConfig.text.color.$black },
});
