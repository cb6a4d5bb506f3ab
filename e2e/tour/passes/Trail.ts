import { settle } from '../../support/activity';
import type { App } from '../../support/App';
import type { Action, Control, View } from './observer';
import { placeOf, type Walker } from './Walker';

export const isChosen = ({ isOn, role }: Control) => isOn && /^(tab|radio|option)$/.test(role);

const signature = (view: View) =>
  JSON.stringify([placeOf(view), view.typed, view.controls.map(({ build, isOn }) => [build, isOn])]);

/** Leads from stop to stop for a pass that tries things out at each, and back to the stop after each of them. */
export class Trail {
  /** Set it to false before anything is tried. */
  isUntouched = true;
  /** The stop as the walk left it, and the action that led there. */
  private arrival?: { view: View; action?: Action };

  constructor(
    private readonly walker: Walker,
    private readonly prepare: (app: App) => void,
  ) {}

  private async go(index: number): Promise<View> {
    const { walker } = this;
    await walker.walk.stops[index]?.go(walker.app);
    await settle(walker.page);
    const action = await walker.page.evaluate(() => __observer.lastAction);
    this.arrival = { view: await walker.look(), action };
    return this.arrival.view;
  }

  /** Takes the walk anew as far as a stop; to -1 it only signs in. */
  async replay(index: number): Promise<View> {
    await this.walker.start({ prepare: this.prepare });
    this.isUntouched = true;
    this.arrival = undefined;
    for (let stop = 0; stop < index; stop++) await this.go(stop);
    return index < 0 ? this.walker.look() : this.go(index);
  }

  /** Goes on to a stop, from the start if what was tried at the one before has changed too much. */
  async advance(index: number): Promise<View> {
    if (this.isUntouched) return this.go(index);
    const { arrival, walker } = this;
    await walker.page.evaluate((id) => __observer.scrollTo(id), arrival?.view.id ?? 0);
    const now = await walker.lookAtRest();
    if (!arrival || signature(now) !== signature(arrival.view)) return this.replay(index);
    walker.page.setDefaultTimeout(5000);
    return this.go(index).catch(() => this.replay(index));
  }

  /** The cheap ways back to the stop: close what has opened, go back, open the drawer again, undo a choice. */
  async comeBack(toggle?: Control): Promise<View> {
    const { arrival, walker } = this;
    if (!arrival) return walker.look();
    const { action, view } = arrival;
    let now = await walker.returnTo(view);
    if (now.dialogs.length < view.dialogs.length && action?.kind === 'click') now = await walker.tap(action.key);
    if (placeOf(now) !== placeOf(view)) return now;

    for (const { key, isOn } of view.controls.filter((control) => isChosen(control) || control.key === toggle?.key)) {
      if (now.controls.some((control) => control.key === key && control.isOn !== isOn)) now = await walker.tap(key);
    }
    return now;
  }
}
