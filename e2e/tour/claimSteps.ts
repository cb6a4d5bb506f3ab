import type { App } from '../support/App';
import { answer } from '../support/claimSubmission';
import type { Exception } from './types';

export type Step = (app: App) => Promise<unknown>;

export const stop = (screen: string, ...steps: Step[]) => ({
  screen,
  async go(app: App) {
    for (const step of steps) await step(app);
  },
});

export const press =
  (english: string | RegExp, spanish: string | RegExp): Step =>
  (app) =>
    app.press(app.say(english, spanish));
export const sees =
  (english: string, spanish: string): Step =>
  (app) =>
    app.sees(app.say(english, spanish));
export const choose =
  (english: string, spanish: string): Step =>
  (app) =>
    answer(app, english, spanish);
export const back: Step = (app) => app.back();
export const closeDrawer: Step = press(/^Close/, /^Cerrar/);

export const UNLISTED_INSURANCE: Exception = {
  finding: /GET_COORDINATION_OF_BENEFITS_DETAILS failed: offers no retry/,
  reason: 'The insurance on file is left out on failure, and asked for whenever the answer turns to yes.',
};
