import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { InfoIcon } from '@/components/icons/marks';
import { ConfirmModal } from '@/components/overlay/ConfirmModal';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';

/** How many pictures are left today; a press explains the allowance. */
export function RemainingTimes({ count }: { count: number }) {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <Touchable hitSlop={ws(8)} onPress={() => setOpen(true)} style={styles.line}>
        <Text.Secondary size={12}>
          当前剩余生成图片次数：<Text.Primary size={12}>{count}</Text.Primary>次
        </Text.Secondary>
        <InfoIcon size={ws(16)} color={styleConfig.text.color.$secondary} />
      </Touchable>
      <ConfirmModal
        type="l"
        isOpen={isOpen}
        contentChildren="每日免费获得5次，使用完后次日刷新，次数可累计。"
        confirmText="知道了"
        onOk={close}
        onRequestClose={close}
      />
    </>
  );
}

const styles = StyleSheet.create({
  line: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: ws(4),
    marginTop: ws(4),
  },
});
