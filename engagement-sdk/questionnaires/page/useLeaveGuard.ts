import { type NavigationAction, useNavigation, usePreventRemove, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { useDigitalQuestionnaire } from '../useDigitalQuestionnaire';

/** How many screens an action goes back; all of them, if it is another kind of action. */
function getScreensBack({ payload, type }: NavigationAction): number {
  if (type !== 'GO_BACK' && type !== 'POP') return Infinity;
  return payload && 'count' in payload ? Number(payload.count) : 1;
}

interface Typing {
  finishEditing: () => void;
  isTyping: boolean;
}

/** Going back among the pages keeps the answers. Whatever else closes them asks first about those not saved. */
export function useLeaveGuard({ finishEditing, isTyping }: Typing) {
  const navigation = useNavigation();
  const { name: page } = useRoute();
  const { viewModel } = useDigitalQuestionnaire();
  const [asksToSave, setAsksToSave] = useState(false);
  const [destination, setDestination] = useState<() => void>();

  /** `leadOn` takes the place of the usual way out. */
  function askToSave(leadOn?: () => void): void {
    setDestination(() => leadOn);
    setAsksToSave(true);
  }

  usePreventRemove((isTyping || viewModel.isSaveSynced) && !viewModel.isEmulated, ({ data: { action } }) => {
    finishEditing();
    // Every page that closes is asked, but the way back begins at the one on top.
    const { routes = [] } = navigation.getState() ?? {};
    const pages = routes.length - 1 - routes.findLastIndex(({ name }) => name !== page);
    // What has been saved or given up by now holds nobody back.
    if (getScreensBack(action) < pages || !viewModel.isSaveSynced) navigation.dispatch(action);
    else askToSave();
  });

  return { asksToSave, askToSave, closeQuestion: () => setAsksToSave(false), destination };
}
