import { expect, test } from './phone';

test.use({ viewport: { width: 1280, height: 900 }, isMobile: false, hasTouch: false });

test('a desktop shows the app in a phone, and a reload keeps its place', async ({
  page,
  services,
}) => {
  await page.goto(`${services.url}/news`);
  const frame = page.getByTitle('Tarnel');
  const app = frame.contentFrame();
  await app.getByText(/霜喉峡谷第三层的暗门找到了/).click();
  expect(await frame.boundingBox()).toMatchObject({ width: 375, height: 812 });
  await expect(page).toHaveURL(/#\/community\/detail\//);
  await page.reload();
  await expect(app.getByRole('button', { name: '请输入评论' })).toBeVisible();
});
