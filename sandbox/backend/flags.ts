import type { Business } from '@core/models';

import type { Account, Person } from '../members';
import type { SandboxFeature } from './feature';

// Handed in at start-up, since the features that ask for flags are among those that give them.
let sources: SandboxFeature[] = [];

export function takeFlagsFrom(features: SandboxFeature[]): void {
  sources = features;
}

/** These flags, with those that a test has forced on or off. */
export function withOverrides({ flagOverrides }: Account, given: string[]): string[] {
  return [...new Set([...given, ...Object.keys(flagOverrides)])].filter((flag) => flagOverrides[flag] ?? true);
}

export function flagsOf(account: Account, person: Person = account): string[] {
  return withOverrides(
    account,
    sources.flatMap((feature) => feature.flags?.(account, person) ?? []),
  );
}

export function publicFlagsOf(business: Business): string[] {
  return sources.flatMap((feature) => feature.publicFlags?.(business) ?? []);
}

export function lazyFlagsOf(featureSet: string, account: Account): string[] {
  const given = sources.flatMap((feature) => feature.lazyFlags?.(featureSet, account) ?? []);
  return given.filter((flag) => account.flagOverrides[flag] ?? true);
}
