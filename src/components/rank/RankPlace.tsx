import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { images } from '@/assets/images';
import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

interface PlaceColors {
  fill: string;
  border: string;
  text: string;
}

/** Of places one to three. */
const TOP_PLACE_COLORS: readonly PlaceColors[] = [
  { fill: '#56140B', border: '#850F01', text: '#FF937A' },
  { fill: '#7D2900', border: '#8E3002', text: '#FF9866' },
  { fill: '#633000', border: '#7F3E03', text: '#D3A76E' },
];
const LATER: PlaceColors = {
  fill: '#4E4436',
  border: '#918162',
  text: styleConfig.text.color.$default,
};

interface RankPlaceProps {
  /** From 1. */
  place: number;
  /** "medal": the first three on a badge, the others bare. "rhombus": each on a square that stands on its corner. */
  shape?: 'medal' | 'rhombus';
  /** Design points. */
  textSize?: number;
  /** Of a rhombus after the third. */
  laterColors?: Partial<PlaceColors>;
  style?: StyleProp<ViewStyle>;
}

/** The number of a row in a ranking. */
export function RankPlace({
  place,
  shape = 'medal',
  textSize = 10,
  laterColors,
  style,
}: RankPlaceProps) {
  const top = TOP_PLACE_COLORS[place - 1];
  const { fill, border, text } = top ?? { ...LATER, ...laterColors };
  const isRhombus = shape === 'rhombus';
  return (
    <View style={[styles.box, style]}>
      {isRhombus && (
        <View style={[styles.rhombus, { backgroundColor: fill, borderColor: border }]} />
      )}
      {!isRhombus && !!top && (
        <DFastImage
          source={images['bd/bg_order'].source}
          resizeMode="contain"
          size={ws(20)}
          style={styles.medal}
        />
      )}
      <Text size={textSize} color={isRhombus ? text : undefined}>
        {place}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { minWidth: ws(20), height: ws(20), alignItems: 'center', justifyContent: 'center' },
  medal: { position: 'absolute' },
  rhombus: {
    position: 'absolute',
    width: ws(17),
    height: ws(17),
    borderWidth: ws(0.67),
    transform: [{ rotate: '45deg' }],
  },
});
