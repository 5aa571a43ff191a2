import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import type { SeasonWeek } from '@/core/records/guilds';
import { ws } from '@/core/scale';

interface WeekRowProps {
  week: SeasonWeek;
  /** At the right of the head line. */
  state?: string;
  isStateLit?: boolean;
  /** Greys the head line: the week has nothing to unfold. */
  isIdle?: boolean;
  startsOpen?: boolean;
  children?: ReactNode;
}

const IDLE = '#4E4840';
const { $light, $dark } = styleConfig.text.color;

/** A week of a guild's season, which unfolds to its matches. */
export function WeekRow({ week, state, isStateLit, isIdle, startsOpen, children }: WeekRowProps) {
  const [isOpen, setIsOpen] = useState(!!startsOpen);
  const colorOf = (isLit: boolean | undefined, unlit: string) => {
    if (isIdle) return IDLE;
    return isLit ? $light : unlit;
  };
  return (
    <View testID="week">
      <Touchable
        aria-expanded={isOpen && !isIdle}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.head}
      >
        <Text
          size={13}
          numberOfLines={1}
          flex={1}
          color={colorOf(isOpen, styleConfig.tabBar.$defaultColor)}
        >
          {`第${week.weekNo || 1}周 `}
          <Text size={11} color={colorOf(isOpen, $dark)}>
            {`(${week.startDate ?? ''} - ${week.endDate ?? ''})`}
          </Text>
        </Text>
        <Text size={12} color={colorOf(isStateLit, $dark)}>
          {state}
        </Text>
      </Touchable>
      {isOpen && !isIdle && <View style={styles.body}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    height: ws(30),
    flexDirection: 'row',
    alignItems: 'center',
    gap: ws(8),
    paddingHorizontal: ws(12),
    backgroundColor: '#211d19',
  },
  body: {
    gap: ws(8),
    paddingHorizontal: ws(12),
    paddingVertical: ws(10),
    backgroundColor: styleConfig.background.$dark,
  },
});
