import { test as base, type Page } from '@playwright/test';
import path from 'node:path';

import { startServices, type Services } from '../services/startServices';

const DIST = process.env.APP_DIST ?? path.join(__dirname, '../dist/web');

/** One player's phone with the app on it, and the servers that it talks to. */
export class Phone {
  constructor(
    readonly page: Page,
    readonly services: Services,
  ) {}

  /** Starts the app and passes the splash. A link path opens that screen. */
  async start(link = '') {
    await this.page.goto(this.services.url + link);
    if (!link) await this.page.getByText(/跳过/).tap();
  }

  async openTab(title: string) {
    await this.page.getByRole('button', { name: title }).tap();
  }

  /** Picks an account on the open login page, by its place there. */
  async pickAccount(place: number) {
    const login = this.page.frameLocator('[data-testid="account-login"]');
    await login.locator('[data-ticket]').nth(place).tap();
  }
}

interface Fixtures {
  /** The phone that the browser stands for. */
  os: 'ios' | 'android';
  services: Services;
  phone: Phone;
}

/** Each test gets a world of its own. A production build, since a test build reports nothing. */
export const test = base.extend<Fixtures>({
  os: ['ios', { option: true }],
  services: async ({ os }, use) => {
    const services = await startServices({ dist: DIST, env: 'prod', os });
    await use(services);
    await services.close();
  },
  phone: async ({ page, services }, use) => {
    await use(new Phone(page, services));
  },
});

export { expect } from '@playwright/test';
