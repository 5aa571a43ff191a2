import { StyleSheet } from 'react-native';

import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getInviteDetail, updateInviteDetail } from '@/store/slices/newsCreate';

interface OptionItemProps {
  item: string;
  propertyKey: 'playTime' | 'playMode';
}

/** A choice of the invitation; any number of them may be taken. */
export function OptionItem({ item, propertyKey }: OptionItemProps) {
  const dispatch = useAppDispatch();
  const chosen = useAppSelector(getInviteDetail)[propertyKey];
  const isChosen = chosen.includes(item);
  const toggle = () =>
    dispatch(
      updateInviteDetail({
        [propertyKey]: isChosen ? chosen.filter((name) => name !== item) : [...chosen, item],
      }),
    );
  return (
    <Touchable
      accessibilityRole="checkbox"
      aria-checked={isChosen}
      hitSlop={{ top: 11, bottom: 11 }}
      onPress={toggle}
      style={[styles.box, isChosen && styles.chosen]}
    >
      <Text style={styles.text}>{item}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    width: ws(62),
    height: ws(21),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: ws(0.67),
    borderColor: '#4E4641',
  },
  chosen: { borderColor: '#F4B66E' },
  text: { fontSize: ws(13), lineHeight: ws(18) },
});
