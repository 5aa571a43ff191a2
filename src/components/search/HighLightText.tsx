import { Fragment } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { PinnedBadge, PinnedWord } from '@/components/post/pinnedBadge';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

interface HighLightTextProps {
  content?: string;
  keyword?: string;
  style?: StyleProp<TextStyle>;
  numberOfLines?: number;
  /** Puts the pinned badge in front. */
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
  const pieces = keyword && content ? content.split(keyword) : [content];
  return (
    <View style={[styles.row, wrapperStyle]}>
      <Text
        numberOfLines={numberOfLines}
        ellipsizeMode="tail"
        style={[styles.text, style, isSetTopByAdmin && styles.besideBadge]}
      >
        {isSetTopByAdmin && <PinnedWord />}
        {pieces.map((piece, place) => (
          <Fragment key={place}>
            {place > 0 && <Text style={[style, styles.keyword]}>{keyword}</Text>}
            {piece}
          </Fragment>
        ))}
      </Text>
      {isSetTopByAdmin && <PinnedBadge />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', width: '100%' },
  // Without it a browser gives a long link all the width that it wants.
  text: { flex: 1, minWidth: 0 },
  keyword: { color: styleConfig.text.color.$red },
  besideBadge: { lineHeight: ws(18) },
});
