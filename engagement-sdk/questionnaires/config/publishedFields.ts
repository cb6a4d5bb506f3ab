/*
 * Splits a questionnaire entry into the fields that editors publish and those that belong to the
 * app, and joins the two again. One set of dotted paths decides which side a field is on. `pick`
 * walks an entry and keeps the leaves that a test on the path accepts: `publishedPart` passes the
 * set itself, `completeEntry` its opposite. Each leaf of a built-in entry thus falls on exactly
 * one side.
 */
import { isPlainObject, overlay } from '@core/utils';

import type { QuestionnaireConfigEntry } from './types';

type Fields = Record<string, unknown>;

/**
 * Puts the parent before each name: "categoryFeatures.ui" with "showIncentives" gives
 * "categoryFeatures.ui.showIncentives". A name may hold dots itself.
 */
const fields = (parent: string, ...names: string[]) => names.map((name) => `${parent}.${name}`);

const TIME_AND_INCENTIVES = ['showEstimatedTime', 'showEstimatedTimeAndIncentivesCard', 'showIncentives'];

/** What the editors decide about a questionnaire. All else in an entry is the app's own. */
const PUBLISHED = new Set([
  'id',
  'navConfig.showBackButton',
  ...fields('welcomeViewFeatures.analytics.action', 'doNotShowButton', 'nurseLineLink', 'optoutSubmit'),
  ...fields('welcomeViewFeatures.contentKey', 'welcomeHeadline', 'welcomeParagraph'),
  ...fields('welcomeViewFeatures.ui', 'showBody', 'showMemberName', 'showNurseLineLink', 'showSubTitle'),
  ...fields('welcomeViewFeatures.ui', ...TIME_AND_INCENTIVES),
  ...fields('categoryFeatures.ui', ...TIME_AND_INCENTIVES),
  ...fields(
    'digitalQuestionnaireFeatures',
    'lastSaveBanner.dateFormat',
    'navigation.questionnaireBottomDrawer.saveYesButton.navigateToMyHealthDashboard',
    'navigation.submitButton.navigateToAppointment',
    'onDemandLoadQuestionnaire',
    'questionnaire.hideGroupQuestion',
    'ui.showDoLaterButton',
    'viewModel.loadQuestionnaire.resetCookedQuestionnaire',
    'viewModel.loadQuestionnaire.resetQuestionnaire',
    'viewModel.resetViewModel.ingress',
    'viewModel.saveAnswerFromQuestionnaire',
  ),
  ...fields(
    'digitalQuestionnaireFeatures.analytics.action',
    'laterButton',
    'nextButton',
    'nurselineButton',
    'replacingKeyword',
    'saveButton',
    'saveExitButton',
  ),
  ...fields(
    'recommendationFeature.analytics',
    'action.actionPlanRecommendationLink',
    'action.healthNewsRecommendationLink',
    'action.programRecommendationLink',
    'replacementSubString',
  ),
]);

/**
 * Copies the wanted leaves and rebuilds the parents around them. A parent left with nothing is
 * dropped: picking the published fields of { navConfig: { showBackButton: true } } keeps it whole,
 * while picking the app's own gives {}.
 */
function pick(from: Fields, isWanted: (path: string) => boolean, parent = ''): Fields {
  const picked: Fields = {};
  for (const [name, value] of Object.entries(from)) {
    const path = parent + name;
    // Arrays and empty objects count as leaves and are judged by their own path. The path of a
    // filled object is never tested, so listing a parent in the set does not publish what is below
    // it.
    if (isPlainObject(value) && Object.keys(value).length > 0) {
      const part = pick(value, isWanted, `${path}.`);
      if (Object.keys(part).length > 0) picked[name] = part;
    } else if (isWanted(path)) picked[name] = value;
  }
  return picked;
}

/** The entry as the editors would publish it. */
export const publishedPart = (entry: QuestionnaireConfigEntry): QuestionnaireConfigEntry => ({
  ...pick({ ...entry }, (path) => PUBLISHED.has(path)),
  id: entry.id,
});

/** A published entry, with the app's own fields where it lacks them. */
export function completeEntry(
  published: QuestionnaireConfigEntry,
  builtIn: QuestionnaireConfigEntry | undefined,
): QuestionnaireConfigEntry {
  // Published paths are left out here on purpose: a switch that the document lacks stays missing,
  // and so off, instead of falling back to the built-in value. Without a built-in entry this is an
  // empty object.
  const own = pick({ ...builtIn }, (path) => !PUBLISHED.has(path));
  return {
    ...overlay<Partial<QuestionnaireConfigEntry>>(own, published),
    id: published.id,
    // No document can take away a member's consent.
    noticeFeatures: builtIn?.noticeFeatures,
  };
}
