import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { DHeading } from '@/components/decor/DHeading';
import { SegmentedControlWithLine } from '@/components/SegmentedControl/SegmentedControlWithLine';
import { styleConfig } from '@/components/theme/styleConfig';
import { SORT_TABS, SORT_TABS_INDEX } from '@/core/enums/content';
import { ws } from '@/core/scale';

interface SectionTabProps {
  leftTitle?: ReactNode;
  onTabPress?: (index: number) => void;
  /** The initial sort; the section keeps its own state afterwards. */
  defaultTab?: number;
  style?: StyleProp<ViewStyle>;
}

/** The head of a section: its title, and the switch between newest and hottest. */
export function SectionTab({
  leftTitle,
  onTabPress,
  defaultTab = SORT_TABS_INDEX.LASTEST,
  style,
}: SectionTabProps) {
  const [index, setIndex] = useState(defaultTab);
  return (
    <View style={[styles.row, style]}>
      {typeof leftTitle === 'string' ? <DHeading>{leftTitle}</DHeading> : leftTitle}
      <SegmentedControlWithLine
        segments={SORT_TABS}
        currentIndex={index}
        indicatorWidth={ws(30.67)}
        onChange={(pressed) => {
          onTabPress?.(pressed);
          setIndex(pressed);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: ws(14),
    paddingLeft: styleConfig.$appPaddingX,
    paddingRight: styleConfig.$appPaddingX - ws(9),
    backgroundColor: styleConfig.background.$defaultColor,
  },
});
