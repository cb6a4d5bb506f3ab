import { getActiveRoutes } from './getActiveRoute';
import { navigationRef } from './navigationRef';

/** A feature that is still starting keeps to the screens that one link asked of it, and would lose the next link. */
export function forgetUnopenedScreens(): void {
  const opened = navigationRef.getRootState();
  const depthOf = (state: typeof opened | undefined) => getActiveRoutes(state).length;
  if (depthOf(navigationRef.getState()) > depthOf(opened)) navigationRef.resetRoot(opened);
}
