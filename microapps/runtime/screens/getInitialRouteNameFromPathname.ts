import { keysOf } from '@core/utils';

import type { NavigationPathConfig } from '../context/handlers';
import { isWebPage } from '../device';

/** The screen that a web page's address names below the micro app's own path. A phone has no such address. */
export function getInitialRouteNameFromPathname<Name extends string>(
  pathConfig: NavigationPathConfig<Name>,
  basePath: string,
): Name | undefined {
  if (!isWebPage() || !location.pathname.startsWith(basePath)) return undefined;
  const segments = location.pathname.slice(basePath.length).split('/').filter(Boolean);
  return keysOf(pathConfig).find((name) => {
    const pattern = pathConfig[name].path.split('/').filter(Boolean);
    return (
      pattern.length === segments.length &&
      pattern.every((part, index) => part.startsWith(':') || part === segments[index])
    );
  });
}
