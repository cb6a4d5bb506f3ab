/*
 * Keeps a list of tasks sorted by due time, and puts its own timers on the global object so that
 * the app's waiting lands in that list. `pass` moves `now` from task to task up to a limit, while
 * `holdFor` registers real work that must settle before time may move on. Tasks due at the present
 * moment still run while such work is pending.
 */
import { setImmediate as afterMicrotasks } from 'node:timers/promises';

interface Task {
  at: number;
  /** A task with this comes again. */
  every?: number;
  id: number;
  run: () => void;
}

const FRAME_MS = 16;

/** Time that passes only while nothing else is to do, so that a minute of the app takes a moment. */
export class Clock {
  /**
   * Read before `install` replaces `Date.now`, which later adds `now` to it.
   */
  private readonly startedAt = Date.now();
  private lastId = 0;
  now = 0;
  private tasks: Task[] = [];
  private readonly outside = new Set<Promise<unknown>>();

  constructor(private readonly onError: (error: unknown) => void) {}

  /** Gives the app this clock in place of the machine's. */
  install(): void {
    const read = () => this.now;
    const bind =
      (repeats: boolean) =>
      (callback: (...args: unknown[]) => void, ms?: number, ...args: unknown[]) =>
        this.add(() => callback(...args), ms, repeats);
    // All kinds of timers share one id counter, so a single function can cancel any of them.
    const cancel = (id?: number) => void (this.tasks = this.tasks.filter((task) => task.id !== id));

    Date.now = () => Math.floor(this.startedAt + this.now);
    Object.assign(globalThis, {
      cancelAnimationFrame: cancel,
      clearImmediate: cancel,
      clearInterval: cancel,
      clearTimeout: cancel,
      nativePerformanceNow: read,
      performance: { mark: () => undefined, measure: () => undefined, now: read, timeOrigin: this.startedAt },
      requestAnimationFrame: (callback: (at: number) => void) => this.add(() => callback(this.now), FRAME_MS),
      setImmediate: (callback: (...args: unknown[]) => void, ...args: unknown[]) => this.add(() => callback(...args)),
      setInterval: bind(true),
      setTimeout: bind(false),
    });
  }

  add(run: () => void, ms = 0, repeats = false): number {
    // At least 1 ms, so a task that keeps adding itself moves time on and `pass` can reach its
    // end.
    const delay = Math.max(1, Number(ms) || 0);
    this.insert({ at: this.now + delay, every: repeats ? delay : undefined, id: ++this.lastId, run });
    return this.lastId;
  }

  /** Time stands still until `work` outside the phone is done. */
  holdFor<T>(work: Promise<T>): Promise<T> {
    // Both outcomes lead to the same deletion, so `settled` never rejects and the race in `pass`
    // can't throw. The caller gets a failure through `work` itself.
    const settled: Promise<unknown> = work.then(
      () => this.outside.delete(settled),
      () => this.outside.delete(settled),
    );
    this.outside.add(settled);
    return work;
  }

  async pass(ms: number): Promise<void> {
    const until = this.now + ms;
    for (;;) {
      // Lets pending promise callbacks run first, since they may add tasks or outside work.
      await afterMicrotasks();
      const next = this.tasks[0]?.at ?? Infinity;
      if (this.outside.size > 0 && next > this.now) await Promise.race(this.outside);
      else if (next <= until) this.runNext();
      else break;
    }
    this.now = until;
  }

  private insert(task: Task): void {
    // Goes behind tasks with the same time, so equal ones run in the order they were added.
    this.tasks.splice(this.tasks.findLastIndex(({ at }) => at <= task.at) + 1, 0, task);
  }

  private runNext(): void {
    const task = this.tasks.shift();
    if (!task) return;
    this.now = Math.max(this.now, task.at);
    // The next round is inserted before the run, under the same id, so a callback can clear its
    // own interval.
    if (task.every) this.insert({ ...task, at: this.now + task.every });
    try {
      task.run();
    } catch (error) {
      this.onError(error);
    }
  }
}
