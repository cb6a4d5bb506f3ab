import { runInNewContext } from 'node:vm';

import { removeWhatPhonesLack } from '@testing/phoneEngine';

// Of what Node adds to the language, Hermes has these.
const SHARED = ['atob', 'btoa', 'TextDecoder', 'TextEncoder'];
const FOREIGN = ['console', 'WebAssembly'];

/** Leaves of this process's global object what Hermes has, and adds what React Native asks the engine for. */
export function becomeHermes(): void {
  const standard = new Set<string>(runInNewContext('Object.getOwnPropertyNames(globalThis)'));
  for (const name of Object.getOwnPropertyNames(globalThis)) {
    if (FOREIGN.includes(name) || !(standard.has(name) || SHARED.includes(name)))
      Reflect.deleteProperty(globalThis, name);
  }
  removeWhatPhonesLack();

  Object.assign(globalThis, {
    HermesInternal: {
      enablePromiseRejectionTracker: () => undefined,
      getRuntimeProperties: () => ({}),
      hasPromise: () => true,
      useEngineQueue: () => true,
    },
    // The animations' library then ends each at once.
    process: { env: { JEST_WORKER_ID: '1' } },
  });
}
