import { DButton } from '@/components/DButton/DButton';
import { DButtonGroup } from '@/components/DButton/DButtonGroup';
import { StarGameBtn } from '@/components/DButton/StarGameBtn';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

import { Sample, Samples } from '../Samples';

const small = { width: ws(50), height: ws(17) };
const smallText = { style: { fontSize: ws(10), color: styleConfig.icon.$defaultColor } };

export function DButtonPage() {
  return (
    <Samples>
      <Sample label="s">
        <DButtonGroup btns={[{ type: 'cancel', children: '取消' }, { children: '确定' }]} />
        <DButtonGroup
          btns={[
            { type: 'operated', disabled: true, children: '已领取' },
            { isLoading: true, children: '确定' },
          ]}
        />
      </Sample>
      <Sample label="xs" row>
        <DButton bgSize="xs" wrapperStyle={small} _text={smallText}>
          + 关注
        </DButton>
        <DButton bgSize="xs" type="cancel" wrapperStyle={small} _text={smallText}>
          取消
        </DButton>
        <DButton bgSize="xs" type="operated" wrapperStyle={small} _text={smallText}>
          已关注
        </DButton>
      </Sample>
      <Sample label="l">
        <DButton bgSize="l">立即装扮</DButton>
        <DButton bgSize="l" type="cancel">
          取消
        </DButton>
        <DButton bgSize="l" type="operated" disabled>
          未解锁
        </DButton>
      </Sample>
      <Sample label="bordered">
        <DButton bordered>兑换</DButton>
        <DButton bordered disabled>
          已兑完
        </DButton>
        <DButton bordered isLoading>
          兑换
        </DButton>
      </Sample>
      <Sample label="StarGameBtn" row>
        <StarGameBtn />
        <StarGameBtn wrapperStyle={{ width: ws(150), height: ws(26) }} />
      </Sample>
    </Samples>
  );
}
