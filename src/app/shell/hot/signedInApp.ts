import { lazyModule } from '@core/sdk';

/** Everything after login. Code that runs before it reaches that only through here, or start-up would load it all. */
export const signedInApp = lazyModule(() => import('./SignedInTree'));
