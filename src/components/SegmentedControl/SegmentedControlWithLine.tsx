import { StyleSheet } from 'react-native';

import { images } from '@/assets/images';
import { DFastImage, type ImageSource } from '@/components/DFastImage';
import {
  SegmentedControl,
  type SegmentedControlProps,
} from '@/components/SegmentedControl/SegmentedControl';
import { ws } from '@/core/scale';

interface SegmentedControlWithLineProps extends SegmentedControlProps {
  indicatorHeight?: number;
  indicatorSource?: ImageSource;
}

/** The current label is underlined. */
export function SegmentedControlWithLine({
  width,
  indicatorWidth = ws(30.67),
  indicatorHeight = ws(2.67),
  indicatorSource = images['components/tabs-line'].source,
  segmentedControlWrapper,
  ...props
}: SegmentedControlWithLineProps) {
  return (
    <SegmentedControl
      {...props}
      width={width || ws(38)}
      indicatorWidth={indicatorWidth}
      segmentedControlWrapper={[styles.lineControl, segmentedControlWrapper]}
      indicator={() => (
        <DFastImage
          source={indicatorSource}
          resizeMode="cover"
          style={{ width: indicatorWidth, height: indicatorHeight }}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  lineControl: { height: ws(27), backgroundColor: 'transparent' },
});
