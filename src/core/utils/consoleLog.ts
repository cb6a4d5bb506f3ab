/** For code that runs before the logger exists, or below it. Everything else logs through the host's logger. */
export const consoleLog = {
  // oxlint-disable-next-line no-console -- this is the one way to the console
  warn: (...parts: unknown[]): void => console.warn(...parts),
  // oxlint-disable-next-line no-console -- this is the one way to the console
  error: (...parts: unknown[]): void => console.error(...parts),
};
