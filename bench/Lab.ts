import { type Browser, type CDPSession, chromium } from '@playwright/test';

import { launchSandbox, type Sandbox } from '@testing/sandbox';

import { App } from '../e2e/support/App';
import { CHROMIUM_ARGS, findChromium } from '../scripts/chromium';
import { APP_BUILD, BLANK_BUILD } from './builds';

// Fewer runs make a quick look while profiling, not a result.
const RUNS = Number(process.env.BENCH_RUNS ?? 5);
const CPU_SLOWDOWN = 4;

// Neither the question about notifications nor the invitation to biometric login interrupts a run.
const DEVICE_STORAGE = [
  { name: 'permissions/notifications', value: 'true' },
  { name: 'simulatedDevice', value: JSON.stringify({ biometrics: 'none' }) },
];

export interface Phone {
  app: App;
  devTools: CDPSession;
  /** From now on the CPU runs four times slower. The steps that only lead up to a measurement need not. */
  slowDown: () => Promise<unknown>;
}

/** For timings, which must not share the machine. */
export async function inTurn<Result>(work: () => Promise<Result>, rounds = 1): Promise<Result[]> {
  const results: Result[] = [];
  while (results.length < RUNS * rounds) results.push(await work());
  return results;
}

/** For counts, which a busy machine does not change. */
export const atOnce = <Result>(work: () => Promise<Result>) => Promise.all(Array.from({ length: RUNS }, () => work()));

/** A browser, and a sandbox for each web build. */
export class Lab {
  static async open(): Promise<Lab> {
    const [browser, app, blank] = await Promise.all([
      // Members' browsers have a window, and the limits were set with one.
      chromium.launch({ executablePath: findChromium({ preferWhole: true }), args: CHROMIUM_ARGS }),
      launchSandbox(APP_BUILD),
      launchSandbox(BLANK_BUILD),
    ]);
    return new Lab(browser, { app, blank });
  }

  private constructor(
    private readonly browser: Browser,
    private readonly sandboxes: Record<'app' | 'blank', Sandbox>,
  ) {}

  /** Lends a phone on which the app has never run, so nothing is cached or compiled. */
  async withPhone<Result>(work: (phone: Phone) => Promise<Result>, build: 'app' | 'blank' = 'app'): Promise<Result> {
    const sandbox = this.sandboxes[build];
    const context = await this.browser.newContext({
      baseURL: sandbox.url,
      locale: 'en-US',
      // The login screen is drawn whole, without its entry animation.
      reducedMotion: 'reduce',
      storageState: { cookies: [], origins: [{ origin: sandbox.url, localStorage: DEVICE_STORAGE }] },
      viewport: { width: 390, height: 844 },
    });
    try {
      // tsx wraps named functions in this helper, also those that are sent to the page.
      await context.addInitScript('globalThis.__name = (target) => target');
      const page = await context.newPage();
      const devTools = await context.newCDPSession(page);
      const slowDown = () => devTools.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
      return await work({ app: new App(page, sandbox), devTools, slowDown });
    } finally {
      await context.close();
    }
  }

  /** Ends what a row has had the sandbox answer. */
  async heal(): Promise<void> {
    await this.sandboxes.app.heal();
  }

  async close(): Promise<void> {
    for (const sandbox of Object.values(this.sandboxes)) sandbox.stop();
    await this.browser.close();
  }
}
