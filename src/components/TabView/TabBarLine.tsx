import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { images } from '@/assets/images';
import { SegmentedControlWithLine } from '@/components/SegmentedControl/SegmentedControlWithLine';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

export interface TabRoute {
  key: string;
  title: string;
}

export interface TabPressEvent {
  route: TabRoute;
  defaultPrevented: boolean;
  preventDefault: () => void;
}

interface TabBarLineProps {
  navigationState: { index: number; routes: TabRoute[] };
  jumpTo: (key: string) => void;
  /** May call `preventDefault` to stay on the page. */
  onTabPress?: (event: TabPressEvent) => void;
  width?: number;
  fixWidth?: boolean;
  right?: ReactNode;
  wrapperStyle?: StyleProp<ViewStyle>;
}

/** The tab bar over plain swipeable pages. */
export function TabBarLine({
  navigationState: { index, routes },
  jumpTo,
  onTabPress,
  width,
  fixWidth,
  right,
  wrapperStyle,
}: TabBarLineProps) {
  const press = (pressed: number) => {
    const event: TabPressEvent = {
      route: routes[pressed],
      defaultPrevented: false,
      preventDefault: () => {
        event.defaultPrevented = true;
      },
    };
    onTabPress?.(event);
    if (!event.defaultPrevented) jumpTo(event.route.key);
  };
  return (
    <View style={[styles.row, wrapperStyle]}>
      <View style={styles.control}>
        <SegmentedControlWithLine
          segments={routes.map(({ title }) => title)}
          currentIndex={index}
          onChange={press}
          width={width}
          fixWidth={fixWidth}
          indicatorWidth={ws(43.33)}
          indicatorHeight={ws(4.33)}
          indicatorSource={images['achievement/achievement-tab-indicator'].source}
          segmentedControlWrapper={{ height: ws(34) }}
          pressableWrapper={fixWidth ? undefined : { paddingHorizontal: ws(18) }}
          activeTextStyle={styles.label}
          inactiveTextStyle={styles.label}
        />
      </View>
      {right}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderTopWidth: ws(0.33),
    borderBottomWidth: ws(0.33),
    borderColor: styleConfig.border.$thinColor,
  },
  control: { flex: 1 },
  label: { fontSize: ws(14) },
});
