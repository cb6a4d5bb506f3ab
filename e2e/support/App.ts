import { expect, type Locator, type Page } from '@playwright/test';

import type { Sandbox } from '@testing/sandbox';

export type Language = 'EN' | 'ES';

const PRESSABLE_ROLES = [
  'button',
  'link',
  'tab',
  'menuitem',
  'radio',
  'checkbox',
  'switch',
  'option',
  'combobox',
] as const;

/** The app as a member handles it. Screens further down a stack stay in the page, so only what is visible counts. */
export class App {
  language: Language = 'EN';

  constructor(
    readonly page: Page,
    readonly sandbox: Sandbox,
  ) {}

  /** Picks the text of the language that the app runs in. */
  say<T>(english: T, spanish: T): T {
    return this.language === 'ES' ? spanish : english;
  }

  /** Starts the app, signed out, optionally from a link. */
  async open(path = '/'): Promise<void> {
    await this.page.goto(path);
  }

  /** Signs in through the hosted page with one press on the demo member. */
  async signIn(username: string): Promise<void> {
    await this.open();
    await this.press(this.say('Log in', 'Iniciar sesión'));
    await this.page.frameLocator('iframe').locator(`button[value="${username}"]`).click();
  }

  byId(testId: string): Locator {
    return this.page.getByTestId(testId).filter({ visible: true });
  }

  text(text: string | RegExp): Locator {
    return this.page.getByText(text).filter({ visible: true });
  }

  /** A control by the label that a screen reader speaks. */
  control(name: string | RegExp): Locator {
    return PRESSABLE_ROLES.map((role) => this.page.getByRole(role, { name }))
      .reduce((all, next) => all.or(next))
      .filter({ visible: true });
  }

  /** Presses the first control with this label, inside the top dialog if one is open. */
  async press(name: string | RegExp): Promise<void> {
    const inDialog = this.page.locator('[aria-modal="true"] *');
    const onScreen = this.page.locator('body:not(:has([aria-modal="true"])) *');
    await this.control(name).and(inDialog.or(onScreen)).first().click();
  }

  /** Delivers an app path or a whole link to the running app. */
  async link(url: string): Promise<void> {
    await this.page.evaluate(`__device.openLink(${JSON.stringify(url)})`);
  }

  async tab(name: string | RegExp): Promise<void> {
    await this.page.getByRole('tab', { name }).filter({ visible: true }).last().click();
  }

  /** Opens the More tab and, given a label, that entry of it. */
  async menu(entry?: string | RegExp): Promise<void> {
    await this.pressId('app.tab.MENU_TAB');
    if (entry) await this.byId('app.moreMenu').getByRole('link', { name: entry }).first().click();
  }

  /** Presses the back button of the screen's header. */
  async back(): Promise<void> {
    await this.pressId('app.screen.back');
  }

  async signOut(): Promise<void> {
    await this.menu();
    await this.pressId('app.signOut');
    await this.page
      .locator('[aria-modal="true"]')
      .getByRole('button', { name: /^(Yes|Sí)$/ })
      .click();
    await expect(this.byId('app.tab.MENU_TAB')).toHaveCount(0);
  }

  async pressId(testId: string): Promise<void> {
    await this.byId(testId).first().click();
  }

  async fill(label: string | RegExp, value: string): Promise<void> {
    await this.page.getByRole('textbox', { name: label }).filter({ visible: true }).first().fill(value);
  }

  async sees(text: string | RegExp): Promise<void> {
    await expect(this.text(text).first()).toBeVisible();
  }

  async doesNotSee(text: string | RegExp): Promise<void> {
    await expect(this.text(text)).toHaveCount(0);
  }
}
