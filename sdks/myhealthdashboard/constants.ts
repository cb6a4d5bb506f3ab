import { Engagement } from '@core/models';

const { QuestionnaireID: Id } = Engagement;

interface QuestionnaireConfig {
  /** Asks for the member's consent before the first time. */
  hasNotice?: boolean;
  /** With 1 the questionnaire is one page of sections. */
  numberOfQuestionsPerScreen: number;
}

export const questionnairesConfig: Partial<Record<string, QuestionnaireConfig>> = {
  [Id.COMPREHENSIVE_MEDICATION_REVIEW]: { numberOfQuestionsPerScreen: 1 },
  [Id.HEALTH_RISK_ASSESSMENT]: { hasNotice: true, numberOfQuestionsPerScreen: 3 },
  [Id.IMPROVE_MY_SMILE]: { numberOfQuestionsPerScreen: 4 },
  [Id.INDIVIDUAL_HEALTH_RISK_ASSESSMENT]: { hasNotice: true, numberOfQuestionsPerScreen: 3 },
  [Id.MEDICARE_HEALTH_RISK_ASSESSMENT_37]: { numberOfQuestionsPerScreen: 3 },
  [Id.MEDICARE_HEALTH_RISK_ASSESSMENT_259]: { numberOfQuestionsPerScreen: 3 },
  [Id.MEDICARE_HEALTH_RISK_ASSESSMENT_944]: { numberOfQuestionsPerScreen: 3 },
  [Id.POST_DISCHARGE]: { numberOfQuestionsPerScreen: 1 },
};
