import path from 'node:path';

import { expect, test as base, type Page } from '@playwright/test';

import { loginTicket } from '../services/app/account';
import { startServices, type Services } from '../services/startServices';

/** Pictures and videos that the phone's album holds. */
const ALBUM = path.join(__dirname, '../services/media/files');
const DIST = process.env.APP_DIST ?? path.join(__dirname, '../dist/web');
/** APP_METRO names a running Metro server, so that a test can be tried without a build. */
const APP = process.env.APP_METRO ? { app: process.env.APP_METRO } : { dist: DIST };

/** One player's phone with the app on it, and the servers that it talks to. */
export class Phone {
  constructor(
    readonly page: Page,
    readonly services: Services,
  ) {}

  /** Starts the app and skips the splash. A link path opens that screen. */
  async start(link = '') {
    await this.page.goto(this.services.url + link);
    if (link) return;
    const skip = this.page.getByText(/^跳过/);
    const home = this.page.getByTestId('tab-bar');
    await skip.or(home).first().waitFor();
    // On a slow machine the countdown can end before the press.
    await skip.evaluateAll((buttons) => (buttons[0] as HTMLElement | undefined)?.click());
    await home.waitFor({ state: 'attached' });
  }

  /** Stops the splash's countdown from the next start on, so that only a tap can end it. */
  async holdSplash() {
    await this.page.addInitScript(() => {
      const repeat = window.setInterval.bind(window);
      Object.assign(window, {
        setInterval: (run: () => void, ms?: number) => (ms === 1000 ? 0 : repeat(run, ms)),
      });
    });
  }

  /** Starts the app with an account that logged in earlier, by its index on the login page. */
  async startAs(place: number, link = '') {
    const { world } = this.services;
    const { aid } = [...world.players.values()].filter(({ login }) => login)[place];
    await this.page.addInitScript((ticket) => {
      if (localStorage.clientsn) return;
      localStorage.clientsn = 'earlier-visit-12345-1';
      localStorage.loginToken = 'earlier-login';
      localStorage['tavkit.savedLogin'] = ticket;
    }, loginTicket(aid));
    await this.start(link);
  }

  async openTab(title: string) {
    const tab = this.page.getByTestId('tab-bar').getByRole('tab', { name: title });
    await tab.tap();
    await expect(tab).toHaveAttribute('aria-selected', 'true');
  }

  async openDrawer() {
    await this.page.getByRole('button', { name: '菜单' }).tap();
    return this.page.getByTestId('drawer');
  }

  async goBack() {
    await this.page.getByRole('button', { name: '返回' }).tap();
  }

  /** Picks an account on the open login page by index, and waits for the screens to remount. */
  async pickAccount(place: number) {
    const login = this.page.frameLocator('[data-testid="account-login"]');
    const card = login.locator('[data-ticket]').nth(place);
    const account = await card.getAttribute('data-account');
    await card.tap();
    await this.page.waitForFunction((id) => localStorage.appuid === id, account);
    await expect(this.page.getByTestId('start-picture')).toHaveCount(0);
  }

  /** Adds files of the album ("frost-moon.jpg") to the open composer: pictures, or one video. */
  async attach(...names: string[]) {
    const { page } = this;
    const isVideo = names[0].endsWith('.mp4');
    const attached = page.getByLabel(/\.jpg$|^播放视频$/);
    const before = await attached.count();
    await page.getByRole('button', { name: '添加图片' }).tap();
    const choosing = page.waitForEvent('filechooser');
    await page.getByText(isVideo ? '选择视频' : '从手机相册选择').tap();
    await (await choosing).setFiles(names.map((name) => path.join(ALBUM, name)));
    await expect(attached).toHaveCount(before + names.length);
    await expect(page.getByLabel('上传中')).toHaveCount(0);
  }

  /** Opens the composer from the community and writes a post. */
  async write(text: string) {
    await this.page.getByRole('button', { name: '发布动态' }).tap();
    await this.page.getByPlaceholder('分享此刻的想法...').fill(text);
  }

  async publish() {
    await this.page.getByRole('button', { name: '发布', exact: true }).tap();
  }

  /** The bodies of the requests that have reached the app server for a command. */
  sent(command: string) {
    const calls = this.services.world.control.journal('command');
    return calls.filter(({ name }) => name === command).map(({ body }) => body);
  }

  /** The texts of the posts on screen, from top to bottom. */
  readPosts(): Promise<string[]> {
    return this.page.getByTestId('post').evaluateAll((posts) =>
      posts
        .filter((post) => post.checkVisibility())
        .map((post) => ({
          top: post.getBoundingClientRect().top,
          text: (post as HTMLElement).innerText,
        }))
        .sort((a, b) => a.top - b.top)
        .map(({ text }) => text),
    );
  }
}

interface Fixtures {
  /** The phone OS that the browser simulates. */
  os: 'ios' | 'android';
  /** A test build reports nothing, but has the gallery of the kit's components. */
  env: 'prod' | 'test';
  /** The activity pop-up would cover the first tab of every test. */
  popup: boolean;
  services: Services;
  phone: Phone;
}

/** Each test gets a world of its own. */
export const test = base.extend<Fixtures>({
  os: ['ios', { option: true }],
  env: ['prod', { option: true }],
  popup: [false, { option: true }],
  services: async ({ os, env, popup }, use) => {
    const services = await startServices({ ...APP, env, os });
    if (!popup) delete services.world.config.activity_popup;
    await use(services);
    await services.close();
  },
  phone: async ({ page, services }, use) => {
    await use(new Phone(page, services));
  },
});

export { expect };
