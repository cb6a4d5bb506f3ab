/*
 * Gathers the modules of the neighbouring files into one table and exposes it under the globals
 * through which React Native looks up native modules. The clock, windows and permissions passed in
 * are shared by all modules that need them.
 */
import type { Clock } from '../clock';
import type { Permissions } from '../permissions';
import type { Renderer } from '../renderer';
import type { System } from '../system';
import type { Windows } from '../windows';
import { installAnimations } from './animations';
import { answering } from './answers';
import { installExpo } from './expo';
import { filesModule } from './files';
import { networkModules } from './network';
import { installNitro } from './nitro';
import { installScheduler, reactNativeModules } from './reactNative';

const ABSENT = new Set(['EXDevLauncher', 'ExpoGo', 'ExpoUpdates']);

/** Puts in place whatever the app's scripts ask of the native side. */
export function installModules(
  system: System,
  clock: Clock,
  windows: Windows,
  permissions: Permissions,
  { elements }: Renderer,
  answers: ReadonlyMap<string, string>,
): void {
  const modules: Record<string, unknown> = {
    ...reactNativeModules(system, clock, permissions),
    ...networkModules(system, clock, answers),
    NativeDOMCxx: answering(elements),
    ReactNativeBlobUtil: filesModule(system, windows, permissions),
  };
  // An unknown name gets a module that answers null, and it is kept so that later lookups find the
  // same object. Absent names give null here, which `nativeModuleProxy` turns into undefined.
  const find = (name: string) => (ABSENT.has(name) ? null : (modules[name] ??= answering()));

  installAnimations();
  installExpo(system, windows, permissions);
  installNitro();
  installScheduler(clock);
  Object.assign(globalThis, {
    __nativeComponentRegistry__hasComponent: () => true,
    __turboModuleProxy: find,
    nativeModuleProxy: new Proxy(
      {},
      { get: (_, name) => (typeof name === 'string' ? (find(name) ?? undefined) : undefined) },
    ),
  });
}
