import { showToast } from '@/core/toast';
import { useRootNavigation } from '@/hooks/useRootNavigation';
import { useAppDispatch } from '@/store/hooks';
import { setJuniorProtectEnabled } from '@/store/slices/runtime';

/** Turns the junior mode on or off, and leaves only that mode's home in the stack. */
export function useSwitchMode() {
  const navigation = useRootNavigation();
  const dispatch = useAppDispatch();
  return (isOn: boolean) => {
    showToast(isOn ? '青少年模式已开启' : '已关闭青少年模式');
    // First the flag: the router reads it.
    dispatch(setJuniorProtectEnabled(isOn));
    navigation.reset({ routes: [{ name: isOn ? 'juniorProtectHomeScreen' : 'drawerScreen' }] });
  };
}
