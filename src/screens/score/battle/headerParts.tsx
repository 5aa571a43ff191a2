/*
 * Building blocks for the headers of battle screens. `HeaderBox` sets the height and puts a
 * picture behind its content, `Headline` gives a large text with a note and a line of facts below,
 * and `Fact` is one entry for such a line. `MatchResult` fills a `Headline` for a won or lost
 * match and builds its note from the two time helpers.
 */
import dayjs from 'dayjs';
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { DFastImage } from '@/components/DFastImage';
import type { IconProps } from '@/components/icons/Icon';
import { FactLine } from '@/components/role/FactLine';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { secondFormat } from '@/core/format/time';
import { ws } from '@/core/scale';

/**
 * Zero seconds give the dashes too, as for a missing duration.
 */
export const durationText = (seconds?: number) => (seconds ? secondFormat(seconds) : '-- : --');

/**
 * Takes seconds, not milliseconds, and prints them in the device's time zone.
 */
export const startText = (unixTime: number) =>
  `开始于${dayjs.unix(unixTime).format('YYYY/MM/DD HH:mm:ss')}`;

interface HeaderBoxProps {
  h: number;
  picture?: string;
  /** Default: the whole header. */
  pictureHeight?: number;
  children: ReactNode;
}

/** A header's picture, with its content at the lower edge. */
export function HeaderBox({ h, picture, pictureHeight = h, children }: HeaderBoxProps) {
  // The picture is positioned absolutely at the top and takes no room, so the content alone is
  // pushed to the lower edge. It comes before the content and thus lies behind it. With a
  // `pictureHeight` below `h`, the rest shows the background colour.
  return (
    <View style={[styles.box, { height: h }]}>
      {!!picture && (
        <DFastImage
          source={{ uri: picture }}
          resizeMode="cover"
          style={[styles.picture, { height: pictureHeight }]}
        />
      )}
      {children}
    </View>
  );
}

interface HeadlineProps {
  text: string;
  color?: string;
  /** Small, beside the text. */
  note?: ReactNode;
  /** The facts of the line below. */
  children: ReactNode;
}

/**
 * The note is aligned to the baseline of the large text, not to its centre, so both read as one
 * line.
 */
export function Headline({ text, color, note, children }: HeadlineProps) {
  return (
    <View testID="battle-headline" style={styles.headline}>
      <View style={styles.firstLine}>
        <Text size={26} color={color}>
          {text}
        </Text>
        {note}
      </View>
      <FactLine dividerColor={styleConfig.text.color.$default} room={ws(8)}>
        {children}
      </FactLine>
    </View>
  );
}

interface MatchResultProps {
  /**
   * Only the fields used here, so details of different kinds of matches fit.
   */
  info: { isWin?: boolean; use_time?: number; ts?: number };
  /** Between the duration and the start. */
  separator?: string;
  children: ReactNode;
}

/** The headline of a match against other players. */
export function MatchResult({ info, separator = '，', children }: MatchResultProps) {
  const { isWin, use_time: duration, ts: end } = info;
  // `ts` marks the end, so the start is reckoned back: an end of 1700000000 after 600 seconds
  // gives 1699999400. The separator belongs to this part, so without `ts` the note ends after the
  // duration.
  const start = end ? separator + startText(end - (duration ?? 0)) : '';
  return (
    <Headline
      text={isWin ? '胜利' : '失败'}
      color={isWin ? styleConfig.tabBar.$defaultColor : '#B4B4B4'}
      note={<Text.LabelDark size={12}>{`用时:${durationText(duration)}${start}`}</Text.LabelDark>}
    >
      {children}
    </Headline>
  );
}

interface FactProps {
  /**
   * Capitalised because JSX takes a lower-case name for a built-in element.
   */
  Icon?: ComponentType<IconProps>;
  /** Design points. */
  size?: number;
  children: ReactNode;
}

/**
 * The icon is one point larger than the text: the default of 11 gives `ws(12)`. The icon's size is
 * scaled here, while `Text` is given plain design points.
 */
export function Fact({ Icon, size = 11, children }: FactProps) {
  return (
    <View style={styles.fact}>
      {Icon && <Icon size={ws(size + 1)} color={styleConfig.text.color.$default} />}
      <Text size={size}>{children}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { justifyContent: 'flex-end', backgroundColor: styleConfig.background.$defaultColor },
  picture: { position: 'absolute', top: 0, left: 0, width: '100%' },
  headline: { gap: ws(4), paddingHorizontal: styleConfig.$appPaddingX, paddingBottom: ws(12) },
  firstLine: { flexDirection: 'row', alignItems: 'baseline', gap: ws(8) },
  fact: { flexDirection: 'row', alignItems: 'center', gap: ws(3) },
});
