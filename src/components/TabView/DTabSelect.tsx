import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { images } from '@/assets/images';
import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';

interface DTabSelectProps {
  tabs: string[];
  /** The highlighted tab; a press alone doesn't move it. */
  value?: number;
  /** Highlighted while there is no `value`. */
  defaultTab?: number;
  onChangeTab?: (index: number) => void;
  /** Names of the tabs marked as new. */
  showTagTabs?: string[];
}

/** A row of picture tabs that scrolls sideways, until the highlighted one is in the middle. */
export function DTabSelect({
  tabs,
  value,
  defaultTab = 0,
  onChangeTab,
  showTagTabs = [],
}: DTabSelectProps) {
  const chosen = value ?? defaultTab;
  const strip = useRef<ScrollView>(null);
  const middles = useRef<number[]>([]);
  const { width } = useWindowDimensions();
  const showChosen = (animated: boolean) => {
    const middle = middles.current[chosen];
    if (middle) {
      strip.current?.scrollTo({ x: middle + styleConfig.$appPaddingX - width / 2, animated });
    }
  };
  const follow = useEffectEvent(() => showChosen(true));
  useEffect(() => follow(), [chosen, width]);

  return (
    <View style={styles.box}>
      <ScrollView ref={strip} horizontal showsHorizontalScrollIndicator={false}>
        <View style={styles.row} accessibilityRole="tablist">
          {tabs.map((name, index) => (
            <Touchable
              key={name}
              accessibilityRole="tab"
              aria-selected={index === chosen}
              hitSlop={{ top: 10, bottom: 10 }}
              onPress={() => onChangeTab?.(index)}
              onLayout={({ nativeEvent: { layout } }) => {
                middles.current[index] = layout.x + layout.width / 2;
                if (index === chosen) showChosen(false);
              }}
              style={styles.tab}
            >
              <DFastImage
                source={
                  images[
                    index === chosen ? 'achievement/score/tab-active' : 'achievement/score/tab'
                  ].source
                }
                resizeMode="stretch"
                style={StyleSheet.absoluteFill}
              />
              <Text style={[styles.label, index === chosen && styles.chosenLabel]}>{name}</Text>
              {showTagTabs.includes(name) && (
                <DFastImage
                  source={images['act/new'].source}
                  resizeMode="contain"
                  style={styles.badge}
                />
              )}
            </Touchable>
          ))}
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    borderTopWidth: ws(0.33),
    borderBottomWidth: ws(0.33),
    borderColor: styleConfig.border.$darkColor,
    paddingHorizontal: styleConfig.$appPaddingX,
  },
  row: { flexDirection: 'row', gap: ws(10), marginVertical: ws(8) },
  tab: {
    height: ws(23),
    minWidth: ws(81),
    paddingHorizontal: ws(12),
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { fontSize: ws(11), lineHeight: ws(23), color: styleConfig.text.color.$dark },
  chosenLabel: { color: styleConfig.tabBar.$defaultColor },
  badge: { position: 'absolute', top: ws(-9), right: ws(-2), width: ws(18), height: ws(18) },
});
