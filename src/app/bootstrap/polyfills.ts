/*
 * Adds `Promise.withResolvers` where the engine lacks it and mends date parts on iOS.
 */
import { system } from '@platform/system';

import { mendDateParts } from './dateParts';

/**
 * A promise runs its executor at once, so `settlers` is set before the return.
 */
function withResolvers<T>(): PromiseWithResolvers<T> {
  let settlers!: Omit<PromiseWithResolvers<T>, 'promise'>;
  const promise = new Promise<T>((resolve, reject) => (settlers = { resolve, reject }));
  return { promise, ...settlers };
}

export function installPolyfills(): void {
  Promise.withResolvers ??= withResolvers;
  if (system.isIOS) mendDateParts();
}
