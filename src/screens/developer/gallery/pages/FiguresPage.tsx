import { ProgressBar } from '@/components/decor/ProgressBar';
import { Trend } from '@/components/decor/Trend';
import { RankPlace } from '@/components/rank/RankPlace';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

import { Sample, Samples } from '../Samples';

const PLACES = [1, 2, 3, 4, 28, 100];

export function FiguresPage() {
  return (
    <Samples>
      <Sample label="ProgressBar">
        <ProgressBar value={0} />
        <ProgressBar value={100} />
        <ProgressBar value={62.5} height={ws(16)}>
          <Text size={11} ml={ws(6)}>
            62.50%
          </Text>
        </ProgressBar>
      </Sample>
      <Sample label="Trend" row>
        <Trend direction="up">25%</Trend>
        <Trend direction="down" textColor={styleConfig.text.color.$light}>
          -40%
        </Trend>
        <Trend direction="up" arrowLast>
          8
        </Trend>
        <Trend>-</Trend>
      </Sample>
      {(['medal', 'rhombus'] as const).map((shape) => (
        <Sample key={shape} label={`RankPlace, ${shape}`} row>
          {PLACES.map((place) => (
            <RankPlace key={place} place={place} shape={shape} />
          ))}
        </Sample>
      ))}
    </Samples>
  );
}
