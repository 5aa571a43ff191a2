import { readMetrics, type Phone } from './browser';

export const SLOW_FRAME_MS = 25;
const CPU_THROTTLE = 2;
const DISTANCE = 60_000;
/** Points a second: a quick thumb. */
const SPEED = 3000;
/** Wider than any separator between two rows, lower than any row. */
const MAX_GAP = 48;

interface Frame {
  ms: number;
  /** The tallest strip of the list that no visible row covers. */
  gap: number;
  offset: number;
}

/** Runs in the page: records every frame from now on. */
function recordFrames(testId: string) {
  const selector = `[data-testid="${testId}"]`;
  let list = document.querySelector(selector)!;
  while (!/auto|scroll/.test(getComputedStyle(list).overflowY)) list = list.parentElement!;

  const tallestGap = () => {
    const view = list.getBoundingClientRect();
    const rows = [...list.querySelectorAll(selector)]
      .filter((row) => row.checkVisibility({ opacityProperty: true, visibilityProperty: true }))
      .filter((row) => row.textContent)
      .map((row) => row.getBoundingClientRect())
      .filter(({ top }) => top < view.bottom)
      .sort((a, b) => a.top - b.top);
    let [gap, covered] = [0, view.top];
    for (const { top, bottom } of rows) {
      gap = Math.max(gap, top - covered);
      covered = Math.max(covered, bottom);
    }
    return Math.max(gap, view.bottom - covered);
  };

  const recorded: Frame[] = [];
  let last: number | undefined;
  const next = (now: number) => {
    const offset = list.scrollTop;
    // The first screenful holds the header.
    const gap = offset > innerHeight ? tallestGap() : 0;
    if (last && offset > 0) recorded.push({ ms: now - last, gap, offset });
    last = now;
    requestAnimationFrame(next);
  };
  requestAnimationFrame(next);
  return recorded;
}

/** Scrolls the list of the rows with this test id down from its top. */
export async function measureScroll(phone: Phone, testId: string) {
  const { page, cdp } = phone;
  await cdp.send('Emulation.setCPUThrottlingRate', { rate: CPU_THROTTLE });
  const recorded = await page.evaluateHandle(recordFrames, testId);
  const before = await readMetrics(phone);
  await cdp.send('Input.synthesizeScrollGesture', {
    x: 180,
    // Below the tallest header, which has a wheel handler of its own.
    y: 700,
    yDistance: -DISTANCE,
    speed: SPEED,
    gestureSourceType: 'mouse',
    preventFling: true,
  });
  const busySeconds = (await readMetrics(phone)).TaskDuration - before.TaskDuration;
  const frames = await recorded.jsonValue();
  await cdp.send('Emulation.setCPUThrottlingRate', { rate: 1 });

  // The list corrects its offset as it measures rows, so it doesn't end exactly at the distance.
  const offset = frames.at(-1)?.offset ?? 0;
  if (offset < DISTANCE * 0.9) throw new Error(`The list scrolled by only ${offset} points.`);
  const percent = (isBad: (frame: Frame) => boolean) =>
    Math.round((1000 * frames.filter(isBad).length) / frames.length) / 10;
  return {
    frames: frames.length,
    longest: Math.max(...frames.map(({ ms }) => ms)),
    busyMs: (1000 * busySeconds) / frames.length,
    slowPercent: percent(({ ms }) => ms > SLOW_FRAME_MS),
    blankPercent: percent(({ gap }) => gap > MAX_GAP),
  };
}
