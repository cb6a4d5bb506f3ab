/*
 * Reduces feature records to the names that are on, and lays debug overrides over such a set.
 */
import { isTavrinFeature } from '../featureRegistry';
import type { FeatureFlagOverrides } from '../state/appState';
import type { FeatureRecord } from './endpoints';

export function enabledNames(features: FeatureRecord[]): string[] {
  return features.filter(({ isEnabled }) => isEnabled).map(({ name }) => name);
}

export function applyDebugOverrides(features: Set<string>, overrides: FeatureFlagOverrides = {}): Set<string> {
  // Only an explicit false drops a name. With A and B on and A overridden to false, B remains.
  const kept = [...features].filter((name) => overrides[name]?.enabled !== false);
  const forcedOn = Object.keys(overrides).filter((name) => overrides[name]?.enabled && isTavrinFeature(name));
  return new Set([...kept, ...forcedOn]);
}
