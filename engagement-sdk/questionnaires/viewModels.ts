import { QuestionDetailViewModel } from './engine/QuestionDetailViewModel';

export const questionnaireViewModels = {
  questionDetail: () => QuestionDetailViewModel,
};
