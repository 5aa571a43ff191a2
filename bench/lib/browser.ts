import { chromium, type Browser } from '@playwright/test';

export const launchBrowser = () => chromium.launch({ executablePath: process.env.BROWSER_PATH });

/** A phone-sized page with an empty cache. Closing it discards its storage too. */
export async function openPhone(browser: Browser) {
  const page = await browser.newPage({
    viewport: { width: 375, height: 812 },
    hasTouch: true,
    isMobile: true,
  });
  // tsx wraps named functions in this helper, also those that are sent to the page.
  await page.addInitScript('window.__name = (code) => code');
  return { page, cdp: await page.context().newCDPSession(page) };
}

export type Phone = Awaited<ReturnType<typeof openPhone>>;

/** The browser's counters for a page, by name. */
export async function readMetrics({ cdp }: Phone): Promise<Record<string, number>> {
  await cdp.send('Performance.enable');
  const { metrics } = await cdp.send('Performance.getMetrics');
  return Object.fromEntries(metrics.map(({ name, value }) => [name, value]));
}
