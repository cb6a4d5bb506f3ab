import { setTimeout as delay } from 'node:timers/promises';

import { test } from '@playwright/test';

import type { Failure, Strike } from '@sandbox/controls';

import { comesToRest } from '../../support/activity';
import { findLeaks } from '../checks';
import { BACKGROUND_OPERATIONS, POSTED_READS, SPARED_OPERATIONS } from '../exceptions';
import type { Action, View } from './observer';
import { placeOf, type Walker } from './Walker';

export const FAILURES: Record<string, Failure> = {
  '500': { kind: 'status', status: 500 },
  drop: { kind: 'drop' },
  shape: { kind: 'wrongShape' },
};

/** A refusal that is called a success. Only writes are refused so. */
const ERROR_BODY: Failure = { kind: 'status', status: 200, body: { code: 'E1', message: 'Refused on purpose.' } };

/** The back end does each write, and its answer is lost. */
export const LOST_ANSWER: Failure = { kind: 'lost' };

const RETRY = /^(try again|retry|reload)\b/i;
const SAYS_FAILURE =
  /(could|can|did|was|is|were)(n.t|.t| ?not)\b|unable|unavailable|sorry|wrong|fail|error|problem|trouble|try again/i;
const SAYS_UNSETTLED = /(can.t|cannot) tell/i;
/** As it would be said of a write that was not done. */
const SAYS_UNDONE = /\b(could|can|did|was|is|were)(n.t|.t| ?not)\b|unable|went wrong|fail|try again/i;
/** How long the app may lie idle after a failure before the walk counts as stuck. */
const PATIENCE_MS = 3000;
const RETRY_PAUSE_MS = 2000;
/** A screen may offer one for each of its cards. */
export const MAX_RETRIES = 12;

export const retryOf = ({ controls }: View) => controls.findLast(({ name }) => RETRY.test(name));

/** Takes a walk on which each operation fails the first time, and does what a member would do about it. */
export class FaultWalk {
  private readonly met = new Set<string>();
  private hasWritten = false;
  private recovery?: Promise<void>;
  private wasSignedIn = false;

  constructor(
    private readonly walker: Walker,
    private readonly failure: Failure,
  ) {}

  async run(): Promise<void> {
    // Recovering can lose the walk's place. It then starts again, and what has failed before now answers.
    while (!(await this.attempt()));
    const description = `${this.walker.starts} starts, failed: ${[...this.met].join(' ')}`;
    test.info().annotations.push({ type: 'cost', description });
    if (this.hasWritten && this.failure === FAILURES['500']) await new FaultWalk(this.walker, ERROR_BODY).run();
  }

  private arm(): Promise<void> {
    return this.walker.sandbox.failEachOnce(this.failure, [...SPARED_OPERATIONS, ...this.met]);
  }

  private async attempt(): Promise<boolean> {
    const { walker } = this;
    const metBefore = this.met.size;
    await walker.start();
    await this.arm();
    const { app, page } = walker;
    this.wasSignedIn = false;
    page.on('load', () => (this.wasSignedIn = false));
    // Runs before each of the walk's presses and waits, so the walk never outruns a failure.
    await page.addLocatorHandler(page.locator('#root'), () => this.recover().catch(() => {}), { noWaitAfter: true });

    const isDisturbed = () => this.met.size > metBefore;
    for (const { screen, go } of walker.walk.stops) {
      walker.stop = screen;
      const going = go(app);
      try {
        await Promise.race([going, this.stuck(going, isDisturbed)]);
      } catch (error) {
        await this.recover();
        if (!isDisturbed()) throw error;
        await page.removeLocatorHandler(page.locator('#root'));
        return false;
      }
      await this.recover();
    }
    return true;
  }

  private async stuck(going: Promise<unknown>, isDisturbed: () => boolean): Promise<void> {
    const ended = going.then(
      () => true,
      () => true,
    );
    while (!(await Promise.race([ended, delay(PATIENCE_MS, false)]))) {
      const idleMs = await this.walker.page.evaluate(() => __activity.idleMs()).catch(() => 0);
      if (isDisturbed() && idleMs > PATIENCE_MS) throw new Error('The walk is stuck.');
    }
  }

  private recover(): Promise<void> {
    this.recovery ??= this.meetFailures().finally(() => (this.recovery = undefined));
    return this.recovery;
  }

