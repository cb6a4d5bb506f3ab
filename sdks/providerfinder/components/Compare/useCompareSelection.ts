/*
 * Keeps the comparison's picks and its mode in the shared finder state, so every component using
 * this hook sees the same selection. Starting and cancelling both empty the picks.
 */
import { useHasScreen } from '../../hooks/useHasScreen';
import { Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { Provider } from '../../services/types';

const COMPARED = 2;

/** Picks the two providers to put side by side. */
export function useCompareSelection() {
  const { navigation, setState, state } = useProviderFinderContext();
  const { compareProviders, isCompareMode } = state;
  const hasScreen = useHasScreen();

  return {
    canCompare: hasScreen(Screen.COMPARE_PROVIDERS),
    compareProviders,
    isCompareMode,
    onCancelComparePress: () => setState({ compareProviders: [], isCompareMode: false }),
    onComparePress: () => setState({ compareProviders: [], isCompareMode: true }),
    /** A second press takes the provider back. With the last one the comparison opens. */
    onCompareProviderPress({ provider }: { provider: Provider }) {
      const others = compareProviders.filter(({ id }) => id !== provider.id);
      // If filtering out the pressed id shortened the list, it was already picked and is now
      // removed. From [A], pressing A gives [] and the mode stays on; pressing B gives [A, B],
      // which turns the mode off and opens the comparison.
      const picked = others.length < compareProviders.length ? others : [...compareProviders, provider];
      setState({ compareProviders: picked, isCompareMode: picked.length < COMPARED });
      if (picked.length === COMPARED) navigation.navigate(Screen.COMPARE_PROVIDERS);
    },
  };
}
