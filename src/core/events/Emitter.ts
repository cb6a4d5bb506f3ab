/*
 * Delivers typed payloads to the listeners of a named event, synchronously. Every subscription is
 * an entry object of its own in a set per event that is created on first use, so a function that
 * subscribes twice runs twice, and each handle removes just its own entry. `emit` walks a copy of
 * the set but looks into the set itself before each call: a listener added meanwhile waits for the
 * next emit, and one removed meanwhile no longer runs.
 */
import { consoleLog } from '../utils/consoleLog';

export interface Subscription {
  /** May be called detached, and more than once. */
  remove: () => void;
}

export type Listener<TPayload> = (payload: TPayload) => void;

/**
 * Lets an event be emitted without a payload where its type admits `undefined`, and demands one
 * everywhere else.
 */
type PayloadArguments<TPayload> = undefined extends TPayload ? [payload?: TPayload] : [payload: TPayload];

interface Entry<TPayload> {
  listener: Listener<TPayload>;
}

/** Publish and subscribe over a table from event name to payload type. */
export class Emitter<TPayloads> {
  private readonly entries: { [E in keyof TPayloads]?: Set<Entry<TPayloads[E]>> } = {};

  /** Runs the listeners in the order they subscribed, before it returns. One that throws doesn't stop the rest. */
  emit<E extends keyof TPayloads>(event: E, ...payload: PayloadArguments<TPayloads[E]>): void;
  emit<E extends keyof TPayloads>(event: E, payload: TPayloads[E]): void;
  emit<E extends keyof TPayloads>(event: E, payload: TPayloads[E]): void {
    const entries = this.entriesOf(event);
    for (const entry of Array.from(entries)) {
      try {
        if (entries.has(entry)) entry.listener(payload);
      } catch (error) {
        consoleLog.error(`A listener of ${String(event)} failed`, error);
      }
    }
  }

  on<E extends keyof TPayloads>(event: E, listener: Listener<TPayloads[E]>): Subscription {
    const entries = this.entriesOf(event);
    const entry = { listener };
    entries.add(entry);
    return { remove: () => void entries.delete(entry) };
  }

  addListener<E extends keyof TPayloads>(event: E, listener: Listener<TPayloads[E]>): Subscription {
    return this.on(event, listener);
  }

  once<E extends keyof TPayloads>(event: E, listener: Listener<TPayloads[E]>): Subscription {
    // Removed before the listener runs, so that emitting the same event from inside it doesn't
    // call it again. The set holds this wrapper and `off` compares listeners by identity, so
    // cancel through the returned subscription.
    const subscription = this.on(event, (payload) => {
      subscription.remove();
      listener(payload);
    });
    return subscription;
  }

  off<E extends keyof TPayloads>(event: E, listener: Listener<TPayloads[E]>): void {
    const entries = this.entriesOf(event);
    for (const entry of entries) {
      if (entry.listener === listener) entries.delete(entry);
    }
  }

  private entriesOf<E extends keyof TPayloads>(event: E): Set<Entry<TPayloads[E]>> {
    return (this.entries[event] ??= new Set());
  }
}
