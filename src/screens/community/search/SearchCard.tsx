import { Children, Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Divider } from '@/components/decor/Divider';
import { ArrowRight2Icon } from '@/components/icons/arrows';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';

interface SearchCardProps {
  title: string;
  /** Opens the full list of results. */
  onPressLeft: () => void;
  children: ReactNode;
}

/** The first results of one kind. */
export function SearchCard({ title, onPressLeft, children }: SearchCardProps) {
  return (
    <View>
      <View style={styles.head}>
        <SearchHeading title={title} />
        <Touchable
          aria-label={`更多${title}`}
          hitSlop={12}
          onPress={onPressLeft}
          style={styles.more}
        >
          <Text.Label>更多</Text.Label>
          <ArrowRight2Icon size={ws(20)} color={styleConfig.text.color.$label} />
        </Touchable>
      </View>
      {Children.toArray(children).map((row, place) => (
        <Fragment key={place}>
          {place > 0 && <Divider type="gradientDark" style={styles.line} />}
          {row}
        </Fragment>
      ))}
      <Divider type="solid" height={ws(8)} />
    </View>
  );
}

export function SearchHeading({ title }: { title: string }) {
  return (
    <Text.Primary accessibilityRole="header" style={styles.title}>
      {title}
    </Text.Primary>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: {
    paddingHorizontal: styleConfig.$appPaddingX,
    fontSize: ws(18),
    lineHeight: ws(48),
  },
  more: { flexDirection: 'row', alignItems: 'center', paddingRight: ws(14) },
  line: { marginHorizontal: styleConfig.$appPaddingX },
});
