import { expect, test } from './phone';

test('without a server the start waits, and goes on when it is back', async ({ phone }) => {
  const { page, services } = phone;
  await page.route('**/default/**', (route) => route.abort());
  await page.goto(services.url);
  await expect(page.getByText('连接不上服务器，请检查网络后再试')).toBeVisible();
  await page.unroute('**/default/**');
  await page.getByText('重新连接').tap();
  await page.getByText(/跳过/).tap();
  await phone.openTab('社区');
  await expect(page.getByTestId('post').first()).toBeVisible();
});

test('without the community the app starts, and finds it again', async ({ phone, services }) => {
  const { page } = phone;
  services.world.control.add({ target: 'social/connect', mode: 'drop' });
  await phone.start('/news');
  await expect(page.getByText('加载失败')).toBeVisible();
  services.world.control.clearFaults();
  await page.getByText('重试', { exact: true }).tap();
  await expect(page.getByTestId('post').first()).toBeVisible();
});
