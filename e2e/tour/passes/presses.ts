/*
 * Goes through the stops in order and presses each control that is due, comparing the page before
 * and after to tell whether anything happened. The trail brings the app to a stop and back to it
 * after a press, and knows whether the app is still untouched. What was pressed is remembered
 * across stops, so a control met again in the same place is skipped. Some controls are then
 * pressed twice in a row, to see what the second press does.
 */
import { type FileChooser, test } from '@playwright/test';

import { comesToRest } from '../../support/activity';
import type { App } from '../../support/App';
import { recordVisits, type Reached } from './coverage';
import { findErrorsShown, watchErrors } from './errors';
import { startListening } from './hearing';
import { findNamesakes } from './names';
import type { Control, View } from './observer';
import { changeOfHands, pressTwice, writesSince } from './secondPress';
import { isChosen, Trail } from './Trail';
import { placeOf, summarize, type Walker } from './Walker';

const ANALYTICS = /\/(public\/logs|personalization\/(events|interactions|impressions))$/;
const LEAVES = /^(back|close|cancel)\b|^app\.screen\.back$|^drawerClosebutton$/i;
const RESETS = /^(reset|clear)\b/i;
/** From this many on, rows that are built alike are left once the first two have led to the same place. */
const LONG_RUN = 4;

const leaves = ({ name, testId }: Control) => LEAVES.test(name) || LEAVES.test(testId);
const describe = ({ name, role, testId }: Control) => `${role} "${name}"${testId && ` (${testId})`}`;

/** Presses every control at every stop of a walk, by keyboard where a finger reaches it. */
export class Presser {
  /**
   * Holds place and key of each control, and also the changes that have had their double press.
   */
  private readonly pressed = new Set<string>();
  private readonly endedRuns = new Set<string>();
  private readonly reached: Reached[] = [];
  /** Requests, file choosers and downloads so far. */
  private outsideEffects = 0;
  private errors: string[] = [];
  private picker?: FileChooser;
  private readonly trail: Trail;

  constructor(private readonly walker: Walker) {
    this.trail = new Trail(walker, (app) => this.prepare(app));
  }

  async run(): Promise<void> {
    const { trail, walker } = this;
    const stops: View[] = [];
    await trail.replay(-1);
    for (const [index, { screen }] of walker.walk.stops.entries()) {
      walker.stop = screen;
      await test.step(screen, async () => {
        const view = await trail.advance(index);
        stops.push(view);
        walker.report('', ...(await walker.page.evaluate(findNamesakes)));
        await this.pressAll(index, view);
      });
    }
    recordVisits(walker.walk, stops, this.reached);
    test
      .info()
      .annotations.push({ type: 'cost', description: `${this.pressed.size} presses, ${walker.starts} starts` });
  }

  private prepare({ page }: App): void {
    const count = () => this.outsideEffects++;
    // Requests that only log or measure are not counted, or a button that does nothing else would
    // seem to work.
    page.on('request', (request) => ANALYTICS.test(new URL(request.url()).pathname) || count());
    page.on('download', count).on('filechooser', (picker) => {
      count();
      this.picker = picker;
    });
    page.on('popup', (popup) => void popup.close());
    watchErrors(page, this.walker.walk, (error) => this.errors.push(error));
  }

  private async pressAll(index: number, view: View): Promise<void> {
    const { trail, walker } = this;
    const outcomes = new Map<string, string[]>();
    // The tab bar is the same everywhere, and is pressed from the menu.
    const isMenu = view.routes[0]?.name === 'MENU_TAB';
    const controls = view.controls.filter((each) => !isChosen(each) && (isMenu || !each.testId.startsWith('app.tab.')));
    const idOf = (name: string) => `${placeOf(view)} ${name}`;
    // In a list of five rows built alike, the first two are pressed. If both lead to the same
    // place, the other three are left.
    const isLong = (control: Control) => controls.filter(({ build }) => build === control.build).length >= LONG_RUN;
    const isDue = (control: Control) =>
      !this.pressed.has(idOf(control.key)) && !(isLong(control) && this.endedRuns.has(idOf(control.build)));
    let now = view;
    // Reads the latest value of now, so its answer changes with each press or replay.
    const isThere = ({ key }: Control) =>
      placeOf(now) === placeOf(view) && now.controls.some((each) => each.key === key && !isChosen(each));

    for (let due = controls.filter(isDue); due[0]; due = due.filter(isDue)) {
      // What leaves the stop comes last, since the way back from it is the dearest.
      const control = due.find((each) => isThere(each) && !leaves(each)) ?? due.find(isThere) ?? due[0];
      // Marked before the control is looked for, so that one which cannot be found again is
      // reported once and the loop still ends.
      this.pressed.add(idOf(control.key));
      if (!isThere(control)) now = await trail.replay(index);
      if (!isThere(control)) {
        walker.report(describe(control), 'is not there when the walk is taken again');
        continue;
      }

      const wasUntouched = trail.isUntouched;
      const startedAt = Date.now();
      let { after, next, problems } = await this.press(control);
      // An earlier press may be to blame, so a finding counts only if it shows on its own.
      if (!wasUntouched && walker.judge(describe(control), problems).length > 0) {
        // Pressed again from a fresh replay, and the second result replaces the first.
        await trail.replay(index);
        ({ after, next, problems } = await this.press(control));
      }
      walker.report(describe(control), ...problems);
      this.reached.push({ by: `${walker.stop}: ${describe(control)}`, view: after });
      const run = [...(outcomes.get(control.build) ?? []), placeOf(after)];
      outcomes.set(control.build, run);
      // Decided once, at the second press: two different places leave the run open for good.
      if (run.length === 2 && run[0] === run[1]) this.endedRuns.add(idOf(control.build));

      const change = changeOfHands(control, next);
      const isDueTwice = change !== undefined && !this.pressed.has(change);
      // Read before the way back, so that requests made on that way are not among them.
      const sent = isDueTwice ? await writesSince(walker, startedAt) : [];
      now = await trail.comeBack(control.isToggle ? control : undefined);
      if (!isDueTwice) continue;
      this.pressed.add(change);
      if (!isThere(control)) now = await trail.replay(index);
      // The double press does not go through press, which otherwise clears this.
      trail.isUntouched = false;
      walker.report(describe(control), ...(await pressTwice(walker, control, sent)));
      await this.closePicker();
      now = await trail.comeBack(control.isToggle ? control : undefined);
    }
  }

