import { useState } from 'react';

import { DButton } from '@/components/DButton/DButton';
import { DActionsheet } from '@/components/overlay/DActionsheet';
import { DList } from '@/components/overlay/DList';
import { styleConfig } from '@/components/theme/styleConfig';
import { showToast } from '@/core/toast';

import { Sample, Samples } from '../Samples';

export function DActionsheetPage() {
  const [open, setOpen] = useState('');
  const close = () => setOpen('');
  return (
    <Samples>
      <Sample label="DActionsheet + DList">
        {['更多操作', '奖励追踪'].map((name) => (
          <DButton key={name} type="cancel" onPress={() => setOpen(name)}>
            {name}
          </DButton>
        ))}
      </Sample>
      <DActionsheet
        isOpen={open === '更多操作'}
        onClose={close}
        contentChildren={
          <DList>
            <DList.Item _press={{ onPress: close }}>屏蔽</DList.Item>
            <DList.Item _press={{ onPress: close }}>举报</DList.Item>
            <DList.Item
              _press={{ onPress: close }}
              _text={{ style: { color: styleConfig.text.color.$red } }}
            >
              删除
            </DList.Item>
          </DList>
        }
      />
      <DActionsheet
        withToast
        isOpen={open === '奖励追踪'}
        onClose={close}
        contentChildren={
          <DList>
            <DList.Item _press={{ onPress: () => showToast('设置成功') }}>显示一条提示</DList.Item>
          </DList>
        }
      />
    </Samples>
  );
}
