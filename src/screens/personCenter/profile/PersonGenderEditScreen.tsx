import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { HeaderBar } from '@/components/header/HeaderBar';
import { CheckIcon } from '@/components/icons/marks';
import { styleConfig } from '@/components/theme/styleConfig';
import { GENDER, GenderMap } from '@/core/enums/gender';
import { ws } from '@/core/scale';
import { useAppSelector } from '@/store/hooks';
import { getUserInfo } from '@/store/slices/user';

import { HeaderRight } from './HeaderRight';
import { Item } from './Item';
import { profileStyles } from './styles';

const CHOICES = [GENDER.unknown, GENDER.male, GENDER.female];

export function PersonGenderEditScreen() {
  const stored = useAppSelector(getUserInfo)?.gender ?? '';
  const [gender, setGender] = useState(stored);

  return (
    <View style={profileStyles.page}>
      <HeaderBar
        title="编辑性别"
        right={<HeaderRight property="gender" propertyValue={gender} disable={gender === stored} />}
      />
      <View accessibilityRole="radiogroup" style={profileStyles.block}>
        {CHOICES.map((choice) => (
          <Item
            key={choice}
            title={GenderMap[choice]}
            checked={choice === gender}
            isShowArrow={false}
            isShowDivider={choice !== CHOICES.at(-1)}
            onPress={() => setGender(choice)}
          >
            <View>
              <View style={styles.square} />
              {choice === gender && (
                <CheckIcon size={ws(18)} color="#d8b983" style={styles.check} />
              )}
            </View>
          </Item>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  square: {
    width: ws(12),
    height: ws(12),
    borderWidth: ws(1),
    borderColor: styleConfig.border.$color,
    transform: [{ rotate: '45deg' }],
  },
  check: { position: 'absolute', top: ws(-5), left: ws(-1) },
});