  /** The next one would wait for it. */
  private async closePicker(): Promise<void> {
    await this.picker?.element().dispatchEvent('cancel');
    this.picker = undefined;
  }

  private async press(control: Control): Promise<{ after: View; next?: Control; problems: string[] }> {
    const { page } = this.walker;
    const { key, name } = control;
    // A reset may have nothing to undo, so the last choice that is still off is turned on first.
    if (RESETS.test(name)) {
      const choice = (await this.walker.look()).controls.findLast(
        ({ isOn, role }) => !isOn && /radio|checkbox/.test(role),
      );
      if (choice) await this.walker.tap(choice.key);
    }
    // Must come before the view is taken: scroll offsets are part of the fingerprint, and bringing
    // the control into sight would otherwise pass for an effect.
    const handle = await page.evaluateHandle((id) => __observer.show(id), key);
    const element = handle.asElement();
    const isField = await handle.evaluate((node) => {
      // A field that already had the focus could not gain it by the click, and would seem to do
      // nothing.
      if (document.activeElement === node) node?.blur();
      // A missing node is treated as a field, so that Enter is not sent to whatever has the focus.
      return !node || node.matches('input, textarea, select');
    });
    const problems: string[] = [];
    const onFailure = (error: unknown) => void problems.push(`cannot be pressed: ${summarize(error)}`);
    const before = await this.walker.lookAtRest();
    if (!isField) {
      // A trial runs the checks of a click without clicking. It finds a control that is covered or
      // disabled, though the press itself is made by keyboard.
      await element?.click({ timeout: 3000, trial: true }).catch(onFailure);
      // Anew, since a picture that has loaded meanwhile may have had it drawn again.
      await page.evaluate((id) => __observer.find(id)?.focus(), key);
    }
    const { x = 0, y = 0, width = 0, height = 0 } = (await element?.boundingBox()) ?? {};
    const findUnheard = await startListening(page, control, before);
    // The count before the press; a higher one afterwards is an effect even if the page looks the
    // same.
    const { outsideEffects } = this;
    this.errors = [];
    this.picker = undefined;
    this.trail.isUntouched = false;

    if (isField) await element?.click({ timeout: 3000 }).catch(onFailure);
    else await page.keyboard.press('Enter');
    if (!(await comesToRest(page))) problems.push('does not stop loading');
    const after = await this.walker.look();
    // On a phone the shell catches a second press while a screen slides in.
    const isSlidingIn = after.routeKey !== before.routeKey;
    // The middle of where the control was before the press. At x 100 with a width of 40 this is
    // 120, and next is whatever control lies there now, perhaps the same one.
    const place = [x + width / 2, y + height / 2] as const;
    const next = isSlidingIn ? undefined : await page.evaluate(([left, top]) => __observer.at(left, top), place);

    // Bringing a wheel's row into view has already chosen it.
    const isTurnedTo = before.controls.some((each) => each.key === key && isChosen(each));
    const hasEffect =
      isTurnedTo ||
      after.fingerprint !== before.fingerprint ||
      this.outsideEffects > outsideEffects ||
      (after.focusedField >= 0 && after.focusedField !== before.focusedField);
    if (!hasEffect) problems.push('does nothing');
    if (after.isBlank) problems.push(`leads to a blank screen (${placeOf(after)})`);
    problems.push(...(await findUnheard(after)));
    await this.closePicker();
    return { after, next, problems: [...problems, ...this.errors, ...(await findErrorsShown(page))] };
  }
}
