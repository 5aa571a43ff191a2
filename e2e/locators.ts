import { expect, type Page } from '@playwright/test';

import { Phone } from './phone';

type Screen = Page | Phone;

const pageOf = (screen: Screen) => (screen instanceof Phone ? screen.page : screen);

export const button = (screen: Screen, name: string | RegExp) =>
  pageOf(screen).getByRole('button', { name, exact: true });

/** A whole text, on the screen in front: those under it stay mounted. */
export const text = (screen: Screen, words: string | RegExp) =>
  pageOf(screen).getByText(words, { exact: true }).filter({ visible: true });

/** The same for a part of a text. */
export const shown = (screen: Screen, words: string | RegExp) =>
  pageOf(screen).getByText(words).filter({ visible: true });

/** A tab within a screen; the bottom tabs are `phone.openTab`'s. */
export const tab = (screen: Screen, name: string) =>
  pageOf(screen)
    .getByRole('tab', { name, exact: true })
    .and(pageOf(screen).locator(':not([data-testid="tab-bar"] *)'));

export const openTab = (screen: Screen, name: string) => tab(screen, name).tap();

/** Taps a dialog's button and waits for the dialog to close. */
export async function press(screen: Screen, dialogButton: string) {
  await button(screen, dialogButton).tap();
  await expect(button(screen, dialogButton)).toHaveCount(0);
}
