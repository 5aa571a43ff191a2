import { useNavigation } from '@react-navigation/native';

import { HeaderBar, type HeaderBarProps } from '@/components/HeaderBar';
import { icon } from '@/components/icons/Icon';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';

const ExitIcon = icon({ line: 'M13.5,3.8H4.5V20.2H13.5M9.5,12H20.5M16,7.5L20.5,12L16,16.5' });

type JuniorProtectHeaderBarProps = Omit<HeaderBarProps, 'showBack' | 'title' | 'left'>;

/** The header of the junior mode, with the way out of it. */
export function JuniorProtectHeaderBar(props: JuniorProtectHeaderBarProps) {
  const navigation = useNavigation<{ navigate: (screen: string) => void }>();
  return (
    <HeaderBar
      {...props}
      showBack={false}
      title="青少年模式"
      left={
        <Touchable
          aria-label="退出青少年模式"
          hitSlop={30}
          onPress={() => navigation.navigate('introduceScreen')}
        >
          <ExitIcon size={ws(19)} color="#F4B66D" />
        </Touchable>
      }
    />
  );
}
