import { useCallback, useState } from 'react';

import { getStringProp } from '@core/utils';

import { useNavFocusEffect, useNavigationParams } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { ApiFailure } from '../../devices/services/ApiFailure';

interface ContentHolder {
  load: (id: string) => Promise<unknown>;
  reset: () => void;
}

/** Loads the activity that the screen was opened for, and its content. `content` has to be memoised. */
export function useMultiDayActivity(props: Parameters<typeof useNavigationParams>[0], content: ContentHolder) {
  const params = useNavigationParams(props);
  const { inProgress, stepId } = params;
  const id = getStringProp(params, 'activityReferenceId') || getStringProp(params, 'challengeId') || '';
  const [viewModel, state] = useViewModel('actionPlanActivity');
  const [contentError, setContentError] = useState<ApiFailure>();

  const load = useCallback(() => {
    setContentError(undefined);
    // The content of another activity must not show meanwhile.
    if (viewModel.extraState.activityReferenceId !== id) content.reset();
    void viewModel.loadActivity(id, inProgress === true);
    content.load(id).catch((error: unknown) => setContentError(new ApiFailure(error)));
  }, [content, id, inProgress, viewModel]);
  useNavFocusEffect(load);

  return {
    page: { error: contentError ?? state.error, loading: !state.data, onRetry: load },
    stepId,
    viewModel,
  };
}
