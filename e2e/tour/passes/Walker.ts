import type { BrowserContext, Page } from '@playwright/test';

import type { Sandbox } from '@testing/sandbox';

import { comesToRest, settle } from '../../support/activity';
import { App, type Language } from '../../support/App';
import { emptyPhone, openPage } from '../../support/phone';
import { EXCEPTIONS } from '../exceptions';
import type { TourWalk } from '../types';
import { watchDrawings } from './drawings';
import { installObserver, type View } from './observer';

export interface Setup {
  language?: Language;
  /** Readies each page before the app starts in it. */
  prepare?: (app: App) => Promise<unknown> | void;
}

export const routeOf = ({ routes }: View) => routes.map(({ name }) => name).join('/');

/** The screen and the dialogs over it. */
export const placeOf = (view: View) => [routeOf(view), ...view.dialogs.map(({ id }) => id)].join(' > ');

/** The first line of a failure, with what it was waiting for. */
export function summarize(error: unknown): string {
  const lines = String(error)
    // oxlint-disable-next-line no-control-regex -- the colors of a terminal
    .replace(/\u001b\[\d+m/g, '')
    .split('\n');
  const detail =
    lines.findLast((line) => /intercepts|outside of/.test(line)) ?? lines.find((line) => /waiting for/.test(line));
  return `${lines[0]} ${
    detail
      ?.replace(/ (?!data-testid|aria-label)[\w-]+="[^"]*"/g, '')
      .trim()
      .slice(0, 200) ?? ''
  }`;
}

/** Takes one walk, as often from its start as a pass needs, and collects what the pass finds. */
export class Walker {
  readonly findings = new Set<string>();
  /** The stop that is being reached or inspected. */
  stop = 'Start';
  starts = 0;
  private current?: App;

  constructor(
    readonly walk: TourWalk,
    readonly context: BrowserContext,
    readonly sandbox: Sandbox,
    private readonly pass: string,
  ) {}

  get app(): App {
    if (!this.current) throw new Error('The walk has not started.');
    return this.current;
  }

  get page(): Page {
    return this.app.page;
  }

  /** Words the problems as findings, without those that are accepted. */
  judge(subject: string, problems: string[]): string[] {
    const exceptions = [...EXCEPTIONS, ...(this.walk.exceptions ?? [])];
    return problems
      .map((problem) => [this.stop, subject, problem].filter(Boolean).join(': '))
      .filter((text) => !exceptions.some(({ finding, pass = this.pass }) => pass === this.pass && finding.test(text)));
  }

  report(subject: string, ...problems: string[]): void {
    for (const finding of this.judge(subject, problems)) this.findings.add(finding);
  }

  /** Starts the app on a new phone and a new back end, and signs the walk's member in. */
  async start({ language = 'EN', prepare }: Setup = {}): Promise<void> {
    const { flags, member } = this.walk;
    if (this.starts++ > 0) await Promise.all([emptyPhone(this.context, this.sandbox.url), this.sandbox.reset()]);

    this.current = new App(await openPage(this.context), this.sandbox);
    await this.page.addInitScript(installObserver);
    await this.page.addInitScript(watchDrawings);
    this.app.language = language;
    await this.app.simulate({ animations: false });
    await prepare?.(this.app);
    if (member && flags) await this.sandbox.setFlags(member, flags);
    await (member ? this.app.signIn(member) : this.app.open());
    if (member) await settle(this.page);
  }

  look(): Promise<View> {
    return this.page.evaluate(() => __observer.look());
  }

  async lookAtRest(): Promise<View> {
    await comesToRest(this.page);
    return this.look();
  }

  /** Presses a control without a pointer, so that it does not count as the walk's own action. */
  async tap(key: string): Promise<View> {
    await this.page.evaluate((control) => __observer.find(control)?.click(), key);
    return this.lookAtRest();
  }

  /** Closes the dialogs that have opened since `view`, and goes back to its screen. */
  async returnTo(view: View): Promise<View> {
    let now = await this.look();
    const hasNewDialog = () =>
      now.dialogs.some(
        ({ id, label }, index) => id !== view.dialogs[index]?.id && label !== view.dialogs[index]?.label,
      );
    for (let tries = 0; tries < 4 && (hasNewDialog() || now.routeKey !== view.routeKey); tries++) {
      if (hasNewDialog()) await this.page.evaluate(() => __observer.closeDialog());
      else await this.page.evaluate((id) => __observer.navigateTo(id), view.id);
      now = await this.lookAtRest();
    }
    return now;
  }
}
