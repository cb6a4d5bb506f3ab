import { QuestionnaireConfigViewModel } from './config/QuestionnaireConfigViewModel';
import { QuestionDetailViewModel } from './engine/QuestionDetailViewModel';

export const questionnaireViewModels = {
  questionDetail: () => QuestionDetailViewModel,
  questionnaireConfigViewModel: () => QuestionnaireConfigViewModel,
};
