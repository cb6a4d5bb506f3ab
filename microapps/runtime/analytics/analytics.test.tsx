/*
 * Checks the analytics parts one by one: the queue and the renaming in the decorated handler, the
 * mapping of each tenant with its fallback, and the properties gathered on the way from a
 * component to the handler. The first two are called as plain functions, the rest is rendered,
 * once with a provider and once without.
 */
import { render, renderHook } from '@testing-library/react-native';
import { type ReactNode, useEffect } from 'react';

import { AnalyticsPropsProvider, AnalyticsProvider, useMetrics } from './AnalyticsContext';
import { createDecoratedAnalyticsHandler } from './decoratedHandler';
import { createTenantAnalyticsMapping } from './tenantMapping';
import type { AnalyticsEvent, AnalyticsMapping } from './types';

/**
 * A timer fires only after the promise callbacks already waiting, so by then the queued events are
 * sent and their failures logged.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 0));

test('events wait for the mapping, and reach the host under its own names', async () => {
  const { promise, resolve } = Promise.withResolvers<AnalyticsMapping>();
  const failure = jest.spyOn(console, 'error').mockImplementation();
  // Fails for one host name only, to show that a failed event does not hold up those behind it.
  const handle = jest.fn(async ({ event }: AnalyticsEvent) => {
    if (event === 'hostBroken') throw new Error('offline');
  });
  const handler = createDecoratedAnalyticsHandler(promise, { handle, webIntegrationMode: 'events' });

  // While the mapping is pending, handle only queues the event and resolves. If it waited for the
  // mapping, this loop would never end, because resolve is called after it.
  for (const event of ['broken', 'unknown', 'open']) await handler.handle({ event, data: {} });
  expect(handle).not.toHaveBeenCalled();
  resolve({ broken: 'hostBroken', open: 'hostOpen' });
  await settle();
  // The event 'unknown' has no host name and is dropped; the other two keep the order in which
  // they came.
  expect(handle.mock.calls.map(([{ event }]) => event)).toEqual(['hostBroken', 'hostOpen']);
  expect(failure).toHaveBeenCalledWith('Failed to track analytics event:', expect.any(Error));

  await handler.handle({ event: 'open', data: { id: 1 } });
  expect(handle).toHaveBeenLastCalledWith({ event: 'hostOpen', data: { id: 1 } });
  // Once the mapping is there, the caller waits for the host and sees its failure. For a queued
  // event the caller's promise has long been resolved, so its failure could only be logged.
  await expect(handler.handle({ event: 'broken', data: {} })).rejects.toThrow('offline');
  expect(handler.webIntegrationMode).toBe('events');
});

test('a tenant without a mapping gets the default, with one warning', async () => {
  const warning = jest.spyOn(console, 'warn').mockImplementation();
  const defaultMapping = { open: 'a', close: 'b' };
  const tenants = { own: async () => ({ analyticsMapping: { open: 'c' } }) };
  const getMapping = createTenantAnalyticsMapping({ defaultMapping, tenants });

  // The tenant's module names only 'open', so 'close' comes from the default.
  await expect(getMapping('own')).resolves.toEqual({ open: 'c', close: 'b' });
  await expect(getMapping('other')).resolves.toBe(defaultMapping);
  await expect(getMapping('other')).resolves.toBe(defaultMapping);
  // The fallback is remembered like a loaded mapping: the second request for 'other' neither tries
  // again nor warns again.
  expect(warning).toHaveBeenCalledTimes(1);
  expect(warning).toHaveBeenCalledWith('Failed to load analytics mapping for tenant other:', expect.any(Error));
});

test('an event carries its type, its component and what the screens around it share', async () => {
  const handle = jest.fn(async () => {});
  function Card() {
    const { trackState } = useMetrics('Card');
    // The effect sends a componentName and a type of its own to show that both get overwritten.
    useEffect(() => void trackState('shown', { a: 3, componentName: 'Other', type: 'action' }), [trackState]);
    return null;
  }
  await render(
    <AnalyticsProvider handler={{ handle }}>
      <AnalyticsPropsProvider analyticsProperties={{ a: 1, b: 1 }}>
        <AnalyticsPropsProvider analyticsProperties={{ b: 2, c: 2 }}>
          <Card />
        </AnalyticsPropsProvider>
      </AnalyticsPropsProvider>
    </AnalyticsProvider>,
  );
  // The providers give a: 1, b: 2 and c: 2, where the inner b replaces the outer one. The event
  // then raises a to 3, useMetrics sets 'Card', and trackState sets 'state'.
  expect(handle.mock.calls).toEqual([
    [{ event: 'shown', data: { a: 3, b: 2, c: 2, componentName: 'Card', type: 'state' } }],
  ]);
});

test('without a provider, tracking does nothing', async () => {
  // Passes the children through without a provider, so the hook falls back on the context's
  // default value.
  const wrapper = ({ children }: { children: ReactNode }) => children;
  const { result } = await renderHook(() => useMetrics('Card'), { wrapper });
  await expect(result.current.trackAction('open')).resolves.toBeUndefined();
});
