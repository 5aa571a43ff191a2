import { images } from '@/assets/images';
import { DFastImage } from '@/components/DFastImage';
import {
  SegmentedControl,
  type SegmentedControlProps,
} from '@/components/SegmentedControl/SegmentedControl';
import { ws } from '@/core/scale';

interface SegmentedControlWithBgProps extends SegmentedControlProps {
  indicatorHeight?: number;
}

/** The current label sits on a slider. */
export function SegmentedControlWithBg({
  width,
  indicatorWidth = ws(100),
  indicatorHeight = ws(26),
  segmentedControlWrapper,
  ...props
}: SegmentedControlWithBgProps) {
  return (
    <SegmentedControl
      {...props}
      width={width || ws(100)}
      indicatorWidth={indicatorWidth}
      segmentedControlWrapper={[{ height: ws(26) }, segmentedControlWrapper]}
      indicator={() => (
        <DFastImage
          source={images['components/segment-slider-bg'].source}
          resizeMode="stretch"
          style={{ width: indicatorWidth, height: indicatorHeight }}
        />
      )}
    />
  );
}
