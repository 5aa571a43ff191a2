import { useState, type ComponentType, type ReactNode } from 'react';
import {
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import Animated, {
  scrollTo,
  useAnimatedReaction,
  useAnimatedRef,
  useScrollOffset,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';

import { useAppSelector } from '@/store/hooks';
import { getBgTheme } from '@/store/slices/runtime';

import type { TabBarProps } from './Container';
import { EdgeMask } from './EdgeMask';
import { Indicator } from './Indicator';
import { MaterialTabItem } from './MaterialTabItem';
import type { TabItemProps, TabLabelLook, TabLayout } from './tabItem.types';

export interface MaterialTabBarProps extends TabBarProps, TabLabelLook {
  width?: number;
  /** Tabs keep their own widths, and the strip scrolls. */
  scrollEnabled?: boolean;
  keepActiveTabCentered?: boolean;
  TabItemComponent?: ComponentType<TabItemProps>;
  getLabelText?: (name: string) => string;
  tabStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  indicatorStyle?: StyleProp<ViewStyle>;
  renderIndicator?: () => ReactNode;
  hideIndicator?: boolean;
  /** Rendered after the strip. */
  extra?: ReactNode;
}

const inCapitals = (name: string) => String(name).toUpperCase();

/** The positions of the tabs, known once each has been measured. */
function useTabLayouts(names: string[], width: number, scrollEnabled: boolean) {
  const [measured, setMeasured] = useState<Record<string, TabLayout>>({});
  const setLayout = (name: string, { x, width }: TabLayout) =>
    setMeasured((before) => ({ ...before, [name]: { x, width } }));

  if (!scrollEnabled) {
    const share = width / names.length;
    return { layouts: names.map((_, place) => ({ x: place * share, width: share })), setLayout };
  }
  const layouts = names.flatMap((name) => measured[name] ?? []).sort((a, b) => a.x - b.x);
  return { layouts: layouts.length === names.length ? layouts : [], setLayout };
}

/** Scrolls the strip until the focused tab is in its middle. */
function useCenteredTab(
  enabled: boolean,
  strip: ReturnType<typeof useAnimatedRef<Animated.ScrollView>>,
  index: SharedValue<number>,
  layouts: TabLayout[],
  width: number,
) {
  const settling = useSharedValue(-1);
  useAnimatedReaction(
    () => index.get(),
    (current, before) => settling.set(before === null ? current : withTiming(current)),
  );
  useAnimatedReaction(
    () => settling.get() === index.get(),
    (settled) => {
      const tab = layouts[index.get()];
      if (enabled && settled && tab) scrollTo(strip, tab.x - width / 2 + tab.width / 2, 0, true);
    },
    [enabled, layouts, width],
  );
}

/** The tab bar over the collapsible tabs. It follows the pager without being re-rendered. */
export function MaterialTabBar({
  tabNames,
  index,
  indexDecimal,
  onTabPress,
  tabProps,
  width: givenWidth,
  scrollEnabled = false,
  keepActiveTabCentered = false,
  TabItemComponent = MaterialTabItem,
  getLabelText = inCapitals,
  activeColor,
  inactiveColor,
  activeFontSize,
  inactiveFontSize,
  labelStyle,
  hasShadow,
  tabStyle,
  style,
  contentContainerStyle,
  containerStyle,
  indicatorStyle,
  renderIndicator,
  hideIndicator = false,
  extra,
}: MaterialTabBarProps) {
  const windowWidth = useWindowDimensions().width;
  const width = givenWidth ?? windowWidth;
  const { bgHeader } = useAppSelector(getBgTheme);
  const { layouts, setLayout } = useTabLayouts(tabNames, width, scrollEnabled);
  const tabsWidth =
    scrollEnabled && layouts.length ? layouts.reduce((sum, tab) => sum + tab.width, 0) : width;

  const strip = useAnimatedRef<Animated.ScrollView>();
  const offset = useScrollOffset(scrollEnabled ? strip : null);
  useCenteredTab(scrollEnabled && keepActiveTabCentered, strip, index, layouts, width);

  return (
    <View style={[styles.bar, containerStyle]}>
      {!bgHeader && (
        <>
          <EdgeMask side="left" offset={offset} furthest={tabsWidth - windowWidth} />
          <EdgeMask side="right" offset={offset} furthest={tabsWidth - windowWidth} />
        </>
      )}
      <Animated.ScrollView
        ref={strip}
        horizontal
        accessibilityRole="tablist"
        scrollEnabled={scrollEnabled}
        keyboardShouldPersistTaps="handled"
        bounces={false}
        alwaysBounceHorizontal={false}
        overScrollMode="never"
        showsHorizontalScrollIndicator={false}
        scrollsToTop={false}
        automaticallyAdjustContentInsets={false}
        scrollEventThrottle={16}
        style={[styles.strip, style]}
        contentContainerStyle={[styles.row, !scrollEnabled && { width }, contentContainerStyle]}
      >
        {tabNames.map((name, place) => (
          <TabItemComponent
            key={name}
            index={place}
            name={name}
            label={tabProps.get(name)?.label || getLabelText(name)}
            onPress={onTabPress}
            onLayout={scrollEnabled ? (layout) => layout && setLayout(name, layout) : undefined}
            scrollEnabled={scrollEnabled}
            indexDecimal={indexDecimal}
            labelStyle={labelStyle}
            activeColor={activeColor}
            inactiveColor={inactiveColor}
            activeFontSize={activeFontSize}
            inactiveFontSize={inactiveFontSize}
            hasShadow={hasShadow}
            style={tabStyle}
          />
        ))}
        {!hideIndicator && layouts.length === tabNames.length && (
          <Indicator
            indexDecimal={indexDecimal}
            itemsLayout={layouts}
            fadeIn={scrollEnabled}
            style={indicatorStyle}
            renderIndicator={renderIndicator}
          />
        )}
      </Animated.ScrollView>
      {extra}
    </View>
  );
}

const styles = StyleSheet.create({
  // Not `flex: 1`: on a phone that leaves no height in a parent sized by the bar.
  bar: { flexGrow: 1, flexShrink: 1 },
  // In a browser: the strip scrolls sideways itself, up and down belongs to the header around it.
  strip: { touchAction: 'pan-x' } as ViewStyle,
  row: { position: 'relative', flexDirection: 'row', flexWrap: 'nowrap' },
});
