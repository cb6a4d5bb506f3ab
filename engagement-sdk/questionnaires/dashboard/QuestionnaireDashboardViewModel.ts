import type { Language } from '@core/models';
import type { QuestionnaireService } from '@sdks/myhealthdashboard/contract';

import { AbstractViewModel } from '../../core/AbstractViewModel';
import { hasFailed } from '../../core/ApiFailure';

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
  /** That of the list's texts, or of those on their way. */
  private language?: Language;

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
    this.language = this.engagement.config.language;
    this.clearLoadEligbility();
    this.loadingEligbility();
    const questionnaireList = await this.latest(async () => {
      const list: EligibleQuestionnaire[] | undefined = await this.services.clinicalService.getEligibility();
      if (!list) throw new Error('Eligibility Response Content is Empty');
      return list;
    });
    if (!questionnaireList) return;
    if (hasFailed(questionnaireList)) {
      this.setState({ loadEligibility: { ...notLoaded, error: questionnaireList, loaded: true, showError: true } });
      return;
    }
    this.setState({
      loadEligibility: { ...notLoaded, loaded: true },
      questionnaireList,
      showCardForQuestionnaire: questionnaireList.map(({ id }) => id),
    });
  }

  /** The screens of a questionnaire may be opened from elsewhere than its card, and outlive a change of language. */
  loadOnce(): void {
    const { loadEligibility, questionnaireList } = this.state;
    const isThere = loadEligibility.loading || questionnaireList.length > 0;
    if (!isThere || this.language !== this.engagement.config.language) void this.load();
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
