import type { Screen } from '../navigation/routes';
import { useProviderFinderContext } from '../ProviderFinderContext';

/** Tells whether the finder has a screen, so that no control leads nowhere. */
export function useHasScreen() {
  const { navigation } = useProviderFinderContext();
  return (screen: Screen) => navigation.getState().routeNames.some((name) => name === screen);
}
