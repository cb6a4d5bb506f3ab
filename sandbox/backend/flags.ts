import type { Account } from '../members';
import type { SandboxFeature } from './feature';

// Handed in at start-up, since the features that ask for flags are among those that give them.
let sources: SandboxFeature[] = [];

export function takeFlagsFrom(features: SandboxFeature[]): void {
  sources = features;
}

export function flagsOf(account: Account): string[] {
  const given = sources.flatMap((feature) => feature.flags?.(account) ?? []);
  return [...new Set([...given, ...Object.keys(account.flagOverrides)])].filter(
    (flag) => account.flagOverrides[flag] ?? true,
  );
}
