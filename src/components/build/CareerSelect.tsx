import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { CareerModal } from '@/components/build/CareerModal';
import { PickerTrigger } from '@/components/form/PickerTrigger';
import { styleConfig } from '@/components/theme/styleConfig';
import { BD_SORT_TYPE, BD_SORT_TYPE_TEXT } from '@/core/enums/bdSortType';
import { CareerText } from '@/core/enums/career';
import { ws } from '@/core/scale';

interface CareerSelectProps {
  curCareer: number;
  updateCurCareer: (careerId: number) => void;
  sortType?: BD_SORT_TYPE;
  updateSortType?: (sortType: BD_SORT_TYPE) => void;
  hideSort?: boolean;
  /** "bdAct" offers only the orders that the contest has. */
  from?: string;
  /** Further pickers, after these. */
  children?: ReactNode;
  /** At the right end of the bar. */
  right?: ReactNode;
  arrowColor?: string;
  itemStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The bar over a list of builds that chooses their career and their order. */
export function CareerSelect({
  curCareer,
  updateCurCareer,
  sortType = BD_SORT_TYPE.LASTEST,
  updateSortType,
  hideSort,
  from,
  children,
  right,
  arrowColor,
  itemStyle,
  containerStyle,
}: CareerSelectProps) {
  const [open, setOpen] = useState<'career' | 'sort'>();
  const close = () => setOpen(undefined);
  return (
    <View style={[styles.bar, containerStyle]}>
      <PickerTrigger
        label={CareerText[curCareer]}
        isOpen={open === 'career'}
        onPress={() => setOpen('career')}
        arrowColor={arrowColor}
        style={itemStyle}
      />
      {!hideSort && (
        <PickerTrigger
          label={BD_SORT_TYPE_TEXT[sortType]}
          isOpen={open === 'sort'}
          onPress={() => setOpen('sort')}
          arrowColor={arrowColor}
          style={itemStyle}
        />
      )}
      {children}
      <View style={styles.right}>{right}</View>
      {/* A sheet each, so that one keeps its rows while it slides out. */}
      <CareerModal
        listType="career"
        open={open === 'career'}
        curActive={curCareer}
        onChange={updateCurCareer}
        onClose={close}
      />
      <CareerModal
        listType="sort"
        open={open === 'sort'}
        curActive={sortType}
        from={from}
        onChange={updateSortType}
        onClose={close}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: ws(36),
    flexDirection: 'row',
    alignItems: 'center',
    gap: ws(14),
    paddingHorizontal: styleConfig.$appPaddingX,
    borderBottomWidth: ws(0.33),
    borderBottomColor: styleConfig.border.$thinColor,
    backgroundColor: styleConfig.background.$defaultColor,
  },
  right: { marginLeft: 'auto' },
});
