import { showToast } from '@/core/toast';

const WINDOW_MS = 400;

/**
 * Lets an action run at most once in 400 ms. A quicker press, also one right after the handler was made, shows the
 * message or, when it is empty, does nothing.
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
