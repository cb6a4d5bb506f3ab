import { useRoute } from '@react-navigation/native';
import { useCallback } from 'react';

import { useOwnBack } from '@core/navigation';

import { useNavFocusEffect } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { useLoadOnOpen } from '../../programs/special/useLoadOnOpen';

/**
 * Opens a screen's article. Back on the screen it is opened anew only if another screen has shown its own meanwhile.
 * Tells whether a link has put another in its place, from which the way back leads to the screen's own first.
 */
export function useArticle(topicId: string): { isOther: boolean; title?: string } {
  const [viewModel, { title, topicId: shownId }] = useViewModel('carePlanDetailsViewModel');
  const { key } = useRoute();
  const load = useCallback(() => void viewModel.getcarePlanArticleDetails(topicId, key), [key, topicId, viewModel]);
  useLoadOnOpen(load);
  useNavFocusEffect(
    useCallback(() => {
      if (viewModel.openedBy !== key) load();
    }, [key, load, viewModel]),
  );

  const isOther = viewModel.openedBy === key && shownId !== topicId;
  useOwnBack(isOther, load);
  return { isOther, title };
}
