import { useState } from 'react';

import { DCheckbox } from '@/components/form/DCheckbox';
import { DRadio } from '@/components/form/DRadio';
import { RadioGroup } from '@/components/form/RadioGroup';
import { GoodIcon, NewsIcon, Share2Icon } from '@/components/icons/social';
import { OperateIcon } from '@/components/OperateIcon';
import { RewardItem } from '@/components/RewardItem';
import { CareerIcon } from '@/components/role/CareerIcon';
import { styleConfig } from '@/components/theme/styleConfig';
import { careerSelectList } from '@/core/enums/career';
import { ws } from '@/core/scale';

import { samplePicture } from '../samplePicture';
import { Sample, Samples } from '../Samples';

const { $label, $red } = styleConfig.text.color;

export function ControlsPage() {
  const [choice, setChoice] = useState('1');
  const [agreed, setAgreed] = useState(true);
  const [liked, setLiked] = useState(false);
  return (
    <Samples>
      <Sample label="DRadio">
        <RadioGroup value={choice} onChange={setChoice} style={{ gap: ws(10) }}>
          <DRadio value="1">广告、垃圾信息</DRadio>
          <DRadio value="2">人身攻击</DRadio>
          <DRadio value="3" isDisabled>
            其他
          </DRadio>
        </RadioGroup>
      </Sample>
      <Sample label="DCheckbox">
        <DCheckbox isChecked={agreed} onChange={setAgreed} label="我已阅读并同意用户协议" />
        <DCheckbox isChecked={!agreed} onChange={(other) => setAgreed(!other)} label="稍后再说" />
      </Sample>
      <Sample label="OperateIcon" row>
        <OperateIcon icon={<Share2Icon size={ws(16)} color={$label} />} count={36} />
        <OperateIcon icon={<NewsIcon size={ws(16)} color={$label} />} />
        <OperateIcon
          icon={<GoodIcon size={ws(16)} color={liked ? $red : $label} filled={liked} />}
          count={liked ? 943 : 942}
          active={liked}
          onPress={() => setLiked(!liked)}
        />
      </Sample>
      <Sample label="CareerIcon" row>
        {careerSelectList.map(({ id }) => (
          <CareerIcon key={id} careerId={id} size={ws(24)} />
        ))}
      </Sample>
      <Sample label="RewardItem" row>
        <RewardItem size={ws(42)} icon={samplePicture('gear/coin.webp')} desc={500} />
        <RewardItem size={ws(54)} icon={samplePicture('gear/flask.webp')} desc={0} />
      </Sample>
    </Samples>
  );
}
