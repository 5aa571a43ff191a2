import { showToast } from '@/core/toast';
import { removePin } from '@/data/account/juniorPin';

import { PinPage } from './PinPage';
import { useSwitchMode } from './useSwitchMode';

/** Ends the junior mode for the guardian's PIN. */
export function CloseScreen() {
  const switchMode = useSwitchMode();

  const check = (pin: string) =>
    removePin(pin).then(
      (isRight) => (isRight ? switchMode(false) : showToast('密码错误,请重试')),
      () => showToast('青少年模式关闭失败，请重试'),
    );

  return (
    <PinPage
      title="关闭青少年模式"
      heading="关闭密码"
      hint="请输入之前设置的关闭密码"
      onComplete={check}
    />
  );
}
