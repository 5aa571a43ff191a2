import { Fragment } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { images } from '@/assets/images';
import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

interface HighLightTextProps {
  content?: string;
  keyword?: string;
  style?: StyleProp<TextStyle>;
  numberOfLines?: number;
  /** Shows the pinned badge; the text then begins with a stretch that the badge covers. */
  isSetTopByAdmin?: boolean;
  wrapperStyle?: StyleProp<ViewStyle>;
}

/** A text in which every occurrence of a keyword is red. */
export function HighLightText({
  content = '',
  keyword = '',
  style,
  numberOfLines,
  isSetTopByAdmin,
  wrapperStyle,
}: HighLightTextProps) {
  // A browser collapses spaces in a single line, and the badge would cover the text behind them.
  const text = isSetTopByAdmin ? content.replace(/ (?= )/g, '\u00a0') : content;
  const pieces = keyword && text ? text.split(keyword) : [text];
  return (
    <View style={[styles.row, wrapperStyle]}>
      {isSetTopByAdmin && (
        <View style={styles.badge}>
          <DFastImage
            source={images['article/bg_top_2'].source}
            resizeMode="stretch"
            style={StyleSheet.absoluteFill}
          />
        </View>
      )}
      <Text
        numberOfLines={numberOfLines}
        ellipsizeMode="tail"
        style={[styles.text, style, isSetTopByAdmin && styles.besideBadge]}
      >
        {pieces.map((piece, place) => (
          <Fragment key={place}>
            {place > 0 && <Text style={[style, styles.keyword]}>{keyword}</Text>}
            {piece}
          </Fragment>
        ))}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', width: '100%' },
  text: { flex: 1 },
  keyword: { color: styleConfig.text.color.$red },
  besideBadge: { lineHeight: ws(18) },
  badge: { position: 'absolute', left: 0, top: 0, zIndex: 10, width: ws(36), height: ws(16) },
});