  private async meetFailures(): Promise<void> {
    const { walker } = this;
    let isAtRest = await comesToRest(walker.page);
    for (;;) {
      const fresh = (await walker.sandbox.strikes()).filter(({ operation }) => !this.met.has(operation));
      const strike = fresh.find(({ isRead }) => !isRead) ?? fresh[0];
      if (!strike) break;
      const view = await this.check(fresh, isAtRest);
      this.met.add(strike.operation);
      isAtRest = true;
      if (BACKGROUND_OPERATIONS.test(strike.operation)) continue;

      this.hasWritten ||= !strike.isRead && !POSTED_READS.test(strike.operation);
      const action = await walker.page.evaluate(() => __observer.lastAction);
      if (this.failure.kind === 'lost') {
        walker.report(`${strike.operation} went through`, ...(await this.checkTruth(strike, view, action)));
        continue;
      }
      const subject = `${strike.operation} failed`;
      if (!strike.isAskedAgain)
        walker.report(
          subject,
          ...(await (strike.isRead ? this.reread(strike, view, action) : this.rewrite(strike, view, action))),
        );
      if (strike.isRead) walker.report(subject, ...(await this.findStaleFailure()));
    }
    this.wasSignedIn = (await walker.look()).isSignedIn;
  }

  /** What must hold after any failure. */
  private async check(strikes: Strike[], isAtRest: boolean): Promise<View> {
    const { walker } = this;
    const view = await walker.look();
    const asked = await walker.page.evaluate(() => __observer.lastAction?.view.lines.includes('Sign Out?'));
    const problems = [
      ...(await findLeaks(walker.page)),
      ...(isAtRest ? [] : ['does not stop loading']),
      ...(view.isBlank && isAtRest ? [`leaves a blank screen (${placeOf(view)})`] : []),
      ...(this.wasSignedIn && !view.isSignedIn && !asked ? ['signs the member out'] : []),
    ];
    walker.report(`${strikes.map(({ operation }) => operation).join(', ')} failed`, ...problems);
    return view;
  }

  private async isAskedAgain({ operation }: Strike): Promise<boolean> {
    return (await this.walker.sandbox.strikes()).some((each) => each.operation === operation && each.isAskedAgain);
  }

  /** A failed read must be made again on retry, on the same press, or on reopening the screen. */
  private async reread(strike: Strike, failed: View, action?: Action): Promise<string[]> {
    const { walker } = this;
    let view = failed;
    let retries = 0;
    for (let retry = retryOf(view); retry && retries < MAX_RETRIES; retry = retryOf(view), retries++) {
      view = await walker.tap(retry.key);
      if (await this.isAskedAgain(strike)) return [];
    }
    if (retries === MAX_RETRIES) return [`retry does not ask again (${placeOf(failed)})`];
    // After a lost connection the micro apps ask by themselves, unless the walk moves on before.
    for (let waitedMs = 0; waitedMs < RETRY_PAUSE_MS; waitedMs += 500) {
      if (await this.isAskedAgain(strike)) return [];
      await delay(500);
    }

    const isFromAction = action?.view.routeKey === failed.routeKey;
    const isRepeated = isFromAction && (await this.repeat(action));
    if (await this.isAskedAgain(strike)) return [];
    // Reopening would not repeat a choice that was made in a drawer.
    if (isFromAction && !isRepeated && action.view.dialogs.length > 0) return [];

    for (const extent of ['screen', 'feature'] as const) {
      await this.reopen(failed, extent);
      if (await this.isAskedAgain(strike)) return [];
    }
    // The failure itself may have led here.
    const isFromBeneath = !isFromAction && action?.view.routes[0]?.name === failed.routes[0]?.name;
    if (action && isFromBeneath && (await this.repeat(action)) && (await this.isAskedAgain(strike))) return [];
    await walker.returnTo(failed);
    return [`offers no retry, and is not asked for again when the screen is reopened (${placeOf(failed)})`];
  }

  /** Presses the retries that are left: one part of the app may have asked again while another still shows the failure. */
  private async findStaleFailure(): Promise<string[]> {
    const { walker } = this;
    let view = await walker.look();
    for (let retry = retryOf(view), left = MAX_RETRIES; retry; retry = retryOf(view), left--) {
      // A retry may go on to a read that now fails in its turn, and is met next.
      if ((await walker.sandbox.strikes()).some(({ operation }) => !this.met.has(operation))) break;
      if (left === 0) return [`the failure stays after a retry (${placeOf(view)})`];
      view = await walker.tap(retry.key);
    }
    return [];
  }

