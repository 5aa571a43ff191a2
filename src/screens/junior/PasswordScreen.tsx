import { useState } from 'react';

import { showToast } from '@/core/toast';
import { storePin } from '@/data/account/juniorPin';

import { PinPage } from './PinPage';
import { useSwitchMode } from './useSwitchMode';

/** Sets the guardian's PIN, typed twice, and turns the junior mode on. */
export function PasswordScreen() {
  const switchMode = useSwitchMode();
  const [firstPin, setFirstPin] = useState('');

  const take = async (pin: string) => {
    if (!firstPin) return setFirstPin(pin);
    if (pin !== firstPin) return showToast('与第一次输入的密码不一致');
    await storePin(pin).then(
      () => switchMode(true),
      () => showToast('青少年模式开启失败，请重试'),
    );
  };

  return (
    <PinPage
      title="开启青少年模式"
      heading={firstPin ? '确认密码' : '设置密码'}
      hint={firstPin ? '请再次输入相同密码，即可设置成功' : '启动青少年模式，需先设置独立密码'}
      onComplete={take}
    />
  );
}
