import { useRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { CancelButton } from '@/components/overlay/CancelButton';
import { DActionsheet, type DActionsheetProps } from '@/components/overlay/DActionsheet';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { vs, ws } from '@/core/scale';

export interface SelectActionsheetProps<
  Option extends object,
  Key extends keyof Option,
> extends Pick<DActionsheetProps, 'isOpen' | 'onClose'> {
  options?: readonly Option[];
  /** The field that identifies an option. */
  valueKey: Key;
  value?: Option[Key];
  renderItem: (option: Option, isChosen: boolean) => ReactNode;
  onChange?: (value: Option[Key], option: Option) => void;
  title?: ReactNode;
  /** Rendered in place of the cancel button. */
  footer?: ReactNode;
  optionStyle?: StyleProp<ViewStyle>;
  optionWrapperStyle?: StyleProp<ViewStyle>;
}

const ROW_HEIGHT = ws(46);
const MAX_HEIGHT = vs(360);
/** A list that scrolls ends in the middle of a row, which shows that there is more. */
const SCROLLING_HEIGHT = (Math.round(MAX_HEIGHT / ROW_HEIGHT) - 0.5) * ROW_HEIGHT;

/** Lets the player pick one of a list. Its caller closes it. */
export function SelectActionsheet<Option extends object, Key extends keyof Option>({
  isOpen,
  onClose,
  options,
  valueKey,
  value,
  renderItem,
  onChange,
  title,
  footer,
  optionStyle,
  optionWrapperStyle,
}: SelectActionsheetProps<Option, Key>) {
  const rows = Array.isArray(options) ? (options as readonly Option[]) : [];
  const maxHeight = rows.length * ROW_HEIGHT > MAX_HEIGHT ? SCROLLING_HEIGHT : MAX_HEIGHT;
  const list = useRef<ScrollView>(null);
  const revealChosen = () => {
    const bottom = (rows.findIndex((option) => option[valueKey] === value) + 1) * ROW_HEIGHT;
    if (bottom > maxHeight) list.current?.scrollTo({ y: bottom - maxHeight / 2, animated: false });
  };
  return (
    <DActionsheet
      type="l"
      isOpen={isOpen}
      onClose={onClose}
      hideDragIndicator
      contentInnerStyle={styles.panel}
      contentChildren={
        <>
          {typeof title === 'string' ? <Text style={styles.title}>{title}</Text> : title}
          <ScrollView
            ref={list}
            onContentSizeChange={revealChosen}
            style={[styles.list, { maxHeight }]}
          >
            {rows.map((option) => {
              const id = option[valueKey];
              const isChosen = id === value;
              return (
                <View
                  key={String(id)}
                  style={[styles.frame, isChosen && styles.chosen, optionWrapperStyle]}
                >
                  <Touchable
                    accessibilityRole="menuitem"
                    aria-selected={isChosen}
                    onPress={() => onChange?.(id, option)}
                    style={[styles.option, optionStyle]}
                  >
                    {renderItem(option, isChosen)}
                  </Touchable>
                </View>
              );
            })}
          </ScrollView>
          <View style={styles.footer}>
            {footer ?? <CancelButton onPress={onClose} style={styles.cancel} />}
          </View>
        </>
      }
    />
  );
}

const LINE = '#978564';

const styles = StyleSheet.create({
  panel: { paddingHorizontal: 0 },
  title: {
    marginHorizontal: styleConfig.$appPaddingX,
    paddingBottom: ws(11),
    borderBottomWidth: ws(0.33),
    borderBottomColor: LINE,
    fontSize: ws(18),
    lineHeight: ws(22),
    textAlign: 'center',
    color: styleConfig.text.color.$black,
  },
  list: { flexGrow: 0 },
  frame: { paddingHorizontal: styleConfig.$appPaddingX },
  chosen: { backgroundColor: LINE },
  option: {
    height: ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: ws(0.33),
    borderBottomColor: LINE,
  },
  footer: { paddingHorizontal: styleConfig.$appPaddingX },
  cancel: { marginTop: ws(9), marginBottom: ws(10) },
});
