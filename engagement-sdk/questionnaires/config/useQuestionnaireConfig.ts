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

/** Reads the editors' table anew. There is nothing to read while it is on its way, or once it has the questionnaire. */
export function useConfigReload(questionnaireId: string): (() => void) | undefined {
  const [viewModel, { config, loading }] = useViewModel('questionnaireConfigViewModel');
  if (!config.loaded || loading || viewModel.getEntry(questionnaireId)) return undefined;
  return () => {
    viewModel.services.questionnaireContentService.forget();
    void viewModel.loadConfig();
  };
}
