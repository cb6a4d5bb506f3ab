import type { App } from '../support/App';

interface TourStop {
  screen: string;
  /** The presses that lead here from the stop before, ending once the screen shows its data. Runs in both languages. */
  go: (app: App) => Promise<unknown>;
}

/** A finding that is accepted, by a pattern of its text. */
export interface Exception {
  finding: RegExp;
  /** The one pass in which it is accepted, such as "shape faults". */
  pass?: string;
  reason: string;
}

/** A member's path through some screens. */
export interface TourWalk {
  name: string;
  /** The demo member who signs in first. Without one the walk starts on the login screen. */
  member?: string;
  flags?: Record<string, boolean>;
  /** The routes at which forms of several steps begin. The pass `returns` takes the walks that have one. */
  forms?: string[];
  /** The routes with a form that turns its pages itself. */
  pagedForms?: string[];
  /** The routes over which a form opens in a drawer. */
  drawerForms?: string[];
  /** Part of an error that the app is meant to log on this walk. */
  expectedError?: string;
  exceptions?: Exception[];
  stops: TourStop[];
}