  private async reopen(view: View, extent: 'screen' | 'feature'): Promise<void> {
    const { walker } = this;
    const screen = { ...view, dialogs: [] };
    // What the screens beneath ask for meanwhile is not this walk's concern.
    await walker.sandbox.failEachOnce(undefined);
    let now = await walker.returnTo(screen);
    const hasLeft = () =>
      extent === 'screen' ? now.routeKey !== view.routeKey : now.routes[0]?.name !== view.routes[0]?.name;
    for (let steps = 0; steps < 8 && !hasLeft(); steps++) {
      await walker.page.evaluate(() => {
        if (__navigation?.canGoBack()) __navigation.goBack();
        else __navigation?.navigate('MENU_TAB');
      });
      now = await walker.lookAtRest();
    }
    await walker.returnTo(screen);
    await this.arm();
  }

  /** A write went through without an answer. The app goes on as after a success, or says that it can't tell. */
  private async checkTruth(strike: Strike, view: View, action?: Action): Promise<string[]> {
    if (!action || POSTED_READS.test(strike.operation)) return [];
    const after = `after "${action.name}"`;
    const deeds = await this.countDeeds(strike);
    const problems = deeds > 0 ? [`${after} the app does it again by itself`] : [];
    const news = view.lines.filter((line) => !action.view.lines.includes(line));
    const claim = news.find((line) => SAYS_UNDONE.test(line));
    const isSilent = news.length === 0 && view.routeKey === action.view.routeKey;
    if (!(claim || isSilent) || news.some((line) => SAYS_UNSETTLED.test(line))) return problems;

    const isToggle = action.view.controls.some(({ isToggle: is, key }) => is && key === action.key);
    const isDoneAgain = !isToggle && (await this.repeat(action)) && (await this.countDeeds(strike)) > deeds;
    const again = isDoneAgain ? ', and a second press does it again' : '';
    if (claim) problems.push(`${after} it says "${claim}"${again}`);
    else if (isDoneAgain) problems.push(`${after} it says nothing${again}`);
    return problems;
  }

  private async countDeeds({ operation }: Strike): Promise<number> {
    return (await this.walker.sandbox.strikes()).find((each) => each.operation === operation)?.deeds ?? 0;
  }

  /** A failed write must say so, keep what was typed, and go through the second time. */
  private async rewrite(strike: Strike, failed: View, action?: Action): Promise<string[]> {
    const news = failed.lines.filter((line) => !action?.view.lines.includes(line));
    const saysSo = news.some((line) => SAYS_FAILURE.test(line));
    // The app may never read the answer whose shape is wrong, and a check made while typing may fail in silence.
    if (!action || (!saysSo && (this.failure.kind === 'wrongShape' || action.kind === 'input'))) return [];
    const after = `after "${action.name}"`;
    const hint = this.failure === ERROR_BODY ? ', refused with status 200' : '';
    if (!saysSo)
      return [
        `${after} no failure is shown (${placeOf(failed)}); new text: "${news.join(' | ').slice(0, 120)}"${hint}`,
      ];

    const retry = retryOf(failed);
    let view = retry ? await this.walker.tap(retry.key) : await this.walker.returnTo(action.view);
    if (await this.isAskedAgain(strike)) return [];
    view = await this.walker.returnTo(action.view);
    const lost = action.view.typed.filter((value) => !view.typed.includes(value));
    if (lost.length > 0) return [`${after} what was typed is lost: ${lost.join(', ')}`];
    // A confirmation closes as it is answered; the walk's next start shows that the write goes through.
    if (!(await this.repeat(action)) || (await this.isAskedAgain(strike))) return [];
    return [`${after} a second press does not send it again (${placeOf(view)})`];
  }

  /** Does the member's last action again, if its control is still there. */
  private async repeat({ key, kind, view }: Action): Promise<boolean> {
    const { page } = this.walker;
    const now = await this.walker.returnTo(view);
    const control = now.controls.find((each) => each.key === key);
    if (!control) return false;
    if (kind === 'click') {
      if (control.isToggle && control.isOn !== view.controls.find((each) => each.key === key)?.isOn)
        await this.walker.tap(key);
      await this.walker.tap(key);
      return true;
    }
    await page.evaluate((field) => {
      const node = __observer.find(field);
      node?.focus();
      if (node instanceof HTMLInputElement) node.setSelectionRange(node.value.length, node.value.length);
    }, key);
    const last = await page.evaluate(() => document.querySelector<HTMLInputElement>(':focus')?.value.at(-1) ?? '');
    await page.keyboard.press(kind === 'keydown' ? 'Enter' : 'Backspace');
    await comesToRest(page);
    if (kind === 'input') await page.keyboard.insertText(last);
    await comesToRest(page);
    return true;
  }
}
