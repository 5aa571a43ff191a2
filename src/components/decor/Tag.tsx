import {
  Pressable,
  StyleSheet,
  type GestureResponderEvent,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { images } from '@/assets/images';
import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';
import { TouchArea } from '@/platform/touch';

const { tagColor: colors } = styleConfig;

const SKINS = [
  { color: colors.$magenta, background: images['tag/magenta_tag'].source },
  { color: colors.$orange, background: images['tag/orange_tag'].source },
  { color: colors.$green, background: images['tag/green_tag'].source },
  { color: colors.$lightGreen, background: images['tag/lightGreen_tag'].source },
  { color: colors.$blue, background: images['tag/blue_tag'].source },
  { color: colors.$darkBlue, background: images['tag/darkBlue_tag'].source },
  { color: colors.$red, background: images['tag/red_tag'].source },
  { color: colors.$purple, background: images['tag/purple_tag'].source },
  { color: colors.$yellow, background: images['tag/yellow_tag'].source },
  { color: colors.$pink, background: images['tag/pink_tag'].source },
];

const ORANGE = SKINS[1];
const REACH = 8;

/** The skin of a colour, orange for a colour that has none. */
function getTagSkin(tagColor: string) {
  const wanted = tagColor.toLowerCase();
  return SKINS.find(({ color }) => color.toLowerCase() === wanted) ?? ORANGE;
}

interface TagProps {
  label: string;
  tagColor?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

const stopEvent = (event: GestureResponderEvent) => event.stopPropagation();

/** A small coloured label. A touch on it never presses the card around it. */
export function Tag({ label, tagColor = ORANGE.color, onPress, style, textStyle }: TagProps) {
  const { color, background } = getTagSkin(tagColor);
  return (
    <Pressable
      onPress={() => onPress?.()}
      onTouchEnd={stopEvent}
      style={[styles.chip, style]}
      hitSlop={onPress && REACH}
    >
      <TouchArea reach={onPress && REACH} />
      <DFastImage source={background} resizeMode="stretch" style={StyleSheet.absoluteFill} />
      <Text numberOfLines={1} style={[styles.label, { color }, textStyle]}>
        {label}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  chip: { backgroundColor: 'rgb(17, 11, 8)', justifyContent: 'center' },
  label: {
    fontSize: styleConfig.text.size.$xs,
    lineHeight: ws(17.67),
    height: ws(17.67),
    paddingHorizontal: ws(6),
    textAlignVertical: 'center',
  },
});
