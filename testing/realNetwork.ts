import { hasProp } from '@core/utils';

/** In a component test React Native's stand-ins answer every request. This brings Node's own back, for the sandbox. */
export function restoreRealNetwork(): void {
  const environment: unknown = globalThis;
  const nodeWeb = hasProp(environment, 'nodeWeb') ? Object(environment.nodeWeb) : {};
  for (const [name, value] of Object.entries(nodeWeb)) {
    Object.defineProperty(globalThis, name, { configurable: true, value, writable: true });
  }
}
