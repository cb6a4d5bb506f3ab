/*
 * Checks the linking configuration that the host's real tables produce, with no feature flag and
 * with every one, for repeated names and paths. Small hand-made configurations then pin down how
 * paths are lowered and how deep the search for a screen goes.
 */
import type { NavConfig } from '@core/host';

import { signedInScreens } from '../features/signedInScreens';
import { signedOutScreens } from '../features/signedOutScreens';
import { tavrinFeatures } from '../tavrinFeatures';
import { findScreenPath, lowerPathsRecursive, mergeNavConfigs } from './linkingConfig';

/**
 * Flattens the tree, listing each navigator ahead of the screens nested in it.
 */
function screensOf({ screens = {} }: NavConfig): { name: string; path?: string }[] {
  return Object.entries(screens).flatMap(([name, entry]) =>
    typeof entry === 'string' ? [{ name, path: entry }] : [{ name, path: entry.path }, ...screensOf(entry)],
  );
}

/**
 * Entries without a value are skipped, since many screens may lack a path.
 */
const repeated = (values: unknown[]) => values.filter((value, index) => value && values.indexOf(value) !== index);

// One repeated path makes the navigator refuse every link; a repeated name misleads the maintenance check.
test.each([
  ['signed in, no flags', signedInScreens, []],
  ['signed in, every flag', signedInScreens, tavrinFeatures],
  ['signed out, no flags', signedOutScreens, []],
  ['signed out, every flag', signedOutScreens, tavrinFeatures],
])('no path or screen name is registered twice: %s', (_case, rows, flags) => {
  const features = new Set<string>(flags);
  const registered = rows.filter((row) => row.isAvailable?.(features) ?? true);
  const screens = screensOf(mergeNavConfigs(registered, features));

  expect(repeated(registered.map(({ name }) => name))).toEqual([]);
  expect(repeated(screens.map(({ path }) => path))).toEqual([]);
  // A name counts only where it has a path, so navigators without one may share a name.
  expect(repeated(screens.map(({ name, path }) => path && name))).toEqual([]);
});

test('a navigator keeps the case of its own path, and the paths below it lose theirs', () => {
  expect(lowerPathsRecursive({ screens: { A: { path: '/A', screens: { B: '/B', C: { path: '/C' } } } } })).toEqual({
    screens: { A: { path: '/A', screens: { B: '/b', C: { path: '/c' } } } },
  });
});

test.each([
  [10, '/deep'],
  [11, undefined],
])('a screen at depth %i has the path %s', (depth, path) => {
  // Each pass wraps the configuration once more, so `Deep` ends up under `depth` navigators. The
  // search starts at 0 and still looks at level 10, but gives up at 11.
  let config: NavConfig = { screens: { Deep: '/deep' } };
  for (let level = 0; level < depth; level++) config = { screens: { Nested: config } };
  expect(findScreenPath(config, 'Deep')).toBe(path);
});
