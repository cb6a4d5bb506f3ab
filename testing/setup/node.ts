// Defines the global `__DEV__` as true, so code that reads it bare throws no ReferenceError.
Object.assign(globalThis, { __DEV__: true });
