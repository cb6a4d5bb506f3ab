import { test } from '@playwright/test';

import { findErrorsShown } from './errors';
import type { Control, View } from './observer';
import { Trail } from './Trail';
import { placeOf, summarize, type Walker } from './Walker';

/** More screens than any walk leaves open. */
const MOST_STEPS_HOME = 20;

const isTab = ({ testId }: Control) => testId.startsWith('app.tab.');

/** The route of the tab that is open, and whether it shows its first screen. */
function openTab() {
  const state = __navigation?.getRootState();
  const route = state?.routes[state.index];
  return { isFirstScreen: !route?.state?.index, name: route?.name };
}

/** The link that leads to the open screen, for one that has parameters which a link can carry. */
function linkHere(): { path: string; query: string } | undefined {
  const { name, params } = __navigation?.getCurrentRoute() ?? {};
  const path = name && __getAppUrl?.(name);
  const isOfHost = (key: string) => /^(backToPrevious|hide(Chat|TabBar))$/.test(key);
  const entries = Object.entries(params ?? {}).filter(([key, value]) => value !== undefined && !isOfHost(key));
  if (!path || entries.length === 0 || entries.some(([, value]) => typeof value !== 'string')) return undefined;
  return { path, query: `?${new URLSearchParams(Object.fromEntries(entries)).toString()}` };
}

/** Leaves every stop by a tab and by going back, and opens screens of the same kind in place of each other. */
export class WayFinder {
  private readonly trail: Trail;
  private tabsPressed = 0;
  private readonly links = new Map<string, Set<string>>();

  constructor(private readonly walker: Walker) {
    this.trail = new Trail(walker, () => undefined);
  }

  async run(): Promise<void> {
    const { trail, walker } = this;
    await trail.replay(-1);
    for (const [index, { screen }] of walker.walk.stops.entries()) {
      walker.stop = screen;
      await test.step(screen, async () => {
        const view = await trail.advance(index);
        if (!view.isSignedIn) return;
        trail.isUntouched = false;
        const link = await walker.page.evaluate(linkHere);
        if (link) this.links.set(link.path, (this.links.get(link.path) ?? new Set()).add(link.query));
        if (view.dialogs.length === 0) await this.leaveByTab(view);
        await trail.comeBack();
        await this.goHome();
        await trail.comeBack();
      });
    }
    for (const [path, queries] of this.links) await this.openInTurn([...queries].map((query) => path + query));
  }

  private async leaveByTab(view: View): Promise<void> {
    const { page } = this.walker;
    const others = view.controls.filter((control) => isTab(control) && !control.isOn);
    const tab = others[this.tabsPressed++ % others.length];
    if (!tab) return;
    const press = () => page.getByTestId(tab.testId).filter({ visible: true }).click();
    await press();
    const after = await this.walker.lookAtRest();
    const isOpen = after.controls.some(({ isOn, testId }) => isOn && testId === tab.testId);
    const problems = await findErrorsShown(page);
    if (!isOpen || !tab.testId.endsWith(`${(await page.evaluate(openTab)).name}`)) {
      problems.push(`opens ${placeOf(after)}`);
    } else {
      // What was left open in the tab is still there. A press on the lit tab leads to its start.
      await press();
      await this.walker.lookAtRest();
      if (!(await page.evaluate(openTab)).isFirstScreen) problems.push('does not lead to its first screen');
    }
    this.walker.report(`tab "${tab.name}"`, ...problems);
  }

  private async goHome(): Promise<void> {
    const { walker } = this;
    const { page } = walker;
    for (let step = 0; step < MOST_STEPS_HOME; step++) {
      const before = await walker.look();
      if (before.dialogs.length === 0 && !(await page.evaluate(() => __navigation?.canGoBack()))) return;
      const button = walker.app.byId('app.screen.back').last();
      if (before.dialogs.length === 0 && (await button.isVisible())) {
        await button.click().catch((error: unknown) => walker.report('back', summarize(error)));
      } else await walker.app.systemBack();
      const after = await walker.lookAtRest();
      const problems = await findErrorsShown(page);
      if (after.fingerprint === before.fingerprint) problems.push('does nothing');
      if (after.controls.length === 0) problems.push('leads to a screen without a way on');
      walker.report(`back from ${placeOf(before)}`, ...problems);
      if (problems.length > 0) return;
    }
    walker.report('back', 'does not lead home');
  }

  /** Each screen must show the same in the place of another as on a fresh start. */
  private async openInTurn(links: string[]): Promise<void> {
    const { walker } = this;
    const open = async (link: string) => {
      await walker.app.link(link);
      return (await walker.lookAtRest()).lines.join('\n');
    };
    if (links.length < 2) return;
    for (const [index, link] of links.slice(0, 2).entries()) {
      await this.trail.replay(-1);
      const alone = await open(link);
      await open(links[1 - index] ?? '');
      walker.stop = link;
      if ((await open(link)) !== alone) walker.report('', 'shows something else in the place of another');
    }
  }
}
