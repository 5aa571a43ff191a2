import { Divider } from '@/components/decor/Divider';
import { ws } from '@/core/scale';

import { Sample, Samples } from '../Samples';

const TYPES = [
  'angle',
  'angleGray',
  'shadow',
  'gradient',
  'gradientDark',
  'diamondShort',
  'solid',
] as const;

export function DividerPage() {
  return (
    <Samples>
      {TYPES.map((type) => (
        <Sample key={type} label={type}>
          <Divider type={type} />
        </Sample>
      ))}
      <Sample label="solid, 0.33">
        <Divider type="solid" height={ws(0.33)} backgroundColor="#6C635C" />
      </Sample>
    </Samples>
  );
}
