import { EngagementRoutes } from '../../contract';
import { AbstractViewModel } from '../../core/AbstractViewModel';
import { QuestionnaireSingleton } from '../engine/QuestionnaireSingleton';
import type { QuestionnaireCategory, QuestionRecord } from '../records';

/** The consultation that a questionnaire prepares. */
export interface Appointment {
  appointmentType: string;
}

interface NavigationState {
  /** The page at which the member has gone on with an earlier visit. */
  resumedAt?: number;
  /** When answers were sent of which no page tells more. In milliseconds since the epoch. */
  sentAt?: number;
  /** The open question that a page still has to bring into view. */
  target?: string;
}

/** An answer that comes after the member has left these leads nowhere. */
const SCREENS = [EngagementRoutes.DIGITAL_QUESTIONNAIRE, EngagementRoutes.QUESTIONNAIRE_CATEGORY];

/** The way through a questionnaire's pages and out of them. */
export class QuestionNavigationViewModel extends AbstractViewModel<NavigationState> {
  getInitialState(): NavigationState {
    return {};
  }

  /** Where the page after this position starts: at the next question that applies to the member. -1 after the last. */
  getNextPosition(lastPosition: number, cookedQuestionnaire: QuestionRecord[]): number {
    const displayed = new Set(QuestionnaireSingleton.getInstance().displayedQuestionList.map(({ linkId }) => linkId));
    return cookedQuestionnaire.findIndex(({ linkId }, index) => index > lastPosition && displayed.has(linkId));
  }

  navigateToNextQuestion(
    appointment: Appointment | undefined,
    lastPosition: number,
    isRx: boolean | undefined,
    questionnaireId: string,
    cookedQuestionnaire: QuestionRecord[],
    screen: number,
    category?: QuestionnaireCategory,
  ): void {
    const index = this.getNextPosition(lastPosition, cookedQuestionnaire);
    if (index < 0) return;
    this.engagement.navigatePush({
      params: { appointment, category, index, isContinued: true, isRx, questionnaireId, screen: screen + 1 },
      routeName: EngagementRoutes.DIGITAL_QUESTIONNAIRE,
    });
  }

  /** `asksForEmail`: the confirmation invites the member to update the address on file. */
  navigateToAppointment({ appointmentType }: Appointment, asksForEmail: boolean): void {
    this.navigate(EngagementRoutes.CPCC_APPOINTMENT_CONFIRMATION, {
      from: SCREENS,
      params: { appointmentType, showEmailBanner: asksForEmail },
    });
  }

  navigateToDashboard(): void {
    this.navigate(EngagementRoutes.DASHBOARD, { from: SCREENS });
  }

  /** Back to where the questionnaire was opened, which is below all of its pages. */
  navigateToPreviousScreen(screen = 1): void {
    this.engagement.config.navigation.pop({ from: SCREENS, n: screen });
  }

  /** Back to an earlier page, which brings the question into view. */
  showQuestion(linkId: string, pagesBack: number): void {
    this.setState({ target: linkId });
    if (pagesBack > 0) this.engagement.config.navigation.pop({ n: pagesBack });
  }

  /** The summary takes the place of the questionnaire, so that going back doesn't lead to its beginning. */
  navigateToSummary(questionnaireId: string): void {
    this.navigateReplace({
      above: EngagementRoutes.DASHBOARD,
      from: SCREENS,
      params: { questionnaireId },
      routeName: EngagementRoutes.POST_ASSESSMENT_SUMMARY,
    });
  }
}
