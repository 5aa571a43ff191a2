import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ArrowUpIcon } from '@/components/icons/arrows';
import { Text, type TextProps } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';
import { isAndroid } from '@/platform/platformName';
import { reportTextLines } from '@/platform/textLines';

interface MoreLessTruncatedProps extends TextProps {
  text: string;
  /** Lines shown while folded. */
  linesToTruncate: number;
  withArrow?: boolean;
}

interface ExpandBtnProps {
  expanded: boolean;
  withArrow?: boolean;
  onPress: () => void;
}

function ExpandBtn({ expanded, withArrow, onPress }: ExpandBtnProps) {
  const word = expanded ? '收起' : '展开';
  return (
    <Touchable hitSlop={8} onPress={onPress}>
      {withArrow ? (
        <View style={styles.arrowRow}>
          <ArrowUpIcon
            size={ws(17)}
            color={styleConfig.text.color.$label}
            style={{ transform: [{ rotate: expanded ? '0deg' : '180deg' }] }}
          />
          <Text style={styles.arrowWord}>{word}</Text>
        </View>
      ) : (
        <Text style={styles.word}>{word}</Text>
      )}
    </Touchable>
  );
}

/** Android reports every line of the text: the last line shown is the start of what is folded away. */
function TruncatedByLines({ text, linesToTruncate, withArrow, ...props }: MoreLessTruncatedProps) {
  const [expanded, setExpanded] = useState(false);
  const [lines, setLines] = useState<string[]>();
  const folded = lines && lines.length > linesToTruncate && lines.slice(linesToTruncate - 1);
  return (
    <View>
      {!(folded && linesToTruncate === 1) && (
        <Text
          {...props}
          {...(lines ? undefined : reportTextLines(setLines))}
          numberOfLines={folded ? linesToTruncate - 1 : linesToTruncate}
          ellipsizeMode="clip"
        >
          {/* Only what shows: a browser can't truncate text without an ellipsis. */}
          {folded ? lines.slice(0, linesToTruncate - 1).join('') : text}
        </Text>
      )}
      {folded && (
        <>
          <Text {...props} numberOfLines={expanded ? undefined : 1} ellipsizeMode="tail">
            {folded.join('')}
          </Text>
          <ExpandBtn
            expanded={expanded}
            withArrow={withArrow}
            onPress={() => setExpanded(!expanded)}
          />
        </>
      )}
    </View>
  );
}

const LONG_LAST_LINE = 20;

/** iOS reports only the visible lines; the last one's length is the only hint that there is more. */
function TruncatedByLength({ text, linesToTruncate, withArrow, ...props }: MoreLessTruncatedProps) {
  const [expanded, setExpanded] = useState(false);
  const [lines, setLines] = useState<string[]>();
  const last = lines?.length === linesToTruncate ? lines[linesToTruncate - 1] : '';
  const hasMore = linesToTruncate > 1 && (last.length > LONG_LAST_LINE || last.includes('\n'));
  return (
    <View>
      <Text
        {...props}
        {...(lines ? undefined : reportTextLines(setLines))}
        numberOfLines={expanded ? undefined : linesToTruncate}
        ellipsizeMode="tail"
      >
        {text}
      </Text>
      {hasMore && (
        <ExpandBtn
          expanded={expanded}
          withArrow={withArrow}
          onPress={() => setExpanded(!expanded)}
        />
      )}
    </View>
  );
}

/** A long text folded to a number of lines. */
export function MoreLessTruncated(props: MoreLessTruncatedProps) {
  const Truncated = isAndroid ? TruncatedByLines : TruncatedByLength;
  // A text is measured once; a new text remounts.
  return <Truncated key={props.text} {...props} />;
}

const { $label, $light } = styleConfig.text.color;
const fontSize = styleConfig.text.size.$s;

const styles = StyleSheet.create({
  arrowRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', width: '100%' },
  arrowWord: { color: $label, fontSize },
  word: { width: ws(80), color: $light, fontSize },
});
