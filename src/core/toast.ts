interface Toast {
  id: number;
  text: string;
}

let toasts: readonly Toast[] = [];
let lastId = 0;
const timers = new Set<ReturnType<typeof setTimeout>>();
const listeners = new Set<() => void>();

function setToasts(next: readonly Toast[]) {
  toasts = next;
  listeners.forEach((listener) => listener());
}

/** Shows a short message at the top of the screen, above everything else. */
export function showToast(text: string, duration = 3000) {
  lastId += 1;
  const id = lastId;
  setToasts([...toasts, { id, text }]);
  const timer = setTimeout(() => {
    timers.delete(timer);
    setToasts(toasts.filter((toast) => toast.id !== id));
  }, duration);
  timers.add(timer);
}

export function dismissToasts() {
  for (const timer of timers) clearTimeout(timer);
  timers.clear();
  setToasts([]);
}

/** For errors that come in bursts: skipped while the same message is showing. */
export function showToastOnce(text: string) {
  if (!toasts.some((toast) => toast.text === text)) showToast(text);
}

export const getToasts = () => toasts;

export function subscribeToToasts(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}
