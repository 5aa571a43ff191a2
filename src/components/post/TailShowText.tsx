import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { images } from '@/assets/images';
import { DFastImage } from '@/components/DFastImage';
import { isSurelyShorter, readTail, type CutText } from '@/components/post/readTail';
import { Text, type TextProps } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';
import { reportTextLines } from '@/platform/textLines';

interface TailShowTextProps extends TextProps {
  text: string;
  /** Lines of a truncated text, including the one with the "more" marker. */
  linesToTruncate: number;
  /** Lays the pinned badge over the text's beginning. */
  isSetTop?: boolean;
}

const MOST_REMEMBERED = 200;
const measured = new Map<string, CutText | null>();

/** Rows remount while a list scrolls, so measurements are cached. */
function remember(text: string, cut: CutText | null) {
  if (measured.size >= MOST_REMEMBERED) measured.clear();
  measured.set(text, cut);
  return cut;
}

/** The text of a post; a long one ends with a "more" marker. */
export function TailShowText({ text, linesToTruncate, isSetTop, ...props }: TailShowTextProps) {
  const width = useWindowDimensions().width - 2 * styleConfig.$appPaddingX;
  return (
    <View>
      {isSurelyShorter(text, linesToTruncate, Math.floor(width / ws(14)) - 1) ? (
        <Text {...props} numberOfLines={linesToTruncate} ellipsizeMode="tail">
          {text}
        </Text>
      ) : (
        // A text is measured once; a new text remounts.
        <LongText
          key={text}
          {...props}
          text={text}
          linesToTruncate={linesToTruncate}
          width={width}
        />
      )}
      {isSetTop && (
        <DFastImage
          source={images['article/bg_top_2'].source}
          resizeMode="stretch"
          style={styles.badge}
        />
      )}
    </View>
  );
}

function LongText({
  text,
  linesToTruncate,
  width,
  ...props
}: TailShowTextProps & { width: number }) {
  /** Undefined until the text is measured. */
  const [cut, setCut] = useState(() => measured.get(text));
  const measure = (lines: string[]) =>
    setCut((known) =>
      known === undefined ? remember(text, readTail(lines, linesToTruncate)) : known,
    );

  return (
    <>
      <Text
        {...props}
        numberOfLines={cut ? linesToTruncate - 1 : linesToTruncate}
        ellipsizeMode={cut ? 'clip' : 'tail'}
        {...(cut === undefined ? reportTextLines(measure) : undefined)}
      >
        {cut?.start ?? text}
      </Text>
      {cut && (
        <View style={styles.tail}>
          <Text
            {...props}
            numberOfLines={1}
            ellipsizeMode="tail"
            style={[props.style, { maxWidth: width - ws(40) }]}
          >
            {cut.tail}
          </Text>
          {cut.isLonger && <Text style={[props.style, styles.mark]}>全文</Text>}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  tail: { flexDirection: 'row' },
  mark: { color: styleConfig.text.color.$light },
  badge: { position: 'absolute', left: 0, top: ws(1), width: ws(36), height: ws(16) },
});
