import type { Page } from '@playwright/test';

import { expect, test, type Phone } from './phone';

// What the browser build exposes on `window`.
declare const tavkitRecord: {
  reports: { op_type?: string; params: object }[];
  notify(text: string): void;
};
declare const appNavigation: {
  getRootState(): { routes: { name: string }[] } | undefined;
  navigate(name: string): void;
};

/** What the app reported about the player's presses. */
const reports = (page: Page) =>
  page.evaluate(() =>
    tavkitRecord.reports
      .filter(({ op_type }) => op_type)
      .map(({ op_type, params }) => [op_type, params]),
  );

const routes = (page: Page) =>
  page.evaluate(() => appNavigation.getRootState()?.routes.map(({ name }) => name));

const notify = (page: Page, content: unknown) =>
  page.evaluate((text) => tavkitRecord.notify(text), JSON.stringify(content));

const tab = ({ page }: Phone, title: string) =>
  page.getByTestId('tab-bar').getByRole('tab', { name: title });

test('the tabs switch, report it once, and show their badges', async ({ phone, services }) => {
  const { page } = phone;
  services.world.config.act_list = { list: [{ id: 'a', redRule: 'day' }] };
  await phone.start();
  await expect(tab(phone, '资讯')).toHaveAttribute('aria-selected', 'true');
  await expect(tab(phone, '福利').locator('img')).toBeVisible();
  await tab(phone, '配装').tap();
  await expect(tab(phone, '配装')).toHaveAttribute('aria-selected', 'true');
  await tab(phone, '配装').tap();
  await tab(phone, '社区').tap();
  await expect
    .poll(() => reports(page))
    .toEqual([
      ['bottomTabBar', { tabName: 'bdScreen' }],
      ['bottomTabBar', { tabName: 'newsHomeScreen' }],
    ]);
});

test('a cancelled login leaves a guest, a completed one returns to the same screen', async ({
  phone,
}) => {
  const { page } = phone;
  await phone.start('/bd');
  await phone.openTab('福利');
  const drawer = await phone.openDrawer();
  await drawer.getByText('登录', { exact: true }).tap();
  const login = page.frameLocator('[data-testid="account-login"]');
  await login.getByLabel('关闭').tap();
  await expect(drawer.getByText('我的角色')).toHaveCount(0);
  await drawer.getByText('登录', { exact: true }).tap();
  await phone.pickAccount(0);
  await expect(tab(phone, '福利')).toHaveAttribute('aria-selected', 'true');
  await phone.openDrawer();
  await expect(drawer.getByText('我的角色')).toBeVisible();
  await page.reload();
  await phone.openDrawer();
  await expect(drawer.getByText('我的角色')).toBeVisible();
});

test('a refused login whose page is closed ends in a guest, and no page opens again', async ({
  phone,
  services,
}) => {
  const { page } = phone;
  await phone.start();
  const drawer = await phone.openDrawer();
  await drawer.getByText('登录', { exact: true }).tap();
  await phone.pickAccount(0);
  await phone.openDrawer();
  await expect(drawer.getByText('我的角色')).toBeVisible();
  // The account SDK has forgotten the player, and the server their token.
  await page.evaluate(() => localStorage.removeItem('tavkit.savedLogin'));
  services.world.control.add({ target: 'user_serverlist', code: 401, times: 1 });
  await page.evaluate(() => appNavigation.navigate('selectServer'));
  const login = page.locator('[data-testid="account-login"]');
  await login.contentFrame().getByLabel('关闭').tap();
  await expect.poll(() => page.evaluate(() => localStorage.loginToken)).toBeUndefined();
  // The guest may see the servers.
  await expect(page.getByText('白骨荒原')).toBeVisible();
  await expect(login).toHaveCount(0);
});

test('an expired token is renewed silently, and the screen is restored', async ({
  phone,
  services,
}) => {
  const { page } = phone;
  const token = () => page.evaluate(() => localStorage.loginToken as string);
  await phone.startAs(0);
  const before = await token();
  services.world.control.add({ target: 'user_serverlist', code: 401, times: 1 });
  await page.evaluate(() => appNavigation.navigate('selectServer'));
  await expect(page.getByText('白骨荒原')).toBeVisible();
  expect([before, undefined]).not.toContain(await token());
  await expect(page.getByTestId('account-login')).toHaveCount(0);
});

