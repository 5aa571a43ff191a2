import { expect, test } from './phone';

declare const appNavigation: { navigate(name: string): void };

test('a page turn that was cut off by another screen is completed on return', async ({ phone }) => {
  const { page } = phone;
  await phone.startAs(0);
  await phone.openTab('配装');
  const pager = page.locator('[style*="scroll-snap-type"]').filter({ hasText: '巅峰秘技' }).first();
  const scroller = await pager.elementHandle();
  const position = () => scroller!.evaluate((row) => row.scrollLeft / row.clientWidth);
  await page.getByRole('tab', { name: '推荐', exact: true }).tap();
  await expect.poll(position).toBe(1);

  await page.evaluate(() => appNavigation.navigate('settingScreen'));
  await expect(page.getByRole('tab')).toHaveCount(0);
  // The browser stops short only when the cover falls on certain frames, so the test does it here.
  await scroller!.evaluate((row) => {
    row.style.scrollSnapType = 'none';
    row.scrollLeft = row.clientWidth * 0.8;
  });
  await phone.goBack();
  await expect.poll(position).toBe(1);
});
