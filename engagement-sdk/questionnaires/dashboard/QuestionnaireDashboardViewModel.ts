import { consoleLog } from '@core/utils';
import type { QuestionnaireService } from '@sdks/myhealthdashboard/contract';

import { AbstractViewModel } from '../../core/AbstractViewModel';

/** A questionnaire that the member may take. */
export type EligibleQuestionnaire = Awaited<ReturnType<QuestionnaireService['getEligibility']>>[number];

interface LoadEligibility {
  error?: unknown;
  loaded: boolean;
  loading: boolean;
  showError: boolean;
}

interface DashboardState {
  isDownloadLoading: boolean;
  loadEligibility: LoadEligibility;
  questionnaireList: EligibleQuestionnaire[];
  showCardForQuestionnaire: string[];
  showDownloadPdfError: boolean;
  viewCompletedModal: boolean;
}

const notLoaded: LoadEligibility = { loaded: false, loading: false, showError: false };

export class QuestionnaireDashboardViewModel extends AbstractViewModel<DashboardState> {
  /** Whose completions the drawer shows. */
  completedQuestionnaireId?: string;

  getInitialState(): DashboardState {
    return {
      isDownloadLoading: false,
      loadEligibility: notLoaded,
      questionnaireList: [],
      showCardForQuestionnaire: [],
      showDownloadPdfError: false,
      viewCompletedModal: false,
    };
  }

  clearLoadEligbility(): void {
    this.setState({ loadEligibility: notLoaded });
  }

  loadingEligbility(): void {
    this.setState({ loadEligibility: { ...notLoaded, loading: true } });
  }

  /** A failure leaves the cards of the last time. */
  async load(): Promise<void> {
    this.clearLoadEligbility();
    this.loadingEligbility();
    const end = (outcome: Partial<LoadEligibility>) =>
      this.setState({ loadEligibility: { ...notLoaded, loaded: true, ...outcome } });
    try {
      const questionnaireList: EligibleQuestionnaire[] | undefined =
        await this.services.clinicalService.getEligibility();
      if (questionnaireList) {
        this.setState({ questionnaireList, showCardForQuestionnaire: questionnaireList.map(({ id }) => id) });
        end({});
      } else {
        consoleLog.warn('Eligibility Response Content is Empty');
        end({ error: questionnaireList, showError: true });
      }
    } catch (error) {
      end({ error, showError: true });
    }
  }

  /** The screens of a questionnaire may be opened from elsewhere than its card. */
  loadOnce(): void {
    const { loadEligibility, questionnaireList } = this.state;
    if (!loadEligibility.loading && questionnaireList.length === 0) void this.load();
  }

  /** A text that the back end sends with a questionnaire. */
  getQuestionnaireDynamicContent(key: string, questionnaireId: string): { value: string } | undefined {
    const questionnaire = this.state.questionnaireList.find(({ id }) => id === questionnaireId);
    return questionnaire?.keyTypeValue?.find((text) => text.key === key);
  }

  /** Until the list is loaded again. */
  removeCardFromDashboard(questionnaireId: string): void {
    this.setState({
      showCardForQuestionnaire: this.state.showCardForQuestionnaire.filter((id) => id !== questionnaireId),
    });
  }

  showCompleted(questionnaireId: string): void {
    this.completedQuestionnaireId = questionnaireId;
    this.setState({ showDownloadPdfError: false, viewCompletedModal: true });
  }

  /** The document as base64. */
  async loadCompletedAssessments(): Promise<string> {
    const { content } = await this.services.assessmentsService.getCompletedAssessments(
      this.completedQuestionnaireId ?? '',
    );
    return content;
  }
}
