import { test } from '@playwright/test';

import { findErrorsShown } from './errors';
import type { Control, View } from './observer';
import { Trail } from './Trail';
import { placeOf, summarize, type Walker } from './Walker';

/** More screens than any walk leaves open. */
const MOST_STEPS_HOME = 40;

const isTab = ({ testId }: Control) => testId.startsWith('app.tab.');

/** The route of the tab that is open, and whether it shows its first screen. */
function openTab() {
  const state = __navigation?.getRootState();
  const route = state?.routes[state.index];
  return { isFirstScreen: !route?.state?.index, name: route?.name };
}

/** The link that leads to the open screen, for one with parameters that a link can carry. */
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

  constructor(private readonly walker: Walker) {
    this.trail = new Trail(walker, () => undefined);
  }

  async run(): Promise<void> {
    const { trail, walker } = this;
    const stops = new Map<string, { index: number; view: View }>();
    const links = new Map<string, Set<string>>();
    await trail.replay(-1);
    for (const [index, { screen }] of walker.walk.stops.entries()) {
      walker.stop = screen;
      const view = await test.step(screen, () => trail.advance(index));
      if (!view.isSignedIn || view.dialogs.length > 0) continue;
      // Scrolling makes a stop, but no other screen.
      stops.set(view.routeKey, { index, view });
      const link = await walker.page.evaluate(linkHere);
      if (link) links.set(link.path, (links.get(link.path) ?? new Set()).add(link.query));
    }
    for (const { index, view } of stops.values()) {
      walker.stop = walker.walk.stops[index]?.screen ?? '';
      await test.step(`leave ${walker.stop}`, () => this.leave(index, view));
    }
    for (const [path, queries] of links) await this.openInTurn([...queries].map((query) => path + query));
  }

  private async leave(index: number, view: View): Promise<void> {
    const { trail, walker } = this;
    for (const way of [() => this.pressTab(index), () => this.goHome()]) {
      await walker.returnTo(view);
      const hasError = (await findErrorsShown(walker.page)).length > 0;
      // What the feature had in mind may be gone with it, so a finding counts only if it shows on the walk itself.
      if (!hasError && (await way()).length === 0) continue;
      await trail.replay(index);
      for (const finding of await way()) walker.findings.add(finding);
    }
  }

  private async pressTab(turn: number): Promise<string[]> {
    const { walker } = this;
    const { page } = walker;
    const others = (await walker.look()).controls.filter((control) => isTab(control) && !control.isOn);
    const tab = others[turn % others.length];
    if (!tab) return [];
    const press = () => page.getByTestId(tab.testId).filter({ visible: true }).click();
    await press();
    const after = await this.arrive();
    const problems = await findErrorsShown(page);
    const isLit = after.controls.some(({ isOn, testId }) => isOn && testId === tab.testId);
    if (!isLit || !tab.testId.endsWith(`.${(await page.evaluate(openTab)).name}`)) {
      problems.push(`opens ${placeOf(after)}`);
    } else {
      // What was left open in the tab is still there. A press on the lit tab leads to its start.
      await press();
      await walker.lookAtRest();
      if (!(await page.evaluate(openTab)).isFirstScreen) problems.push('does not lead to its first screen');
    }
    return walker.judge(`tab "${tab.name}"`, problems);
  }

  /** Throws away what a form asks about before it is left. */
  private async arrive(): Promise<View> {
    const { walker } = this;
    const view = await walker.lookAtRest();
    const leave = view.controls.find(({ testId }) => testId === 'commonui.unsavedChanges.leave');
    return leave ? walker.tap(leave.key) : view;
  }

  private async goHome(): Promise<string[]> {
    const { walker } = this;
    const { page } = walker;
    for (let step = 0; step < MOST_STEPS_HOME; step++) {
      const before = await walker.look();
      const hasDialog = before.dialogs.length > 0;
      if (!hasDialog && !(await page.evaluate(() => __navigation?.canGoBack()))) return [];
      const button = walker.app.byId('app.screen.back').last();
      const problems: string[] = [];
      if (!hasDialog && (await button.isVisible())) {
        await button.click({ timeout: 5000 }).catch((error: unknown) => problems.push(summarize(error)));
      } else await walker.app.systemBack();
      const after = await this.arrive();
      problems.push(...(await findErrorsShown(page)));
      if (after.fingerprint === before.fingerprint) problems.push('does nothing');
      if (after.controls.length === 0) problems.push('leads to a screen without a way on');
      if (problems.length > 0) return walker.judge(`back from ${placeOf(before)}`, problems);
    }
    return walker.judge('back', ['does not lead home']);
  }

  /** Each screen must show the same in the place of another as on a fresh start. */
  private async openInTurn([first, second]: string[]): Promise<void> {
    const { trail, walker } = this;
    if (!first || !second) return;
    const open = async (link: string) => {
      await walker.app.link(link);
      return (await walker.lookAtRest()).lines.join('\n');
    };
    await trail.replay(-1);
    const alone = await open(first);
    await open(second);
    walker.stop = first;
    if ((await open(first)) !== alone) walker.report('', 'shows something else in the place of another');
  }
}
