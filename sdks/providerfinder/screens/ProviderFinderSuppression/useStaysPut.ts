import { usePreventRemove } from '@react-navigation/native';

import { useProviderFinderContext } from '../../ProviderFinderContext';

const BACK_ACTIONS = ['GO_BACK', 'POP'];

/** There is nothing to go back to: only the app's own navigation leads away. */
export function useStaysPut(): void {
  const { navigation } = useProviderFinderContext();
  usePreventRemove(true, ({ data: { action } }) => {
    if (!BACK_ACTIONS.includes(action.type)) navigation.dispatch(action);
  });
}
