import { useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';

import { DFastImage } from '@/components/DFastImage';
import type { EquipmentSlot } from '@/components/EquipmentDetail/slots';
import { equipmentPicture } from '@/components/EquipmentDetail/tables';
import { Popover } from '@/components/overlay/Popover';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';
import { useDetailRoleInfo } from '@/data/records/roleSheet';
import { isIos } from '@/platform/platformName';

import { Gem } from './Gem';
import { ResonanceBody } from './ResonanceBody';
import type { BlockProps } from './sheet';
import { SlotDetail, useOpenSlot } from './SlotDetail';

/** The resonance badge. It opens the overview of the gems in the legendary places `list`. */
export function Resonance({ info, list, shareView }: BlockProps & { list: EquipmentSlot[] }) {
  const { width } = useWindowDimensions();
  const [isOpen, setOpen] = useState(false);
  const detail = useOpenSlot(info);
  // A gem is one tap away from here.
  useDetailRoleInfo(isOpen);

  const showGem = (slot: EquipmentSlot) => {
    if (isIos) setOpen(false);
    detail.open(slot);
  };
  const value = info?.avatarattr?.resonanceValue || 0;
  return (
    <>
      <Popover
        isOpen={isOpen}
        onOpenChange={setOpen}
        offset={ws(24)}
        accessibilityLabel="共鸣度详情"
        style={[styles.panel, { width: width - 2 * SCREEN_GAP }]}
        trigger={({ open }) => (
          <Touchable aria-label={`共鸣度 ${value}`} disabled={shareView} onPress={open}>
            <Gem num={value} side={52.67} textSize={10} />
            <DFastImage
              source={equipmentPicture('gui_img_baoguo_zhuangbei_teshukuang2')}
              resizeMode="stretch"
              style={StyleSheet.absoluteFill}
            />
          </Touchable>
        )}
      >
        <ResonanceBody info={info} list={list} onPressItem={showGem} />
      </Popover>
      {!shareView && <SlotDetail showsGems info={info} slot={detail.slot} onClose={detail.close} />}
    </>
  );
}

/** A popover keeps this far from the screen's edges. Filling the rest centres it, wherever the badge is. */
const SCREEN_GAP = ws(8);

const styles = StyleSheet.create({
  panel: {
    paddingHorizontal: styleConfig.$appPaddingX - SCREEN_GAP,
    backgroundColor: 'transparent',
  },
});
