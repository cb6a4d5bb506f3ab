import { test } from '@playwright/test';
import type { NavigationState, PartialState } from '@react-navigation/native';

import { settle } from '../../support/activity';
import { POSTED_READS } from '../exceptions';
import type { Control, View } from './observer';
import { summarize, type Walker } from './Walker';

interface Step {
  key: string;
  name: string;
  /** The controls that led on from it. */
  wayOn?: string[];
}

/** Runs in the page: the open steps of the form that began at one of these routes, the first of them first. */
function findSteps(forms: string[]): Step[] {
  function stepsOf(state?: NavigationState | PartialState<NavigationState>): Step[] {
    if (!state) return [];
    const { routes, index = routes.length - 1 } = state;
    const first = routes.findIndex(({ name }) => forms.includes(name));
    if (first < 0) return stepsOf(routes[index]?.state);
    return routes
      .slice(first, index + 1)
      .map(({ key = '', name }) => ({ key, name, wayOn: __observer.lastPresses[key] }));
  }
  return stepsOf(__navigation?.getRootState());
}

/** What a member has given, and reads of it. */
const answersIn = ({ controls, lines, typed }: View) => [
  ...typed.map((text) => `"${text}"`),
  ...controls.filter(({ isOn, role }) => isOn && /radio|checkbox|switch/.test(role)).map(({ name }) => `(${name})`),
  ...lines.map((line) => line.replace(/\p{Co}/gu, '').trim()).filter(Boolean),
];

// A form can also turn its pages within one screen.
const PREVIOUS_PAGE = /^(Previous|Back to the previous step)$/;
const NEXT_PAGE = /^(Next|Continue)$/;

// A security code works once.
const ONE_WAY = /VALIDATE_ONE_TIME_PASSWORD$/;

const findKey = ({ controls }: View, label: RegExp) => controls.find(({ name }) => label.test(name))?.key;

const nameOf = ({ routes }: View) => routes.at(-1)?.name ?? '';

const without = (list: string[], others: string[]) => list.filter((each) => !others.includes(each));

/** Without what differs from one run to the next: moments, random ids and the sizes of samples. */
const toText = (body: unknown) =>
  (typeof body === 'string' ? body : JSON.stringify(body))
    .replace(/\d{4}-\d\d-\d\dT[\d:.]+(Z|[+-]\d\d:\d\d)?/g, '')
    .replace(/[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}|"size":\d+/g, '');

/** Takes a walk as it is, and again with a step back and on at every stop, and compares what is shown and sent. */
export class Returner {
  private readonly seen = new Set<string>();

  constructor(private readonly walker: Walker) {}

  async run(): Promise<void> {
    const expected = await this.take();
    const actual = await this.take((screen) => this.goBackAndOn(screen));
    this.walker.stop = 'Sent';
    for (const operation of new Set([...expected.keys(), ...actual.keys()])) {
      const [once, again] = [expected.get(operation) ?? [], actual.get(operation) ?? []];
      if (once.length !== again.length && !POSTED_READS.test(operation)) {
        this.walker.report(operation, `is sent ${again.length} times in place of ${once.length}`);
      }
      if (once.at(-1) !== again.at(-1)) {
        this.walker.report(
          operation,
          `sends ${again.at(-1)?.slice(0, 1500)} in place of ${once.at(-1)?.slice(0, 1500)}`,
        );
      }
    }
  }

  /** Gives what was written to the back ends, by operation. */
  private async take(atStop?: (screen: string) => Promise<void>): Promise<Map<string, string[]>> {
    const { walker } = this;
    await walker.start();
    const { length: signInRequests } = await walker.sandbox.requests();
    for (const { go, screen } of walker.walk.stops) {
      walker.stop = screen;
      await test.step(screen, () => go(walker.app));
      await settle(walker.page);
      if (atStop) await test.step(`return to ${screen}`, () => atStop(screen));
    }
    const sent = new Map<string, string[]>();
    for (const { body, isRead, operations } of (await walker.sandbox.requests()).slice(signInRequests)) {
      const operation = operations.join();
      // A log entry tells when and where it was written, and each login has codes of its own.
      if (!isRead && body && !/^(LOG|\w+_LOGIN)$/.test(operation))
        sent.set(operation, [...(sent.get(operation) ?? []), toText(body)]);
    }
    return sent;
  }

