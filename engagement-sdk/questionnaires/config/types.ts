type Switches<Name extends string> = Partial<Record<Name, boolean>>;
type Tags<Name extends string> = Partial<Record<Name, string>>;

type TimeAndIncentives = 'showEstimatedTime' | 'showEstimatedTimeAndIncentivesCard' | 'showIncentives';

/**
 * What sets one questionnaire apart from the next. The editors publish most of it, so anything may be missing: a
 * switch is off then, and a tag is not tracked. Whoever sends a tag fills in its placeholder with `fillTag`.
 */
export interface QuestionnaireConfigEntry {
  id: string;
  navConfig?: Switches<'showBackButton'>;
  /** The questionnaire's card on the dashboard. */
  dashboardFeatures?: {
    analytics?: {
      action?: Tags<
        | 'continueButton'
        | 'downloadButton'
        | 'getStartedButton'
        | 'retakeButton'
        | 'viewCompletedButton'
        | 'viewRecommendationsButton'
      >;
    };
  };
  welcomeViewFeatures?: {
    analytics?: {
      action?: Tags<'doNotShowButton' | 'nurseLineLink' | 'optoutCancel' | 'optoutSubmit' | 'startButton'>;
      state?: Tags<'page'>;
    };
    /** Keys of the questionnaire's dynamic texts. */
    contentKey?: Tags<'welcomeHeadline' | 'welcomeParagraph'>;
    ui?: Switches<TimeAndIncentives | 'showBody' | 'showMemberName' | 'showNurseLineLink' | 'showSubTitle'>;
  };
  /** The notice and authorization that come before the questions. Only the built-in table has them. */
  noticeFeatures?: {
    analytics?: { action?: Tags<'acceptButton' | 'declineButton'>; state?: Tags<'page'> };
  };
  /** Without an entry the questionnaire is taken as a whole. */
  categoryFeatures?: {
    analytics?: { action?: Tags<'category' | 'replacingKeyword'>; state?: Tags<'page'> };
    ui?: Switches<TimeAndIncentives>;
  };
  digitalQuestionnaireFeatures?: {
    analytics?: {
      action?: Tags<
        | 'exitButton'
        | 'exitNoButton'
        | 'laterButton'
        | 'nextButton'
        | 'nurselineButton'
        | 'previousButton'
        | 'replacingKeyword'
        | 'saveButton'
        | 'saveContinueButton'
        | 'saveExitButton'
        | 'submitButton'
        | 'submitSuccess'
      >;
      state?: Tags<'page'>;
    };
    lastSaveBanner?: { dateFormat?: string };
    navigation?: {
      questionnaireBottomDrawer?: { saveYesButton?: Switches<'navigateToMyHealthDashboard'> };
      submitButton?: Switches<'navigateToAppointment'>;
    };
    onDemandLoadQuestionnaire?: boolean;
    /** How many entries a page has. One, unless a switch says otherwise. */
    pages?: Switches<'displayAllQuestions' | 'showQuestionnaireOnMultipleScreen'> & { size?: number };
    questionnaire?: Switches<'hideGroupQuestion'>;
    scrolling?: Switches<
      'scrollToNextQuestion' | 'scrollToQuestion' | 'showScrollToBottomButton' | 'showScrollToTopButton'
    >;
    ui?: Switches<'showDoLaterButton'>;
    viewModel?: {
      loadQuestionnaire?: Switches<'resetCookedQuestionnaire' | 'resetQuestionnaire'>;
      resetViewModel?: Switches<'ingress'>;
      /** The stored answers are taken over. */
      saveAnswerFromQuestionnaire?: boolean;
    };
  };
  recommendationFeature?: {
    analytics?: {
      action?: Tags<'actionPlanRecommendationLink' | 'healthNewsRecommendationLink' | 'programRecommendationLink'>;
      replacementSubString?: string;
      state?: Tags<'page'>;
    };
  };
}

export type QuestionnaireConfigTable = Readonly<Partial<Record<string, QuestionnaireConfigEntry>>>;
