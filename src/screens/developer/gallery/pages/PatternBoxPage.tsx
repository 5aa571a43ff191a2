import { PatternBox } from '@/components/decor/PatternBox';
import { Text } from '@/components/Text';
import { ws } from '@/core/scale';

import { Sample, Samples } from '../Samples';

const box = { height: ws(150), padding: ws(18) };

export function PatternBoxPage() {
  return (
    <Samples>
      <Sample label="dark">
        <PatternBox boxStyle={box}>
          <Text.Primary textSize="xl">每日签到</Text.Primary>
        </PatternBox>
      </Sample>
      <Sample label="light">
        <PatternBox type="light" patternSize={ws(50)} boxStyle={box}>
          <Text.Black textSize="xl">分享战绩</Text.Black>
        </PatternBox>
      </Sample>
    </Samples>
  );
}
