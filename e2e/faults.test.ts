import { expect, test } from './phone';

test('a browser that blocks storage shows the community, and says that a login fails', async ({
  phone,
}) => {
  const { page } = phone;
  await page.addInitScript(() => {
    Object.defineProperty(globalThis, 'localStorage', {
      get() {
        throw new DOMException('Access is denied', 'SecurityError');
      },
    });
  });
  await phone.start();
  await phone.openTab('社区');
  await page.getByText(/霜喉峡谷第三层的暗门找到了/).tap();
  await page.getByRole('button', { name: '点赞' }).last().tap();
  await page.getByTestId('account-login').contentFrame().getByText('守灯人岑').tap();
  await expect(page.getByText('登录失败')).toBeVisible();
  await expect(page.getByRole('button', { name: '请输入评论' })).toBeVisible();
});

test('a refused command opens the login, and the reason shows above it', async ({
  phone,
  services,
}) => {
  const { page } = phone;
  await phone.start();
  // A command that the first tab never sends.
  services.world.control.add({ target: 'checkin_atv_get', code: 403, times: 1 });
  // Observed from inside the page, since a toast is short-lived. It ignores pointer events, so hit testing skips it
  // too.
  await page.addStyleTag({ content: '[aria-live] * { pointer-events: auto !important }' });
  await Promise.all([
    page.waitForFunction(
      () =>
        document.querySelector('[data-testid="account-login"]') &&
        document.elementFromPoint(innerWidth / 2, 76)?.textContent === '您还未登录，请先登录',
    ),
    phone.openTab('福利'),
  ]);
});
