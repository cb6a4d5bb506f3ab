import { expect, type FrameLocator, type Locator, type Page } from '@playwright/test';

import type { Sandbox } from '@testing/sandbox';

import { findMember, stateNamesOf } from './members';
import { isIPhone } from './phone';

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
    private readonly reducedMotion: 'no-preference' | 'reduce' | null = null,
  ) {}

  /** Picks the text of the language that the app runs in. */
  say<T>(english: T, spanish: T): T {
    return this.language === 'ES' ? spanish : english;
  }

  /** Starts the app in `language`, signed out, optionally from a link. */
  async open(path = '/'): Promise<void> {
    await this.page.addInitScript((selectedLanguage) => {
      // Only at the first start: after that the app keeps the language itself.
      const key = 'PersistentAppState/appState';
      if (window === top && !localStorage.getItem(key)) localStorage.setItem(key, JSON.stringify({ selectedLanguage }));
    }, this.language);
    await this.page.goto(path);
  }

  /** Gives the phone a biometric sensor, from the app's next start on. */
  addSensor(biometrics: 'enrolled' | 'notEnrolled' = 'enrolled'): Promise<void> {
    return this.simulate({ biometrics });
  }

  /** Changes what the browser pretends about the phone, from the app's next start on. */
  async simulate(traits: Record<string, unknown>): Promise<void> {
    await this.page.addInitScript((changes) => {
      if (window !== top) return;
      const device = JSON.parse(localStorage.getItem('simulatedDevice') ?? '{}');
      localStorage.setItem('simulatedDevice', JSON.stringify({ ...device, ...changes }));
    }, traits);
  }

  /** Starts the app, optionally from a link, and signs a demo member in. Ends on the first signed-in screen. */
  async signIn(username: string, path?: string): Promise<void> {
    // Spares every journey the login screen's entry animation.
    await this.page.emulateMedia({ reducedMotion: 'reduce' });
    await this.open(path);
    await this.logInAs(username);
    await this.page.emulateMedia({ reducedMotion: this.reducedMotion });
    await this.isSignedIn();
  }

  /** From the login screen through the hosted page, with one press on the demo member. */
  async logInAs(username: string): Promise<void> {
    await this.openHostedPage(username);
    await this.hostedPage.locator(`button[value="${username}"]`).click();
  }

  /** Makes the choices of the login screen that fit this demo member. */
  async openHostedPage(username: string): Promise<void> {
    const member = findMember(username);
    const anotherAccount = this.byId('auth.storedAccounts.anotherAccount');
    await expect(anotherAccount.or(this.byId('auth.loginSelect.signIn'))).toBeVisible();
    if (await anotherAccount.isVisible()) await anotherAccount.click();

    await this.pressId(member.state ? 'auth.loginSelect.tolva' : 'auth.loginSelect.commercial');
    if (member.state) {
      const names = stateNamesOf(member).join('|');
      await this.pressId('auth.loginSelect.state');
      await this.page.getByRole('radio', { name: new RegExp(`^(${names})($|,)`) }).click();
    }
    await this.pressId('auth.loginSelect.signIn');
  }

  get hostedPage(): FrameLocator {
    return this.byId('auth.hostedPage').frameLocator('iframe');
  }

  /** Waits until the screens before login have gone. */
  async isSignedIn(): Promise<void> {
    await expect(this.page.getByTestId('auth.login')).toHaveCount(0);
  }

  byId(testId: string | RegExp): Locator {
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

  /** The controls with this label, inside the top dialog if one is open. */
  reachable(name: string | RegExp): Locator {
    const inDialog = this.page.locator('[aria-modal="true"] *');
    const onScreen = this.page.locator('body:not(:has([aria-modal="true"])) *');
    return this.control(name).and(inDialog.or(onScreen));
  }

  /** Presses the first of them. */
  async press(name: string | RegExp): Promise<void> {
    await this.reachable(name).first().click();
  }

  /** Delivers an app path or a whole link to the running app. */
  async link(url: string): Promise<void> {
    await this.page.locator('#root').waitFor();
    await this.page.evaluate(`new Promise((resolve) => {
      __device.openLink(${JSON.stringify(url)});
      // The app follows it a frame later, and what is pressed next belongs to its screen.
      requestAnimationFrame(() => requestAnimationFrame(resolve));
      // A headless browser now and then stops drawing.
      setTimeout(resolve, 1000);
    })`);
  }

  /** Leaves the app for something else on the phone, or comes back to it. */
  async putAside(isAside = true): Promise<void> {
    await this.page.evaluate(
      (visibilityState) => {
        Object.defineProperty(document, 'visibilityState', { configurable: true, value: visibilityState });
        document.dispatchEvent(new Event('visibilitychange'));
      },
      isAside ? 'hidden' : 'visible',
    );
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

  /** Android's back button. The browser's own would first walk through the pages that a web view has shown. */
  async systemBack(): Promise<void> {
    await this.page.evaluate(() => window.dispatchEvent(new PopStateEvent('popstate')));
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

  /** Waits for the preview of a downloaded file, and closes it. */
  async closeDocument(fileName: string | RegExp): Promise<void> {
    await this.page.getByRole('dialog', { name: fileName }).getByRole('button', { name: 'Close' }).click();
  }

  /** Presses what leads to the phone's own map, and gives the address that this is sent. */
  async openMap(press: () => Promise<void>): Promise<string> {
    if (!isIPhone) {
      const [map] = await Promise.all([this.page.waitForEvent('popup'), press()]);
      await map.close();
      return map.url();
    }
    await press();
    const address = await this.text(/^A phone would now open maps:/).innerText();
    await this.press('Close');
    return address;
  }

  /** The security code that was sent last. */
  async lastCode(): Promise<string> {
    return (await this.sandbox.outbox()).find(({ code }) => code)?.code ?? '';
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
