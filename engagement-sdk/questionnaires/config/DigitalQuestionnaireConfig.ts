/*
 * Builds the built-in table of questionnaire settings, keyed by questionnaire id. Shared fragments
 * for question pages, welcome view and navigation are spread into the entries, and two builder
 * functions layer the health assessments on one another. The spreads are shallow: a nested object
 * given later replaces the earlier one whole, so each entry has to repeat or spread again whatever
 * it wants to keep. Screens read a section by name and treat an absent one as switched off or
 * untagged.
 */
import { Engagement } from '@core/models';

import { CMRAnalytics, HRAAnalytics, IMPROVE_MY_SMILE_ANALYTICS, PDQAnalytics } from './analytics';
import type { QuestionnaireConfigEntry, QuestionnaireConfigTable } from './types';

const { QuestionnaireID: Id } = Engagement;

/**
 * The sections are optional in an entry, so NonNullable strips undefined and lets the fragments
 * below be checked and spread as plain objects.
 */
type Questions = NonNullable<QuestionnaireConfigEntry['digitalQuestionnaireFeatures']>;
type Welcome = NonNullable<QuestionnaireConfigEntry['welcomeViewFeatures']>;

/**
 * Placeholder named as the replacing keyword by the post-discharge and medication review entries,
 * whose tags vary by page.
 */
const PAGE = '{ScreenDetail}';
/**
 * The same for the assessments. On the category screen, for instance, it is handed over with the
 * category's text to fill the tag.
 */
const DETAIL = '{detail}';

/**
 * Base for every entry's question pages. It sets no pages, navigation or analytics, so each entry
 * adds its own.
 */
const questions: Questions = {
  lastSaveBanner: { dateFormat: 'h:mm a' },
  onDemandLoadQuestionnaire: true,
  scrolling: { scrollToQuestion: true },
  viewModel: {
    loadQuestionnaire: { resetCookedQuestionnaire: true, resetQuestionnaire: true },
    resetViewModel: { ingress: true },
    saveAnswerFromQuestionnaire: true,
  },
};

/**
 * Must be spread after the base. Its scrolling object replaces the base's completely, which is why
 * scrollToQuestion is repeated here; without it that setting would be lost.
 */
const onOnePage: Questions = {
  pages: { displayAllQuestions: true },
  scrolling: {
    scrollToNextQuestion: true,
    scrollToQuestion: true,
    showScrollToBottomButton: true,
    showScrollToTopButton: true,
  },
};

/**
 * Shared by reference between entries. The medication review spreads it into a new object to add
 * its submit target, so the others stay unchanged.
 */
const toDashboard: Questions['navigation'] = {
  questionnaireBottomDrawer: { saveYesButton: { navigateToMyHealthDashboard: true } },
};

/**
 * An entry that needs more ui flags has to spread welcome.ui again inside its own ui, as the
 * assessments do; otherwise the three flags here would vanish.
 */
const welcome: Welcome = {
  contentKey: { welcomeHeadline: 'welcomeHeadline', welcomeParagraph: 'welcomeParagraph' },
  ui: { showBody: true, showMemberName: true, showSubTitle: true },
};

/**
 * Used for both the welcome view and the category header. It leaves showIncentives unset, so the
 * header passes undefined for it.
 */
const withTime = { showEstimatedTime: true, showEstimatedTimeAndIncentivesCard: true };

