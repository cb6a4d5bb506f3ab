/*
 * Maps string keys to the view model classes of the questionnaires. The keys questionDetail and
 * questionnaireWelcome are the strings that hooks and screens pass to useViewModel, so renaming
 * one means changing those calls too.
 */
import { QuestionnaireConfigViewModel } from './config/QuestionnaireConfigViewModel';
import { EstimatedTimeAndIncentivesCardViewModel } from './dashboard/EstimatedTimeAndIncentivesCardViewModel';
import { QuestionnaireDashboardViewModel } from './dashboard/QuestionnaireDashboardViewModel';
import { QuestionDetailViewModel } from './engine/QuestionDetailViewModel';
import { QuestionNavigationViewModel } from './page/QuestionNavigationViewModel';
import { PostAssessmentSummaryViewModel } from './summary/PostAssessmentSummaryViewModel';
import { WelcomeScreenViewModel } from './welcome/WelcomeScreenViewModel';

/**
 * Each entry is a function, so its class is read when the entry is called and not while this
 * object is built.
 */
export const questionnaireViewModels = {
  estimatedTimeAndIncentivesCard: () => EstimatedTimeAndIncentivesCardViewModel,
  postAssessmentSummaryViewModel: () => PostAssessmentSummaryViewModel,
  questionDetail: () => QuestionDetailViewModel,
  questionnaireConfigViewModel: () => QuestionnaireConfigViewModel,
  questionnaireDashboard: () => QuestionnaireDashboardViewModel,
  questionnaireWelcome: () => WelcomeScreenViewModel,
  questionNavigation: () => QuestionNavigationViewModel,
};
