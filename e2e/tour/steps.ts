/*
 * Builds the `go` of a stop from small steps. A step is a function that is given the app when it
 * runs, so it can be defined once and used in several walks.
 */
import type { App } from '../support/App';

/** What a stop is made of. */
export type Step = (app: App) => Promise<unknown>;

export const steps =
  (...all: Step[]): Step =>
  async (app) => {
    // Each step is awaited before the next begins, and the first that fails ends the run. With no
    // steps it simply resolves.
    for (const step of all) await step(app);
  };

export const stop = (screen: string, ...all: Step[]) => ({ go: steps(...all), screen });

export const press =
  (english: string | RegExp, spanish: string | RegExp): Step =>
  (app) =>
    app.press(app.say(english, spanish));

/** One after another. */
export const pressIds =
  (...testIds: string[]): Step =>
  async (app) => {
    for (const testId of testIds) await app.pressId(testId);
  };

export const sees =
  (english: string, spanish: string): Step =>
  (app) =>
    app.sees(app.say(english, spanish));

export const back: Step = (app) => app.back();
