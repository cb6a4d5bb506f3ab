/*
 * Turns flags, member data and the host's links into one yes or no per optional widget. Both
 * layouts use the result, the legacy one through useLegacyWidgets, so a changed rule here reaches
 * both. The layouts put each value before `&&`, so it should stay a real boolean: a number such as
 * 0 would be rendered, which React Native doesn't allow outside a Text.
 */
import { AppUrl, Business, CoverageStatus } from '@core/models';

import { hasAssistantSection } from '../../components/Assistant/layouts';
import { getAdvanceAccessUrl } from '../../components/Widgets/useAdvanceAccessWidget';
import { DashboardFeatures as Flag } from '../../contract';
import { useDashboardContextOnly } from '../../DashboardContext';

/** Which of the optional widgets the member gets. One that leads to a feature needs that feature to be there. */
export function useHomeWidgets() {
  const { engagementService, features, navigationHandler, state } = useDashboardContextOnly();
  const { business, coverageStatus, hasAlternateBusinessAccount } = state.memberContext;
  // One enabled flag out of those given is enough, but the host must also be able to open the
  // link. HEALTH_WELLNESS alone can thus bring the programs widget.
  const leadsTo = (url: AppUrl, ...flags: Flag[]) => features.anyEnabled(flags) && navigationHandler.canLinkTo(url);

  return {
    activeChallenge: leadsTo(AppUrl.INCENTIVES_CHALLENGES, Flag.ACTIVE_CHALLENGES),
    advanceAccess: leadsTo(
      getAdvanceAccessUrl(features),
      Flag.ADVANCE_ACCESS,
      Flag.BREVANT_HEALTH_PROGRAM_VIRTUAL_ACCESS_PLUS,
    ),
    assistantBanner:
      features.isEnabled(Flag.GENERATIVE_AI) && !features.isEnabled(Flag.GENERATIVE_AI_LANDING_PAGE_REDESIGN),
    medicareGuide: business === Business.COMMERCIAL && features.isEnabled(Flag.ONBOARDING_MEDICARE),
    myHealthDashboard: leadsTo(AppUrl.MEM_ENGAGEMENT_HEALTH_DASHBOARD, Flag.ENGAGEMENT),
    pharmacy: features.isEnabled(Flag.PHARMACY_DASHBOARD_CARD),
    programs:
      engagementService !== undefined &&
      leadsTo(AppUrl.ENGAGEMENT_PROGRAMS_LANDING, Flag.DASHBOARD_PROGRAMS, Flag.HEALTH_WELLNESS),
    switcherMessage:
      business === Business.TOLVA && coverageStatus === CoverageStatus.INACTIVE && hasAlternateBusinessAccount === true,
    // The assistant's section has a greeting of its own.
    welcome: !hasAssistantSection(features),
  };
}
