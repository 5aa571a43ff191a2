import { showToast } from '@/core/toast';

const WINDOW_MS = 400;

/**
 * Throttles an action to once in 400 ms. A quicker press, also right after the handler is created, shows the message,
 * if there is one.
 */
export function repeatClick<Args extends unknown[]>(
  action: (...args: Args) => void,
  message = '请勿重复点击',
) {
  let last = Date.now();
  return (...args: Args) => {
    const now = Date.now();
    if (now - last > WINDOW_MS) {
      last = now;
      action(...args);
    } else if (message) {
      showToast(message);
    }
  };
}
