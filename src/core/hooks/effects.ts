import { type RefObject, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';

import type { Listener } from '../events/Emitter';
import { eventBus, type EventPayloads } from '../events/eventBus';
import { consoleLog } from '../utils/consoleLog';

/** Runs a memoized `effect`, and aborts its signal when it is replaced or the component unmounts. */
export function useEffectAsync(effect: (signal: AbortSignal) => Promise<unknown>): void {
  useEffect(() => {
    const controller = new AbortController();
    void effect(controller.signal);
    return () => controller.abort();
  }, [effect]);
}

/** Listens from before the first paint until the component unmounts. */
export function useEventBus<E extends keyof EventPayloads>(event: E, handler: Listener<EventPayloads[E]>): void {
  useLayoutEffect(() => eventBus.on(event, handler).remove, [event, handler]);
}

/** Calls the latest `callback` every `delay` milliseconds; runs no timer unless `delay` is positive. */
export function useInterval(callback: () => void, delay?: number | null): void {
  const onTick = useEffectEvent(callback);
  useEffect(() => {
    if (!delay || delay < 0) return undefined;
    const timer = setInterval(() => onTick(), delay);
    return () => clearInterval(timer);
  }, [delay]);
}

/** With a `name`, unmounting is reported to the console. */
export function useIsMounted(name?: string): Readonly<RefObject<boolean>> {
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
      if (name) consoleLog.warn(`${name} is unmounting!`);
    };
  }, [name]);
  return isMounted;
}

/** The value given at the previous render; absent at the first. */
export function usePrevious<T>(value: T): T | undefined {
  const previous = useRef<T>(undefined);
  useEffect(() => {
    previous.current = value;
  });
  // oxlint-disable-next-line react/refs -- the last committed render's value is the point
  return previous.current;
}
