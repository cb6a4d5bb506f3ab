/** How long a session lasts that nobody uses. */
export const INACTIVITY_LIMIT_SECONDS = 15 * 60;

let lastActivity = 0;

/** For the steps before login that only the member may go on with. Signed in, the activity monitor keeps the time. */
export const signedOutClock = {
  isOver: () => Date.now() - lastActivity >= INACTIVITY_LIMIT_SECONDS * 1000,
  /** Once the time is over, a touch may be anyone's. */
  noteActivity() {
    if (!signedOutClock.isOver()) signedOutClock.start();
  },
  start() {
    lastActivity = Date.now();
  },
};
