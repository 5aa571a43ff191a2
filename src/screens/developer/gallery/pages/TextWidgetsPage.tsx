import { useState } from 'react';

import { DHeading } from '@/components/decor/DHeading';
import { DTitleWithRectLine } from '@/components/decor/DTitleWithRectLine';
import { Tag } from '@/components/decor/Tag';
import { TopicTag } from '@/components/decor/TopicTag';
import { MoreLessTruncated } from '@/components/MoreLessTruncated';
import { Lv } from '@/components/role/Lv';
import { HighLightText } from '@/components/search/HighLightText';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';

import { Sample, Samples } from '../Samples';

const long = '月亮升到塔尖时点燃左侧火盆，门后必出一件传奇武器。'.repeat(8);

export function TextWidgetsPage() {
  const [topics, setTopics] = useState(['#烬月将至#', '#霜喉峡谷攻略#', '#夜巡#']);
  return (
    <Samples>
      <Sample label="DHeading / DTitleWithRectLine">
        <DHeading>我的装备</DHeading>
        <DTitleWithRectLine>
          <Text.Main mx={10}>本周奖励</Text.Main>
        </DTitleWithRectLine>
      </Sample>
      <Sample label="Tag" row>
        {Object.entries(styleConfig.tagColor).map(([name, color]) => (
          <Tag key={name} label={name.slice(1)} tagColor={color} />
        ))}
      </Sample>
      <Sample label="TopicTag" row>
        {topics.map((topic) => (
          <TopicTag
            key={topic}
            content={topic}
            onClose={() => setTopics(topics.filter((other) => other !== topic))}
          />
        ))}
        <TopicTag content="#烬月将至#" />
        <TopicTag content="#霜喉峡谷攻略#" size="s" />
      </Sample>
      <Sample label="Lv" row>
        <Lv lv={60} godLv={128} />
        <Lv lv={45} textSize="xs" />
        <Lv lv={60} godLv={3} showLv={false} />
      </Sample>
      <Sample label="HighLightText">
        <HighLightText content="霜喉峡谷第三层的暗门，就在霜喉塔下" keyword="霜喉" />
        <HighLightText
          content="版本公告：烬月将至，新赛季六月十八日开启，全部改动在此"
          keyword="烬月"
          isSetTopByAdmin
          numberOfLines={1}
        />
      </Sample>
      <Sample label="MoreLessTruncated">
        <MoreLessTruncated text={long} linesToTruncate={5} />
        <MoreLessTruncated text={long} linesToTruncate={3} withArrow />
        <MoreLessTruncated text="一行就说完了。" linesToTruncate={3} />
      </Sample>
    </Samples>
  );
}
