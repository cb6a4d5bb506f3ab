import { createEmitter, type Unsubscribe } from '@platform/emitter';

/** A value that can be read at any time and followed: a new subscriber is handed the current value at once. */
export class BehaviorSubject<Value> {
  private readonly changes = createEmitter<Value>();

  constructor(private value: Value) {}

  getValue(): Value {
    return this.value;
  }

  next(value: Value): void {
    this.value = value;
    this.changes.emit(value);
  }

  subscribe(listener: (value: Value) => void): Unsubscribe {
    const unsubscribe = this.changes.subscribe(listener);
    listener(this.value);
    return unsubscribe;
  }
}

/** Resolves once the subject has a value that is waited for. */
export function waitForValue<Value>(subject: BehaviorSubject<Value>, isDue: (value: Value) => boolean): Promise<Value> {
  return new Promise((resolve) => {
    const unsubscribe = subject.subscribe((value) => {
      if (!isDue(value)) return;
      resolve(value);
      // The first call comes while subscribing.
      queueMicrotask(() => unsubscribe());
    });
  });
}
