/*
 * Loads the programs for the dashboard and decides where a press on one leads: through single
 * sign-on or to the app's details page. usePrograms suspends, so it needs a Suspense boundary
 * above the component that calls it. useProgramsWidget loads nothing itself and receives the
 * pressed program as an argument.
 */
import { AppUrl, Engagement } from '@core/models';
import { useAsyncResource } from '@core/sdk';

import { DashboardFeatures, LEGACY_DASHBOARD_TAGS, type Program } from '../../contract';
import { useDashboardContextOnly, useDashboardContext } from '../../DashboardContext';

const MAX_PROGRAMS = 3;
const TAGS = LEGACY_DASHBOARD_TAGS.ACTIONS.PROGRAMS;

/**
 * Takes the place of a missing engagement service. The resource hook can then still be called on
 * each render, and the result is an empty list.
 */
const noPrograms = async (_options: object): Promise<Program[]> => [];

/** The first few programs. Suspends while they load. */
export function usePrograms(): Program[] {
  const { engagementService, features } = useDashboardContextOnly();
  const [readPrograms] = useAsyncResource(engagementService?.getPrograms ?? noPrograms, {
    prioritizeThirdyParty: features.isEnabled(DashboardFeatures.DASHBOARD_PROGRAMS),
  });
  // Keeps the service's order: of five programs the first three are shown, and of two both.
  return readPrograms().slice(0, MAX_PROGRAMS);
}

export function useProgramsWidget() {
  const { content, metrics, navigationHandler, ssoNavigationToEngagementProgram, theme } =
    useDashboardContext('programs');

  function onMoreLinkPress() {
    metrics.trackAction(TAGS.VIEW_ALL_PROGRAMS);
    navigationHandler.linkTo({ action: AppUrl.ENGAGEMENT_PROGRAMS_LANDING });
  }

  function onProgramCardPress(program: Program) {
    const { hasProgramDetail, id, ssoNavigationPayload, thirdPartyProgram, title } = program;
    metrics.trackAction(TAGS.viewProgram(title));
    const isRiskAssessment = id === Engagement.ProgramID.BREVANT_HEALTH_RISK_ASSESSMENT_PROGRAM_ID;
    // Single sign-on is for programs without a detail page that carry a payload. The risk
    // assessment is the exception and goes to the details page even when it meets both conditions.
    if (!hasProgramDetail && ssoNavigationPayload && !isRiskAssessment) {
      ssoNavigationToEngagementProgram(navigationHandler, ssoNavigationPayload);
      return;
    }
    // For a program that is not from a third party this value is falsy, and spreading it adds
    // nothing, so the params hold only programId.
    const partner = thirdPartyProgram && { programType: true, selectedVendorProgram: program };
    navigationHandler.linkTo({ action: AppUrl.PROGRAMS_DETAILS, params: { programId: id, ...partner } });
  }

  return { content, onMoreLinkPress, onProgramCardPress, scale: theme.scale };
}
