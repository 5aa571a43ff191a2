import type { Page } from '@playwright/test';

export type Point = [x: number, y: number];

/** One finger on the screen, or two, which move in straight lines. */
export async function fingersOn(page: Page) {
  const browser = await page.context().newCDPSession(page);
  let at: Point[] = [];
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', points: Point[]) =>
    browser.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: points.map(([x, y], id) => ({ x, y, id })),
    });

  const down = (...points: Point[]) => send('touchStart', (at = points));
  const moveTo = async (...points: Point[]) => {
    const [from, steps] = [at, 12];
    for (let step = 1; step <= steps; step++) {
      at = from.map(([x, y], i): Point => {
        const [toX, toY] = points[i];
        return [x + ((toX - x) * step) / steps, y + ((toY - y) * step) / steps];
      });
      await send('touchMove', at);
    }
  };
  const up = () => send('touchEnd', []);

  return {
    down,
    moveTo,
    up,
    async slide(from: Point[], to: Point[]) {
      await down(...from);
      await moveTo(...to);
      await up();
    },
  };
}
