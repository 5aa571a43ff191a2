import { useState } from 'react';

import { DButton } from '@/components/DButton/DButton';
import { ConfirmActionSheet } from '@/components/overlay/ConfirmActionSheet';
import { Text } from '@/components/Text';
import { ws } from '@/core/scale';

import { Sample, Samples } from '../Samples';

export function ConfirmActionSheetPage() {
  const [open, setOpen] = useState('');
  const close = () => setOpen('');
  return (
    <Samples>
      <Sample label="ConfirmActionSheet">
        {['退出登录', '无标题'].map((name) => (
          <DButton key={name} type="cancel" onPress={() => setOpen(name)}>
            {name}
          </DButton>
        ))}
      </Sample>
      <ConfirmActionSheet
        isOpen={open === '退出登录'}
        title="您确定要退出登录吗？"
        onClose={close}
        onOk={close}
      />
      <ConfirmActionSheet isOpen={open === '无标题'} onClose={close} onOk={close}>
        <Text.Black mb={ws(20)}>选择六月十八日</Text.Black>
      </ConfirmActionSheet>
    </Samples>
  );
}
