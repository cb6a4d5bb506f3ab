/* oxlint-disable no-console -- this is the one way to the console */

/** For code that runs before the logger exists, or below it. Everything else logs through the host's logger. */
export const consoleLog = {
  debug: (...parts: unknown[]): void => console.debug(...parts),
  info: (...parts: unknown[]): void => console.info(...parts),
  warn: (...parts: unknown[]): void => console.warn(...parts),
  error: (...parts: unknown[]): void => console.error(...parts),
};
