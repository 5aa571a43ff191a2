import { addMail } from '../services/world/mails';
import { expect, test } from './phone';

test('without a server start-up waits, and continues when it is back', async ({ phone }) => {
  const { page, services } = phone;
  await page.route('**/default/**', (route) => route.abort());
  await phone.holdSplash();
  await page.goto(services.url);
  await expect(page.getByText('连接不上服务器，请检查网络后再试')).toBeVisible();
  await page.unroute('**/default/**');
  await page.getByText('重新连接').tap();
  await page.getByText('跳过(3)').tap();
  await phone.openTab('社区');
  await expect(page.getByTestId('post').first()).toBeVisible();
});

test('the app starts without the social service, and reconnects later', async ({
  phone,
  services,
}) => {
  const { page } = phone;
  services.world.control.add({ target: 'social/connect', mode: 'drop' });
  await phone.start('/news');
  await expect(page.getByText('加载失败')).toBeVisible();
  services.world.control.clearFaults();
  await page.getByText('重试', { exact: true }).tap();
  await expect(page.getByTestId('post').first()).toBeVisible();
});

test('mail that arrived while the socket was down reaches the badge', async ({
  phone,
  services,
}) => {
  await phone.startAs(0, '/news');
  const badge = phone.page.getByRole('button', { name: /^消息，/ }).filter({ visible: true });
  await expect(badge).toBeVisible();
  await expect
    .poll(() => services.world.control.journal('social').map(({ name }) => name))
    .toContain('0/325');
  const unread = Number(await badge.innerText());
  services.world.events.emit('close');
  addMail(services.world, '', { title: '补偿', content: '已发放' });
  // The service identifies the new socket's user by its first keepalive.
  await expect(badge).toHaveText(String(unread + 1), { timeout: 20_000 });
});

test('an account that is refused again and again ends at the login page', async ({
  phone,
  services,
}) => {
  const { control } = services.world;
  control.add({ target: '3/51', code: 40011, inHeader: true });
  await phone.startAs(0, '/news');
  const login = phone.page.getByTestId('account-login');
  await expect(login).toBeVisible();
  expect(control.journal('command').filter(({ name }) => name === 'user_login')).toHaveLength(2);
  await login.contentFrame().getByRole('button', { name: '关闭' }).tap();
  await expect(login).toHaveCount(0);
  await expect(phone.page.getByTestId('post').first()).toBeVisible();
});
