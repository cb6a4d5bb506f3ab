import type { Business } from '@core/models';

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

export function publicFlagsOf(business: Business): string[] {
  return sources.flatMap((feature) => feature.publicFlags?.(business) ?? []);
}

export function lazyFlagsOf(featureSet: string, account: Account): string[] {
  const given = sources.flatMap((feature) => feature.lazyFlags?.(featureSet, account) ?? []);
  return given.filter((flag) => account.flagOverrides[flag] ?? true);
}
