/** Runs the app's start. A phone asks for the root component as soon as the bundle ends, so there it cannot wait. */
export const launch = (start: () => void): void => start();