test('a banned player is told why, and stays on the screen as a guest', async ({
  phone,
  services,
}) => {
  const { page } = phone;
  services.world.control.add({ target: 'avatar_my_roles', code: 603, data: { banType: 2 } });
  await phone.startAs(0, '/setting');
  await expect(page.getByText('账号因违规暂时处于封禁状态')).toBeVisible();
  await expect.poll(() => page.evaluate(() => localStorage.loginToken)).toBeUndefined();
  await expect(page.getByRole('heading', { name: '设置' })).toBeVisible();
  await expect(page.getByText('退出登录')).toHaveCount(0);
});

test('a screen that a link has opened leads home', async ({ phone }) => {
  // Not every browser has it.
  await phone.page.addInitScript('delete window.requestIdleCallback');
  await phone.start('/checkIn');
  await phone.goBack();
  await expect((await phone.openDrawer()).getByText('隐私政策')).toBeInViewport();
});

test('the picture of the splash opens its link above the home, with a token for a first-party page', async ({
  phone,
  services,
}) => {
  const { page } = phone;
  const data = {
    imgUrl: `${services.url}/img/screen/start.jpg?today`,
    link: `${services.url}/pages/own?q=%25`,
  };
  services.world.control.add({ target: 'get_open_screen_config', code: 200, data });
  await phone.holdSplash();
  await phone.startAs(0, '/splash');
  await expect(page.locator('img[src$="today"]')).toBeVisible();
  await page.touchscreen.tap(180, 400);
  await expect(page.locator('iframe[title="网页"]')).toHaveAttribute('src', /\?q=%25&token=act-/);
  expect(await routes(page)).toEqual(['drawerScreen', 'webviewScreen']);
});

test('valid links open screens, invalid ones do nothing', async ({ phone, services }) => {
  const { page } = phone;
  await phone.start('/no/such/screen');
  await expect(tab(phone, '资讯')).toBeVisible();
  await notify(page, { custom_content: JSON.stringify({ path: 'vor://page/news' }) });
  await expect(tab(phone, '社区')).toHaveAttribute('aria-selected', 'true');
  for (const path of ['vor://page/no/such/screen', 'vor://page/%E4%', 'ftp://a', '']) {
    await notify(page, { path });
  }
  expect(await routes(page)).toEqual(['drawerScreen']);
  await notify(page, { path: `${services.url}/pages/own` });
  await expect.poll(() => routes(page)).toEqual(['drawerScreen', 'webviewScreen']);
});

test('a third-party page gets no login data, and its requests are ignored', async ({
  phone,
  services,
}) => {
  const { page } = phone;
  await phone.startAs(0, `/webview?url=${encodeURIComponent(services.foreignUrl)}`);
  const frame = page.frameLocator('iframe[title="网页"]');
  await frame.getByText('绑定角色').tap();
  await frame.getByText('登录', { exact: true }).tap();
  // Messages arrive in order, so the page's own are handled before this one.
  await page.evaluate(
    () =>
      new Promise((resolve) => {
        addEventListener('message', ({ data }) => data === 'last' && resolve(data));
        postMessage('last', '*');
      }),
  );
  expect(await routes(page)).toEqual(['webviewScreen']);
  await expect(frame.locator('#hello')).toHaveText('你还没有登录');
  await expect(frame.locator('#told')).toHaveText('应用还没有提供登录信息');
});

test('a first-party page gets the login data and can navigate the app', async ({
  phone,
  services,
}) => {
  const { page } = phone;
  await phone.start(`/webview?url=${encodeURIComponent(`${services.url}/pages/own`)}`);
  const frame = page.frameLocator('iframe[title="网页"]');
  await frame.getByText('登录', { exact: true }).tap();
  await phone.pickAccount(0);
  await expect(frame.locator('#hello')).toHaveText(/欢迎回来/);
  await frame.getByText('去发布动态').tap();
  await expect.poll(() => routes(page)).toEqual(['webviewScreen', 'addNewsScreen']);
});
