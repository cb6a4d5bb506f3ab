export type UncaughtErrorHandler = (error: unknown, isFatal?: boolean) => void;

/** Puts a handler in front of the runtime's own. A browser has no such handler, and nothing happens there. */
export function interceptUncaughtErrors(wrap: (previous: UncaughtErrorHandler) => UncaughtErrorHandler): void {
  if (typeof ErrorUtils !== 'undefined') ErrorUtils.setGlobalHandler(wrap(ErrorUtils.getGlobalHandler()));
}