  private async goBackAndOn(screen: string): Promise<void> {
    const { seen, walker } = this;
    const { page } = walker;
    const top = await walker.look();
    const steps = await page.evaluate(findSteps, walker.walk.forms ?? []);
    const firstNew = steps.findIndex(({ key }) => !seen.has(key));
    if (top.dialogs.length > 0) {
      if (walker.walk.drawerForms?.includes(nameOf(top))) await this.reopenDrawer(screen, top);
      return;
    }
    if (walker.walk.pagedForms?.includes(nameOf(top))) await this.turnPageBackAndOn(screen, top);
    if (firstNew < 0 || steps.length < 2) return;

    // From the step before those that are new, so that each of them is entered again.
    const from = Math.max(firstNew - 1, steps.slice(0, -1).findLastIndex(({ name }) => ONE_WAY.test(name)) + 1);
    const views = [top];
    for (let index = steps.length - 1; index > from; index--) {
      await walker.app.systemBack();
      views.unshift(await walker.lookAtRest());
    }
    for (const [index, { wayOn }] of steps.slice(from, -1).entries()) {
      const { name = '' } = steps[from + index + 1] ?? {};
      const before = views[index + 1];
      let now = await this.press(wayOn);
      // A step that had made way for the next one is back.
      for (let tries = 0; tries < 2 && nameOf(now) !== name; tries++) {
        now = await this.press(await page.evaluate((route) => __observer.lastPresses[route], nameOf(now)));
      }
      if (!before) continue;
      this.compare(`${screen}, ${name}`, now, before);
      await this.tickAgain(now, before);
    }
    for (const { key } of await page.evaluate(findSteps, walker.walk.forms ?? [])) seen.add(key);
  }

  private async turnPageBackAndOn(screen: string, before: View): Promise<void> {
    const previous = findKey(before, PREVIOUS_PAGE);
    if (!previous) return;
    const next = findKey(await this.walker.tap(previous), NEXT_PAGE);
    this.compare(`${screen}, page`, await this.press(next ? [next] : undefined), before);
  }

  private async reopenDrawer(screen: string, before: View): Promise<void> {
    // One without fields tells what has become of them.
    if (!before.controls.some(({ role }) => role === 'input')) return;
    const [opener = ''] =
      (await this.walker.page.evaluate((key) => __observer.lastPresses[key], before.routeKey)) ?? [];
    await this.walker.app.systemBack();
    await this.walker.lookAtRest();
    this.compare(`${screen}, drawer`, await this.press([opener]), before);
  }

  private compare(stop: string, now: View, before: View): void {
    const [shown, given] = [answersIn(now), answersIn(before)];
    this.walker.stop = stop;
    const differences = { has: without(shown, given), lacks: without(given, shown) };
    for (const [verb, answers] of Object.entries(differences)) {
      if (answers.length > 0) this.walker.report('', `${verb} ${answers.join(' | ').slice(0, 300)}`);
    }
  }

  /** A certification is taken back whenever its step is left, and the way on waits for it. */
  private async tickAgain(now: View, before: View): Promise<void> {
    const isTicked = ({ isOn, role }: Control) => isOn && role === 'checkbox';
    const ticked = now.controls.filter(isTicked).map(({ key }) => key);
    for (const { key } of before.controls.filter(isTicked)) if (!ticked.includes(key)) await this.walker.tap(key);
  }

  private async press(wayOn: string[] = ['']): Promise<View> {
    for (const control of wayOn) {
      // A button can be busy, or wait for the back end.
      await this.walker.page
        .waitForFunction((key) => __observer.find(key), control, { timeout: 10_000 })
        .catch((error: unknown) => this.walker.report(`way on "${control}"`, summarize(error)));
      await this.walker.tap(control);
    }
    return this.walker.look();
  }
}
