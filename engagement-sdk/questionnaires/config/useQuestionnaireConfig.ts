import { useEffect } from 'react';

import { useViewModel } from '../../core/useViewModel';
import type { QuestionnaireConfigEntry } from './types';

/** A questionnaire's configuration, once it is there. The first screen that asks loads it for all. */
export function useQuestionnaireConfig(questionnaireId?: string): QuestionnaireConfigEntry | undefined {
  const [viewModel, { config, loading }] = useViewModel('questionnaireConfigViewModel');
  const isMissing = !loading && !config.loaded;
  useEffect(() => {
    if (isMissing && !viewModel.state.loading) void viewModel.loadConfig();
  }, [isMissing, viewModel]);
  return viewModel.getEntry(questionnaireId);
}
