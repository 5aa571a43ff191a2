import { useState } from 'react';

import { Accordion } from '@/components/Accordion';
import { ArrowUpIcon } from '@/components/icons/arrows';
import { Text } from '@/components/Text';
import { ws } from '@/core/scale';

import { Sample, Samples } from '../Samples';

const SECTIONS = ['世界探索', '深渊试炼', '失落遗迹'];

export function AccordionPage() {
  const [open, setOpen] = useState(SECTIONS[0]);
  return (
    <Samples>
      <Sample label="一次只展开一项">
        {SECTIONS.map((section) => (
          <Accordion
            key={section}
            title={<Text.Main>{section}</Text.Main>}
            headerIcon={<ArrowUpIcon size={ws(18)} />}
            isOpen={open === section}
            onPress={(isOpen) => setOpen(isOpen ? section : '')}
            headerStyles={header}
          >
            <Text.Secondary p={ws(12)}>
              月亮升到塔尖时点燃左侧火盆，门后必出一件传奇武器。带上抗寒药剂，第三层的暗门只开一刻钟。
            </Text.Secondary>
          </Accordion>
        ))}
      </Sample>
      <Sample label="自行开合">
        <Accordion
          title={<Text>点击展开</Text>}
          headerIcon={<ArrowUpIcon size={ws(18)} />}
          headerStyles={header}
        >
          <Text.Secondary p={ws(12)}>正文</Text.Secondary>
        </Accordion>
      </Sample>
    </Samples>
  );
}

const header = { height: ws(40), paddingHorizontal: ws(12), backgroundColor: '#29231D' };
