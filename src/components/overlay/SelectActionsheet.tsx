import type { ReactNode } from 'react';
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
  /** Drawn in place of the cancel button. */
  footer?: ReactNode;
  optionStyle?: StyleProp<ViewStyle>;
  optionWrapperStyle?: StyleProp<ViewStyle>;
}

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
          <ScrollView style={styles.list}>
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
  list: { flexGrow: 0, maxHeight: vs(360) },
  frame: { paddingHorizontal: styleConfig.$appPaddingX },
  chosen: { backgroundColor: LINE },
  option: {
    height: ws(46),
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: ws(0.33),
    borderBottomColor: LINE,
  },
  footer: { paddingHorizontal: styleConfig.$appPaddingX },
  cancel: { marginTop: ws(9), marginBottom: ws(10) },
});
