import { CoreFeatures } from '@core/features';
import { AppUrl } from '@core/models';
import { EngagementFeatures, EngagementRoutes } from '@sdks/engagement/contract';
import { IncentivesScreen } from '@sdks/incentives/contract';

import { getMovedScreen, moveParams, routesWithOtherParams } from '../../features/engagement/routeMoves';
import { type ParsedUrl, withQuery } from '../links/appPath';
import type { NavigationHost } from '../NavigationHost';
import { mapLegacyVeltraceParams } from './mapLegacyVeltraceParams';

type RouteOverride = (link: { appUrl: string; parsedUrl: ParsedUrl; businessContext: NavigationHost }) => string;

const to =
  (destination: AppUrl): RouteOverride =>
  ({ parsedUrl }) =>
    withQuery(destination, parsedUrl.query);

const toFinderSearch: RouteOverride = ({ parsedUrl, businessContext }) =>
  withQuery(AppUrl.FIND_CARE_SEARCH, mapLegacyVeltraceParams(parsedUrl, businessContext.enabledFeatures));

const toChallenges: RouteOverride = ({ parsedUrl }) =>
  withQuery(AppUrl.INCENTIVES_LANDING, { ...parsedUrl.query, path: IncentivesScreen.CHALLENGES });

/** A sign-on to an account's vendor still needs the portal's page. */
const toSpendingAccounts: RouteOverride = ({ appUrl, businessContext, parsedUrl }) =>
  businessContext.enabledFeatures.has(CoreFeatures.LUMENO_SPENDING_ACCOUNTS) && !parsedUrl.query.vendor
    ? withQuery(AppUrl.LUMENO_SPENDING_ACCOUNTS, parsedUrl.query)
    : appUrl;

const toClaim: RouteOverride = ({ appUrl, businessContext, parsedUrl: { query } }) =>
  businessContext.enabledFeatures.has(CoreFeatures.LUMENO_CLAIMS)
    ? withQuery(`${AppUrl.LUMENO_CLAIMS}/summary`, { claimId: query.claimNumber })
    : appUrl;

/** The flags of the coach's programs are their ids. */
const toCoach: RouteOverride = ({ businessContext, parsedUrl }) => {
  const { LARK, WBC, WBCLARK } = EngagementFeatures;
  const programId = [WBCLARK, WBC, LARK].find((id) => businessContext.enabledFeatures.has(id));
  return programId
    ? withQuery(AppUrl.PROGRAMS_DETAILS, { ...parsedUrl.query, programId })
    : AppUrl.ENGAGEMENT_PROGRAMS_LANDING;
};

/** For its successor, the link of a wellness screen needs other parameters. */
const toMovedScreen =
  (route: string): RouteOverride =>
  ({ appUrl, businessContext, parsedUrl: { pathname, query } }) =>
    getMovedScreen(route, businessContext.enabledFeatures)
      ? withQuery(pathname, { ...moveParams(route, query) })
      : appUrl;

/** What follows a questionnaire's welcome, which asks for the member's consent. */
const afterWelcome = [
  EngagementRoutes.ADA_GINA_SCREEN,
  EngagementRoutes.DIGITAL_QUESTIONNAIRE,
  EngagementRoutes.QUESTIONNAIRE_CATEGORY,
];

/** Paths that stand for another destination on both lines, by lower-cased pathname. */
export const routeOverrides = new Map<string, RouteOverride>([
  ['/benefits', to(AppUrl.BENEFITS_LANDING)],
  [AppUrl.CLAIM_DETAILS, toClaim],
  [AppUrl.LUMENO_CLAIMS, to(AppUrl.CLAIMS_LANDING)],
  ['/idcard', to(AppUrl.IDCARD_LANDING)],
  [AppUrl.INCENTIVES_CHALLENGES, toChallenges],
  ['/messages', to(AppUrl.MESSAGE_CENTER_SUMMARY)],
  ['/pharmacy', to(AppUrl.PHARMACY_LANDING)],
  ['/providerfinder', toFinderSearch],
  [AppUrl.SPENDING_ACCOUNTS, toSpendingAccounts],
  [AppUrl.WELL_BEING_COACH_DIRECTOR, toCoach],
  ...afterWelcome.map((route) => [`/${route.toLowerCase()}`, to(AppUrl.QUESTIONNAIRE_WELCOME_VIEW)] as const),
  ...routesWithOtherParams.map((route) => [`/${route.toLowerCase()}`, toMovedScreen(route)] as const),
]);
