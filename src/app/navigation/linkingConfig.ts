/*
 * Builds the configuration that ties app URLs to screens, and reads it in both directions. Rows of
 * the host tables are merged into one tree with lowered paths; an incoming URL has its pathname
 * lowered as well before React Navigation matches it. The two finders go the other way, from a
 * screen name or a chain of route names to a path.
 */
import { getStateFromPath } from '@react-navigation/native';

import type { NavConfig } from '@core/host';
import { consoleLog } from '@core/utils';

import type { FeatureScreen } from '../features/types';
import { lowerPathname } from './links/appPath';

type Entry = string | NavConfig | undefined;

export type LinkingConfig = NavConfig & Required<Pick<NavConfig, 'screens'>>;

/**
 * The root is level 0, so eleven levels are searched in all.
 */
const MAX_DEPTH = 10;

/** The name of a parameter keeps its case. */
const lowerPath = (path: string) => path.replace(/(^|\/)[^/:][^/]*/g, (part) => part.toLowerCase());

export function lowerPathsRecursive(config: NavConfig): NavConfig {
  if (!config.screens) {
    const { alias, path } = config;
    return { ...config, ...(path && { path: lowerPath(path) }), ...(alias && { alias: alias.map(lowerPath) }) };
  }
  // A navigator's own path is left as it is; only its screens are lowered.
  const entries = Object.entries(config.screens).map(([name, entry]) => {
    if (!entry) {
      consoleLog.error(JSON.stringify(config));
      throw new Error('unexpected PathConfig');
    }
    return [name, typeof entry === 'string' ? lowerPath(entry) : lowerPathsRecursive(entry)];
  });
  return { ...config, screens: Object.fromEntries(entries) };
}

export function mergeNavConfigs(rows: readonly FeatureScreen[], enabledFeatures: ReadonlySet<string>): LinkingConfig {
  const entries = rows.flatMap(({ name, navConfig }) =>
    navConfig ? [[name, typeof navConfig === 'function' ? navConfig(enabledFeatures) : navConfig]] : [],
  );
  // `NavConfig` leaves `screens` optional, and the default satisfies the stricter type.
  return { screens: {}, ...lowerPathsRecursive({ screens: Object.fromEntries(entries) }) };
}

/** The navigation state that an app URL stands for; none for a path that is unknown or malformed. */
export function resolveAppUrl(appUrl: string, config: LinkingConfig): ReturnType<typeof getStateFromPath> {
  // React Navigation throws on a malformed configuration, which must not break the caller.
  try {
    return getStateFromPath(lowerPathname(appUrl), config);
  } catch (error) {
    consoleLog.warn('Could not resolve a link', error);
    return undefined;
  }
}

const ownPath = (entry: Entry) => (typeof entry === 'string' ? entry : entry?.path);

export function findScreenPath(node: Entry, screenName: string, depth = 0): string | undefined {
  if (depth > MAX_DEPTH || typeof node !== 'object' || !node.screens) return undefined;
  // A screen directly below wins over a deeper one of the same name. After that the first path
  // found, depth first, is kept, and a match without a path lets the search go on.
  return Object.values(node.screens).reduce(
    (found, child) => found ?? findScreenPath(child, screenName, depth + 1),
    ownPath(node.screens[screenName]),
  );
}

/** The path of the screen at the end of these nested routes; for a navigator, that of its first screen. */
export function findRoutePath(node: Entry, [name, ...rest]: readonly string[]): string | undefined {
  if (typeof node !== 'object' || !node.screens) return ownPath(node);
  const next = name ?? node.initialRouteName ?? Object.keys(node.screens)[0] ?? '';
  // When the chain names an unknown screen, or one without a path, the nearest navigator above
  // that has a path answers for it.
  return findRoutePath(node.screens[next], rest) ?? node.path;
}
