import { buildTheme } from './buildTheme';

/** Built when it is first used, which is never under a brand of its own. */
export const defaultTheme = buildTheme([]);