/** What the health check-in and the Medicare assessments have in common. */
const assessment = (id: string): QuestionnaireConfigEntry => ({
  id,
  navConfig: { showBackButton: true },
  dashboardFeatures: {
    analytics: {
      action: {
        continueButton: HRAAnalytics.INTRO_CARD_CONTINUE_BUTTON,
        downloadButton: HRAAnalytics.INTRO_CARD_DOWNLOAD_ASSESSMENT_BUTTON,
        getStartedButton: HRAAnalytics.INTRO_CARD_GET_STARTED_BUTTON,
        retakeButton: HRAAnalytics.INTRO_CARD_RETAKE_ASSESSMENT_BUTTON,
        viewCompletedButton: HRAAnalytics.INTRO_CARD_VIEW_COMPLETED_BUTTON,
        viewRecommendationsButton: HRAAnalytics.INTRO_CARD_VIEW_RECOMMENDATION_BUTTON,
      },
    },
  },
  welcomeViewFeatures: {
    ...welcome,
    analytics: {
      action: { startButton: HRAAnalytics.VIEW_ASSESSMENT_BUTTON },
      state: { page: HRAAnalytics.START_MODAL },
    },
    ui: { ...welcome.ui, ...withTime },
  },
  digitalQuestionnaireFeatures: {
    ...questions,
    analytics: {
      action: {
        exitButton: HRAAnalytics.EXIT_BUTTON,
        exitNoButton: HRAAnalytics.EXIT_NO_BUTTON,
        replacingKeyword: DETAIL,
        saveButton: HRAAnalytics.SAVE,
        saveContinueButton: HRAAnalytics.SAVE_CONTINUE,
        saveExitButton: HRAAnalytics.EXIT_YES_BUTTON,
        submitButton: HRAAnalytics.SUBMIT_BUTTON,
        submitSuccess: HRAAnalytics.SUBMIT_SUCCESS,
      },
      state: { page: HRAAnalytics.QUESTIONNAIRE },
    },
    navigation: toDashboard,
    pages: { showQuestionnaireOnMultipleScreen: true, size: 4 },
  },
  recommendationFeature: {
    analytics: {
      action: {
        actionPlanRecommendationLink: HRAAnalytics.ACTION_PLAN_RECOMMENDATION_LINK,
        healthNewsRecommendationLink: HRAAnalytics.HEALTH_NEWS_RECOMMENDATION_LINK,
        programRecommendationLink: HRAAnalytics.PROGRAM_RECOMMENDATION_LINK,
      },
      replacementSubString: DETAIL,
      state: { page: HRAAnalytics.POST_ASSESSMENT },
    },
  },
});

/** The health check-in asks for the member's consent. */
const checkIn = (id: string): QuestionnaireConfigEntry => ({
  ...assessment(id),
  noticeFeatures: {
    analytics: {
      action: { acceptButton: HRAAnalytics.ADA_GINA_ACCEPT, declineButton: HRAAnalytics.ADA_GINA_DECLINE },
      state: { page: HRAAnalytics.ADA_GINA },
    },
  },
});

/** The parts of this one can be answered in any order. */
function individualCheckIn(): QuestionnaireConfigEntry {
  // Starts from the full check-in, so consent, welcome view and recommendations are kept. For the
  // questions, the one-page fragment replaces pages whole: the page size of 4 is gone and only
  // displayAllQuestions remains. The explicit undefined for navigation is needed to cancel the
  // dashboard target that the spread brings in.
  const common = checkIn(Id.INDIVIDUAL_HEALTH_RISK_ASSESSMENT);
  return {
    ...common,
    categoryFeatures: {
      analytics: {
        action: { category: HRAAnalytics.CATEGORY_ACTION, replacingKeyword: DETAIL },
        state: { page: HRAAnalytics.CATEGORY },
      },
      ui: withTime,
    },
    digitalQuestionnaireFeatures: { ...common.digitalQuestionnaireFeatures, ...onOnePage, navigation: undefined },
  };
}

/**
 * Differs from the assessments in having tags for next, previous and the nurse line, and welcome
 * tags for opting out. It sets no pages and has no recommendation section, and its welcome view
 * shows the nurse line link instead of the estimated time.
 */
