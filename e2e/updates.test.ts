import { updatesOf } from '../services/pages/updates';
import { expect, test } from './phone';

const NEWER = { version: '1.2.0', downloadUrl: '/download/tarnel.apk', updateDesc: ['新赛季'] };

test('a new app version is offered at start-up and links to its store page', async ({
  phone,
  services,
}) => {
  const { page } = phone;
  updatesOf(services.world).manifest = NEWER;
  await phone.start();
  await expect(page.getByText('最新版本: 1.2.0')).toBeVisible();
  await expect(page.getByText('1. 新赛季')).toBeVisible();
  const store = page.waitForEvent('popup');
  await page.getByText('开始更新').tap();
  expect((await store).url()).toContain('/pages/store');
  await expect(page.getByText('开始更新')).toHaveCount(0);
});

test.describe('android', () => {
  test.use({ os: 'android' });

  test('a new app version is downloaded, also after a failed attempt', async ({
    phone,
    services,
  }) => {
    const { page } = phone;
    updatesOf(services.world).manifest = NEWER;
    await page.route('**/download/*', (route) => route.abort(), { times: 1 });
    await phone.start();
    await page.getByText('开始更新').tap();
    await expect(page.getByText('更新失败，请重试')).toBeVisible();
    const download = page.waitForResponse('**/download/*');
    await page.getByText('开始更新').tap();
    await download;
    await expect(page.getByText('版本更新')).toHaveCount(0);
  });
});

test('an over-the-air update prompts the player once', async ({ phone, services }) => {
  const { page } = phone;
  services.world.config.checkupdate_whitelist = { data: [] };
  updatesOf(services.world).hotUpdate = { mainVersion: '2.1.0' };
  await phone.start('/news');
  await expect(page.getByText('2.修补部分已知bug')).toBeVisible();
  await page.getByText('以后再说').tap();
  const drawer = await phone.openDrawer();
  await drawer.getByText('检查更新').tap();
  await expect(page.getByText('目前已经是最新版本')).toBeVisible();
  // It is still downloading then, and is applied at the next launch.
  await expect.poll(() => page.evaluate(() => localStorage['hotUpdate.next'])).toBeTruthy();
  await page.reload();
  await expect(page.getByTestId('tab-bar')).toBeVisible();
  expect(await page.evaluate(() => localStorage['hotUpdate.running'])).toMatch(/^[0-9a-f]{64}$/);
});

test('while a store reviews the app, some entries are missing', async ({ phone, services }) => {
  services.world.control.add({ target: 'accountdel_open_check', code: 200, data: { open: true } });
  await phone.start('/news');
  const drawer = await phone.openDrawer();
  await expect(drawer.getByText('青少年模式')).toBeVisible();
  await expect(drawer.getByText('检查更新')).toHaveCount(0);
  await expect(drawer.getByText('意见反馈')).toHaveCount(0);
});
