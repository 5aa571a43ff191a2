import { useState } from 'react';

import { DButton } from '@/components/DButton/DButton';
import { CommonModal } from '@/components/overlay/CommonModal';
import { ConfirmModal } from '@/components/overlay/ConfirmModal';
import { DModal } from '@/components/overlay/DModal';
import { Text } from '@/components/Text';
import { showToast } from '@/core/toast';

import { Sample, Samples } from '../Samples';

export function ConfirmModalPage() {
  const [open, setOpen] = useState('');
  const close = () => setOpen('');
  return (
    <Samples>
      <Sample label="DModal / ConfirmModal / CommonModal">
        {['提示', '知道了', '取消关注', '自定内容'].map((name) => (
          <DButton key={name} type="cancel" onPress={() => setOpen(name)}>
            {name}
          </DButton>
        ))}
      </Sample>
      <ConfirmModal
        isOpen={open === '提示'}
        contentChildren="是否消耗一张补签卡补签？"
        onClose={close}
        onOk={() => showToast('补签成功')}
      />
      <ConfirmModal
        isOpen={open === '知道了'}
        contentChildren="您的作品已进入评审，结果将在三个工作日内通过消息通知您。"
        confirmText="知道了"
        onOk={close}
      />
      <CommonModal
        isOpen={open === '取消关注'}
        title="确认要取消关注吗？"
        onClose={close}
        onOk={close}
      />
      <DModal
        isOpen={open === '自定内容'}
        onClose={close}
        contentChildren={<Text.Black>点击空白处关闭</Text.Black>}
      />
    </Samples>
  );
}
