import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { PINNED, PinnedBadge, PinnedWord } from '@/components/post/pinnedBadge';
import { isSurelyShorter, readTail, type CutText } from '@/components/post/readTail';
import { Text, type TextProps } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';
import { reportTextLines } from '@/platform/textLines';

interface TailShowTextProps extends TextProps {
  text: string;
  /** Lines of a truncated text, including the one with the "more" marker. */
  linesToTruncate: number;
  /** Puts the pinned badge in front. */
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
export function TailShowText({
  text: content,
  linesToTruncate,
  isSetTop = false,
  ...props
}: TailShowTextProps) {
  const text = isSetTop ? PINNED + content : content;
  const width = useWindowDimensions().width - 2 * styleConfig.$appPaddingX;
  return (
    <View>
      {isSurelyShorter(text, linesToTruncate, Math.floor(width / ws(14)) - 1) ? (
        <Text {...props} numberOfLines={linesToTruncate} ellipsizeMode="tail">
          {withPinnedWord(text, isSetTop)}
        </Text>
      ) : (
        // A text is measured once; a new text remounts.
        <LongText
          key={text}
          {...props}
          text={text}
          linesToTruncate={linesToTruncate}
          isSetTop={isSetTop}
          width={width}
        />
      )}
      {isSetTop && <PinnedBadge />}
    </View>
  );
}

const withPinnedWord = (text: string, isSetTop: boolean) =>
  isSetTop ? [<PinnedWord key="pinned" />, text.slice(PINNED.length)] : text;

function LongText({
  text,
  linesToTruncate,
  isSetTop = false,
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
        {cut === undefined ? text : withPinnedWord(cut?.start ?? text, isSetTop)}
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
});
