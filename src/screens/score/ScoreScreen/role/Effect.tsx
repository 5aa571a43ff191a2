import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { roleSheetImages } from '@/assets/roleSheetImages';
import { Divider } from '@/components/decor/Divider';
import { PatternBox } from '@/components/decor/PatternBox';
import { DFastImage } from '@/components/DFastImage';
import { FormatText } from '@/components/EquipmentDetail/FormatText';
import { AssistanceHandIcon, MainHeadIcon } from '@/components/icons/equipment';
import { Popover } from '@/components/overlay/Popover';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { listOf } from '@/core/listOf';
import { ws } from '@/core/scale';

import type { BlockProps } from './sheet';

const ICON_COLOR = '#af9f82';
const FIRST = { Icon: MainHeadIcon, size: 20, tipSize: 13, bottom: 124 };
const SECOND = { Icon: AssistanceHandIcon, size: 18, tipSize: 12, bottom: 31 };

/** An icon beside each weapon set, which opens the description of its stance. */
export function Effect({ info, shareView }: BlockProps) {
  return listOf(info?.ziTai).map(({ name, isUse, desc }, index) => {
    const { Icon, size, tipSize, bottom } = index === 0 ? FIRST : SECOND;
    const title = `${name}${isUse ? '' : '(未生效)'}`;
    return (
      <Popover
        key={index}
        placement="top right"
        offset={ws(10)}
        accessibilityLabel={title}
        style={styles.panel}
        triggerStyle={[styles.trigger, { bottom: ws(bottom) }]}
        trigger={({ isOpen, open }) => (
          <Touchable aria-label={`姿态：${title}`} hitSlop={10} disabled={shareView} onPress={open}>
            <Plate side={26} isLit={isOpen}>
              <Icon size={ws(size)} color={ICON_COLOR} />
            </Plate>
          </Touchable>
        )}
      >
        <PatternBox boxStyle={styles.box}>
          <View style={styles.head}>
            <Plate side={17}>
              <Icon size={ws(tipSize)} color={ICON_COLOR} />
            </Plate>
            <Text.Primary size={11} style={styles.title}>
              {title}
            </Text.Primary>
          </View>
          <Divider type="diamondShort" style={styles.divider} />
          <FormatText content={desc} />
        </PatternBox>
      </Popover>
    );
  });
}

function Plate({ side, isLit, children }: { side: number; isLit?: boolean; children: ReactNode }) {
  const { source } = roleSheetImages[`achievement/role/double-${isLit ? 'active' : 'default'}`];
  return (
    <View style={{ width: ws(side), height: ws(side) }}>
      <DFastImage source={source} style={StyleSheet.absoluteFill} />
      <View style={styles.icon}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  trigger: { position: 'absolute', right: ws(113) },
  icon: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  panel: { width: ws(172) },
  box: { padding: ws(11), backgroundColor: styleConfig.background.$dark },
  head: { flexDirection: 'row', alignItems: 'center', gap: ws(5) },
  title: { flex: 1, lineHeight: ws(16) },
  divider: { marginVertical: ws(4) },
});
