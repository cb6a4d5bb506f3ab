import type { Unsubscribe } from '../emitter';

/** A phone's member closes what is in the way. Only the browser's twin complains. */
export const watchWait = (): Unsubscribe => () => undefined;
