import { createRequiredContext } from '@microapps/runtime';
import type { SourceHandler } from '@microapps/ui';
import type { HostInstance } from 'react-native';

export interface QuestionnaireFieldContextValue {
  /** Asks the screen where a file should come from. */
  onActionsheetOpen: (handler: SourceHandler) => void;
  registerFieldRef: (fieldId: string, view: HostInstance | null) => void;
}

export const [QuestionnaireFieldContext, useQuestionnaireFieldContext] =
  createRequiredContext<QuestionnaireFieldContextValue>('QuestionnaireForm');
