import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { LockIcon } from '@/components/icons/marks';
import { SelectActionsheet } from '@/components/overlay/SelectActionsheet';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import type { DevilLevel } from '@/core/records/roleData';
import { ws } from '@/core/scale';
import { showToast } from '@/core/toast';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  getDevilLevelId,
  getDevilLevelList,
  getDevilLevelModalOpen,
  setDevilLevel,
  setDevilLevelModalOpen,
} from '@/store/slices/score';

const LOCKED_COLOR = '#7A6C52';

/** The difficulty picker. */
export function HellLevelModal() {
  const dispatch = useAppDispatch();
  const isOpen = useAppSelector(getDevilLevelModalOpen);
  const levels = useAppSelector(getDevilLevelList);
  const chosen = useAppSelector(getDevilLevelId);
  const close = () => dispatch(setDevilLevelModalOpen(false));
  // The flag outlives the screen.
  useEffect(() => () => void dispatch(setDevilLevelModalOpen(false)), [dispatch]);

  const choose = (level: DevilLevel) => {
    if (!level.isUnlock) {
      showToast('未解锁该难度');
      return;
    }
    close();
    dispatch(setDevilLevel(level));
  };

  return (
    <SelectActionsheet
      title="切换地狱模式"
      isOpen={isOpen}
      onClose={close}
      options={levels}
      valueKey="level"
      value={chosen}
      onChange={(_, level) => choose(level)}
      renderItem={({ name, isUnlock }) => (
        <View style={styles.option}>
          {!isUnlock && <LockIcon size={ws(16)} color={LOCKED_COLOR} />}
          <Text textSize="l" color={isUnlock ? styleConfig.text.color.$black : LOCKED_COLOR}>
            {name}
          </Text>
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  option: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: ws(4),
  },
});
