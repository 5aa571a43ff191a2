import { HeaderBar, type HeaderBarProps } from '@/components/header/HeaderBar';
import { ExitIcon } from '@/components/icons/header';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';
import { useRootNavigation } from '@/hooks/useRootNavigation';

type JuniorProtectHeaderBarProps = Omit<HeaderBarProps, 'showBack' | 'title' | 'left'>;

/** The header of the junior mode, with its exit button. */
export function JuniorProtectHeaderBar(props: JuniorProtectHeaderBarProps) {
  const navigation = useRootNavigation();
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
