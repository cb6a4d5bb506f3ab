import { useCallback } from 'react';

import { useNavFocusEffect } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { useLoadOnOpen } from '../../programs/special/useLoadOnOpen';

/** Opens a screen's article. Back on the screen it is opened anew only if another screen has shown its own meanwhile. */
export function useArticle(topicId: string): void {
  const [viewModel] = useViewModel('carePlanDetailsViewModel');
  const load = useCallback(() => void viewModel.getcarePlanArticleDetails(topicId), [topicId, viewModel]);
  useLoadOnOpen(load);
  useNavFocusEffect(
    useCallback(() => {
      if (viewModel.openedTopicId !== topicId) load();
    }, [load, topicId, viewModel]),
  );
}
