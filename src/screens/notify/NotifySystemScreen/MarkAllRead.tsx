import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Divider } from '@/components/decor/Divider';
import { BroomIcon } from '@/components/icons/person';
import { ConfirmModal } from '@/components/overlay/ConfirmModal';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';
import { showToast } from '@/core/toast';
import { markAllMailsRead } from '@/data/notify/mails';

export function MarkAllRead() {
  const [isOpen, setIsOpen] = useState(false);

  const markAll = () =>
    markAllMailsRead().then(
      (count) => {
        setIsOpen(false);
        showToast(count ? '已全部设为已读' : '没有未读消息');
      },
      () => showToast('操作失败，请重试'),
    );

  return (
    <>
      <Touchable aria-label="一键已读" hitSlop={12} onPress={() => setIsOpen(true)}>
        <BroomIcon size={ws(20)} color="#aaa" />
      </Touchable>
      <ConfirmModal
        isOpen={isOpen}
        onClose={() => setIsOpen(false)}
        onOk={markAll}
        contentChildren={
          <>
            <Text.Black textSize="xl" accessibilityRole="header" style={styles.title}>
              一键已读
            </Text.Black>
            <Text.Black>确定将全部未读消息设置为已读？</Text.Black>
            <Divider type="gradient" style={styles.divider} />
          </>
        }
      />
    </>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: ws(6), fontWeight: '600' },
  divider: { width: ws(300), marginVertical: ws(10) },
});
