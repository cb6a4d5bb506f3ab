import { useCallback, useState } from 'react';

import { getStringProp } from '@core/utils';

import { type ApiFailure, hasFailed } from '../../core/ApiFailure';
import { useNavFocusEffect, useNavigationParams } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';

interface ContentHolder {
  load: (id: string) => Promise<unknown>;
  reset: () => void;
}

/** Loads the activity that the screen was opened for, and its content. `content` has to be memoized. */
export function useMultiDayActivity(props: Parameters<typeof useNavigationParams>[0], content: ContentHolder) {
  const params = useNavigationParams(props);
  const { inProgress, stepId } = params;
  const id = getStringProp(params, 'activityReferenceId') || getStringProp(params, 'challengeId') || '';
  const [viewModel, { error }] = useViewModel('actionPlanActivity');
  // On the way back from the content, the page stays as it was.
  const [isReady, setIsReady] = useState(false);
  const [contentError, setContentError] = useState<ApiFailure>();

  const load = useCallback(() => {
    setContentError(undefined);
    // The content of another activity must not show meanwhile.
    if (viewModel.extraState.activityReferenceId !== id) content.reset();
    void viewModel.loadActivity(id, inProgress === true).then(() => setIsReady(true));
    void content.load(id).then((loaded) => {
      if (hasFailed(loaded)) setContentError(loaded);
    });
  }, [content, id, inProgress, viewModel]);
  useNavFocusEffect(load);

  return {
    page: { error: contentError ?? error, loading: !isReady, onRetry: load },
    stepId,
    viewModel,
  };
}
