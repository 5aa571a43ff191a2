/*
 * Draws a row of stars, the lit ones first, and gives screen readers both counts as one label.
 */
import { View } from 'react-native';

import { DFastImage, type ImageSource } from '@/components/DFastImage';
import { ws } from '@/core/scale';

import { equipmentPicture } from './tables';

const DIM_STAR = equipmentPicture('icon/gui_img_common_baoshixingji_dis');

/** Lengths are design points. */
interface StarsProps {
  total?: number;
  activeNum?: number;
  space?: number;
  size?: number;
  mt?: number;
  /** The encyclopedia's brighter star. */
  lightStar?: boolean;
  /** Replaces the lit star. */
  starSource?: ImageSource;
}

export function Stars({
  total,
  activeNum,
  space = 0,
  size = 14,
  mt = 0,
  lightStar,
  starSource,
}: StarsProps) {
  // Missing or non-numeric counts become 0.
  const lit = Number(activeNum) || 0;
  // Lit stars are never cut off: 3 lit of 5 gives three lit and two dim, while 5 lit of 3 gives
  // five lit.
  const count = Math.max(Number(total) || 0, lit);
  const litStar =
    starSource ?? equipmentPicture(lightStar ? 'icon/star-2' : 'icon/gui_img_common_baoshixingji');
  // Avoids an empty row that would still take its top margin and be read out as "0/0".
  if (count === 0) return null;
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={`${lit}/${count}星`}
      style={{ flexDirection: 'row', gap: ws(space), marginTop: ws(mt) }}
    >
      {Array.from({ length: count }, (_, index) => (
        <DFastImage key={index} source={index < lit ? litStar : DIM_STAR} size={ws(size)} />
      ))}
    </View>
  );
}
