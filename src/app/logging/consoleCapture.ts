/* oxlint-disable no-console -- this module is what stands between the app and the console */
import type { LogLevel } from '@core/host';
import { maskSecrets } from '@core/safety';

import { IS_RELEASE_BUILD } from '../environment/build';
import { maskError, passesLevel, toLogText } from './format';
import { writeLog } from './memoryLog';

type ConsoleMethod = (...values: unknown[]) => void;

const CAPTURED_METHODS = [
  ['debug', 'debug'],
  ['error', 'error'],
  ['info', 'info'],
  ['log', 'info'],
  ['warn', 'warn'],
] as const;

/** The console's own methods: what is printed through them does not enter the in-memory log. */
export const originalConsole: Record<LogLevel, ConsoleMethod> = {
  debug: console.debug.bind(console),
  error: console.error.bind(console),
  info: console.info.bind(console),
  warn: console.warn.bind(console),
};

/** In a store build nobody reads the console's routine lines, which cost time and name the member. */
export const CONSOLE_LEVEL: LogLevel = IS_RELEASE_BUILD ? 'warn' : 'debug';

export const bundleLoadStart = Date.now();

const withoutSecrets = (value: unknown) => (value instanceof Error ? maskError(value) : maskSecrets(value));

/** Mirrors everything written to the console into the in-memory log. Installing it twice changes nothing. */
export function installConsoleCapture(): void {
  for (const [method, level] of CAPTURED_METHODS) {
    console[method] = (...values: unknown[]) => {
      const [first, ...rest] = values;
      if (IS_RELEASE_BUILD) {
        if (passesLevel(level, CONSOLE_LEVEL)) originalConsole[level](...values.map(withoutSecrets));
        return;
      }
      originalConsole[level](...values);
      const message = toLogText(first instanceof Error ? maskError(first) : maskSecrets(first), 2);
      writeLog({ message, level, timestamp: Date.now(), optionalParams: rest.map((value) => maskSecrets(value)) });
    };
  }
}
