const LONG_WAIT_MS = 5000;
const realSetTimeout = setTimeout;

// A log batch that waits for its next try would keep Jest from exiting.
Object.assign(globalThis, {
  setTimeout(callback: (...args: unknown[]) => void, delay = 0, ...args: unknown[]) {
    const timer: { unref?: () => void } = Object(realSetTimeout(callback, delay, ...args));
    if (delay >= LONG_WAIT_MS) timer.unref?.();
    return timer;
  },
});