const postDischarge: QuestionnaireConfigEntry = {
  id: Id.POST_DISCHARGE,
  navConfig: { showBackButton: true },
  dashboardFeatures: { analytics: { action: { getStartedButton: PDQAnalytics.DASHBOARD } } },
  welcomeViewFeatures: {
    ...welcome,
    analytics: {
      action: {
        doNotShowButton: PDQAnalytics.PDQ_DONT_SHOW,
        nurseLineLink: PDQAnalytics.PDQ_WELCOME_NURSELINE,
        optoutCancel: PDQAnalytics.OPTOUT_CANCEL,
        optoutSubmit: PDQAnalytics.OPTOUT_SUBMIT,
        startButton: PDQAnalytics.PDQ_START,
      },
      state: { page: PDQAnalytics.START_MODAL },
    },
    ui: { ...welcome.ui, showNurseLineLink: true },
  },
  digitalQuestionnaireFeatures: {
    ...questions,
    analytics: {
      action: {
        exitButton: PDQAnalytics.DISCARD_MODAL,
        exitNoButton: PDQAnalytics.PARTIAL_CANCEL,
        nextButton: PDQAnalytics.PDQ_NEXT,
        nurselineButton: PDQAnalytics.PDQ_NURSELINE,
        previousButton: PDQAnalytics.PDQ_PREVIOUS,
        replacingKeyword: PAGE,
        saveExitButton: PDQAnalytics.PARTIAL_SUBMIT,
        submitButton: PDQAnalytics.PDQ_SUBMIT,
      },
      state: { page: PDQAnalytics.PDQ_QUESTIONNAIRE },
    },
    navigation: toDashboard,
  },
};

/** It follows the booking of a consultation, to which its ways out lead. */
const medicationReview: QuestionnaireConfigEntry = {
  id: Id.COMPREHENSIVE_MEDICATION_REVIEW,
  welcomeViewFeatures: welcome,
  digitalQuestionnaireFeatures: {
    ...questions,
    analytics: {
      action: {
        laterButton: CMRAnalytics.CMR_LATER,
        nextButton: CMRAnalytics.CMR_NEXT,
        previousButton: CMRAnalytics.CMR_PREVIOUS,
        replacingKeyword: PAGE,
        submitButton: CMRAnalytics.CMR_SUBMIT,
      },
      state: { page: CMRAnalytics.CMR_QUESTIONNAIRE },
    },
    navigation: { ...toDashboard, submitButton: { navigateToAppointment: true } },
    ui: { showDoLaterButton: true },
  },
};

/**
 * All questions stand on one page, yet the dashboard target is kept, unlike in the individual
 * check-in. Only the dashboard card has tags; the welcome and question sections carry none. The
 * empty recommendation section makes it present without any tags.
 */
const improveMySmile: QuestionnaireConfigEntry = {
  id: Id.IMPROVE_MY_SMILE,
  navConfig: { showBackButton: true },
  dashboardFeatures: {
    analytics: {
      action: {
        continueButton: IMPROVE_MY_SMILE_ANALYTICS.INTRO_CARD_CONTINUE_BUTTON,
        getStartedButton: IMPROVE_MY_SMILE_ANALYTICS.INTRO_CARD_GET_STARTED_BUTTON,
        retakeButton: IMPROVE_MY_SMILE_ANALYTICS.INTRO_CARD_RETAKE_ASSESSMENT_BUTTON,
      },
    },
  },
  welcomeViewFeatures: welcome,
  digitalQuestionnaireFeatures: { ...questions, ...onOnePage, navigation: toDashboard },
  recommendationFeature: {},
};

/**
 * Each entry's own id becomes its key in the table, so ids must be unique: with a duplicate, the
 * later entry would silently win. The order has no other effect on lookups. The three Medicare
 * forms use the plain assessment and so have no notice. The freeze below covers the table only,
 * not the objects nested in it, some of which are shared between entries.
 */
const entries = [
  checkIn(Id.HEALTH_RISK_ASSESSMENT),
  individualCheckIn(),
  assessment(Id.MEDICARE_HEALTH_RISK_ASSESSMENT_37),
  assessment(Id.MEDICARE_HEALTH_RISK_ASSESSMENT_259),
  assessment(Id.MEDICARE_HEALTH_RISK_ASSESSMENT_944),
  improveMySmile,
  medicationReview,
  postDischarge,
];

/** Serves when the editors' table cannot be loaded. */
export const DigitalQuestionnaireConfig: QuestionnaireConfigTable = Object.freeze(
  Object.fromEntries(entries.map((entry) => [entry.id, entry])),
);
