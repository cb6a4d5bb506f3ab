import '@platform/scriptLoader';
import { lazyModule } from '@core/sdk';

/** The app proper. A browser fetches and compiles it in the background while the first script runs. */
export const appShell = lazyModule(() => import('./App'));
