import { type NavigationAction, useNavigation, usePreventRemove } from '@react-navigation/native';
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
export function useLeaveGuard(screen: number, { finishEditing, isTyping }: Typing) {
  const navigation = useNavigation();
  const { viewModel } = useDigitalQuestionnaire();
  const [asksToSave, setAsksToSave] = useState(false);

  usePreventRemove((isTyping || viewModel.isSaveSynced) && !viewModel.isEmulated, ({ data: { action } }) => {
    finishEditing();
    // What has been saved or given up by now holds nobody back.
    if (getScreensBack(action) < screen || !viewModel.isSaveSynced) navigation.dispatch(action);
    else setAsksToSave(true);
  });

  return { asksToSave, setAsksToSave };
}
