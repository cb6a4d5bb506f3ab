/*
 * Gathers the style modules into one object with an entry for each sheet and passes on the colors
 * and layout constants, so that screens need a single import. defaultStyles wraps each sheet in a
 * function and hands them to lazyParts, so a call by itself builds none of them. The functions
 * hold on to the colors they were given; another palette therefore needs another call. Entry names
 * are what screens read, and they may differ from the name of the function behind them.
 */
import { lazyParts } from '@core/utils';

import { actionPlans, actionPlansCarousel, activity } from './actionPlans';
import { carePlan } from './carePlan';
import type { SdkColors } from './colors';
import * as consultations from './consultations';
import * as page from './dashboard';
import { defaultDateRangeSelectorModeStyles } from './dateRangeSelector';
import { devices, selfReported, stepConversion } from './devices';
import { defaultStyles as header } from './header';
import { contentDetails, healthNews } from './healthNews';
import { postAssessment } from './postAssessment';
import { programSheets } from './programs';
import * as entry from './questionnaireEntry';
import * as pages from './questionnairePages';
import * as rewards from './rewards';

export { colorNames } from './colorNames';
export { defaultSdkColors, getSdkColors, type SdkColors } from './colors';
export { CalendarColors } from './consultations';
export { IS_TABLET, PIXEL_RATIO, SCALE_FACTOR } from './layout';

/** The sheets of the wellness screens, each built when a screen first asks for it: one line for a sheet. */
export const defaultStyles = (colors: SdkColors) =>
  lazyParts({
    aboutBadges: () => rewards.aboutBadges(colors),
    actionPlans: () => actionPlans(colors),
    actionPlansCarousel: () => actionPlansCarousel(colors),
    activity: () => activity(colors),
    carePlan: () => carePlan(colors),
    // Takes no colors: this page uses fixed color names only, so it looks the same under another
    // palette.
    contentDetails: () => contentDetails(),
    badges: () => rewards.badges(colors),
    // The cpcc entries come from the consultations module, where the functions have shorter names.
    cpccAppointmentCardStyles: () => consultations.appointmentCard(colors),
    cpccAppointmentInfoStyles: () => consultations.appointmentInfo(colors),
    cpccCardStyles: () => consultations.card(),
    cpccConfirmationStyles: () => consultations.confirmation(colors),
    cpccScheduleStyles: () => consultations.schedule(colors),
    // One read builds both variants, since the choice between dark and light is left to whoever
    // uses the sheet.
    dateRangeSelector: () => ({
      dark: defaultDateRangeSelectorModeStyles(colors, true),
      light: defaultDateRangeSelectorModeStyles(colors, false),
    }),
    // Here page is the dashboard module, and this entry is only its container with the gaps
    // between cards.
    dashboard: () => page.dashboard(),
    dentalHealthAssessment: () => page.dentalHealthAssessment(colors),
    dentalHealthRiskAssessmentCard: () => page.dentalHealthRiskAssessmentCard(colors),
    // Built as a whole: reading one part, such as snapshot, also creates the sheets of the other
    // device screens, including the dark variants.
    devices: () => devices(colors),
    earnRewards: () => rewards.earnRewards(colors),
    // The header module also calls its function defaultStyles, hence the other name at the import.
    header: () => header(colors),
    healthNews: () => healthNews(colors),
    interestCard: () => page.interestCard(),
    manageMyHealthHeader: () => page.manageMyHealthHeader(colors),
    // Lazy on two levels. Reading programs runs programSheets, which prepares the shared card and
    // returns functions; the inner lazyParts then builds a sheet such as programTile only when
    // that one is read.
    programs: () => lazyParts(programSheets(colors)),
    rootContainer: () => page.rootContainer(colors),
    // Questionnaire sheets come from two modules: entry and pages. The prefix of a name does not
    // tell which; digitalQuestionnaireCompletedView, for one, is in entry.
    adaGinaScreen: () => entry.adaGinaScreen(colors),
    digitalQuestionnaire: () => pages.digitalQuestionnaire(),
    digitalQuestionnaireButtons: () => pages.digitalQuestionnaireButtons(),
    digitalQuestionnaireCompletedView: () => entry.digitalQuestionnaireCompletedView(),
    digitalQuestionnaireInput: () => pages.digitalQuestionnaireInput(colors),
    digitalQuestionnaireInputChoice: () => pages.digitalQuestionnaireInputChoice(),
    digitalQuestionnaireLastSaveBanner: () => pages.digitalQuestionnaireLastSaveBanner(colors),
    digitalQuestionnaireProgressBar: () => pages.digitalQuestionnaireProgressBar(colors),
    digitalQuestionnaireQuestion: () => pages.digitalQuestionnaireQuestion(colors),
    digitalQuestionnaireQuestions: () => pages.digitalQuestionnaireQuestions(colors),
    digitalQuestionnaireScrollButton: () => pages.digitalQuestionnaireScrollButton(colors),
    digitalQuestionnaireTeachingTopic: () => pages.digitalQuestionnaireTeachingTopic(),
    digitalQuetionniareFooterContent: () => pages.digitalQuetionniareFooterContent(colors),
    digitalQuetionniareHeaderContent: () => pages.digitalQuetionniareHeaderContent(colors),
    estimatedTimeAndIncentives: () => entry.estimatedTimeAndIncentives(colors),
    nurseHelpLineLink: () => entry.nurseHelpLineLink(colors),
    postAssessment: () => postAssessment(colors),
    questionnaire: () => entry.questionnaire(),
    questionnaireBottomDrawer: () => pages.questionnaireBottomDrawer(colors),
    questionnaireCategoryHeader: () => entry.questionnaireCategoryHeader(colors),
    questionnaireCategoryList: () => entry.questionnaireCategoryList(colors),
    talkToNurseView: () => entry.talkToNurseView(colors),
    welcomeView: () => entry.welcomeView(colors),
    // Has a right margin of 30; contentDetails carries an outerContainer of its own with 0 under
    // the same name.
    scrollToTop: () => page.scrollToTop(colors),
    // Lives in the devices module, as does stepConversion, but is an entry of its own and is built
    // apart from devices.
    selfReported: () => selfReported(colors),
    stepConversion: () => stepConversion(colors),
    yourHealth: () => rewards.yourHealth(),
  });

/**
 * Derived from the function, so a sheet added above appears in the type without a second edit, and
 * a removed one breaks its readers at compile time.
 */
export type SdkStyles = ReturnType<typeof defaultStyles>;
