import { expect, test } from './phone';

test('a browser that forbids its storage still shows the community', async ({ phone }) => {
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
  await expect(page.getByTestId('account-login')).toBeVisible();
});

test('a refused command opens the login, and the reason shows above it', async ({
  phone,
  services,
}) => {
  const { page } = phone;
  await phone.start();
  services.world.control.add({ target: 'banner_get', code: 403, times: 1 });
  await phone.openTab('社区');
  await expect(page.getByTestId('account-login')).toBeVisible();
  // Toasts let presses through, and so the browser's search for what lies on top.
  await page.addStyleTag({ content: '* { pointer-events: auto !important }' });
  await page.getByText('您还未登录，请先登录').tap({ trial: true, timeout: 2000 });
});
