/*
 * Supplies the side navigation with its items, the handler for a press and the test for the active
 * item. Item ids are mostly screen names, so a press can navigate straight to the id. The
 * exception is resources, which is a section of the ClaimsSummary screen and is reached through
 * its scroll params. The same params later tell whether resources or ClaimsSummary counts as
 * active.
 */
import { useMetrics, useNavigationHandler } from '@microapps/runtime';
import { Feature } from '@models/lib/claims';
import { useRoute } from '@react-navigation/native';

import { useClaimsNavigation } from '../navigation';
import type { ClaimsParamList, ClaimsScreen, ClaimSection } from '../paths';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';

const ITEMS = [
  { id: 'ClaimsSummary', icon: 'account-injury-outline', title: 'claims' },
  {
    id: 'ClaimSubmission',
    feature: Feature.SUBMISSION_CENTER,
    icon: 'file-upload-outline',
    title: 'claimsSubmissionCenter',
  },
  {
    id: 'ClaimsEobCenter',
    feature: Feature.EOB_CENTER,
    icon: 'text-box-check-outline',
    title: 'explanationOfBenefitsCenter',
  },
  {
    id: 'FinancialSummary',
    feature: Feature.FINANCIAL_SUMMARY,
    icon: 'receipt-text-outline',
    title: 'financialSummary',
  },
  { id: 'resources', icon: 'book-outline', title: 'resources' },
] as const;

type ItemId = (typeof ITEMS)[number]['id'];

const isItem = (id: string): id is ItemId => ITEMS.some((item) => item.id === id);

/** Screens that belong to the place of another one. */
const PLACES: Partial<Record<ClaimsScreen, ItemId>> = {
  BillingTerms: 'ClaimsSummary',
  ClaimQuestionnaire: 'ClaimSubmission',
  ClaimsEobPharmacySummary: 'ClaimsEobCenter',
  ClaimsEobSummary: 'ClaimsEobCenter',
  ClaimsLanding: 'ClaimsSummary',
  ClaimSubmissionConfirmation: 'ClaimSubmission',
  ClaimSubmissionFormTypeSelection: 'ClaimSubmission',
};

/**
 * These two stay in the menu when SUMMARY_FILTER is off; the other three need that flag besides
 * any of their own.
 */
const isWithoutSummary = (id: ItemId) => id === 'ClaimSubmission' || id === 'resources';

export function useClaimsSideNavigation() {
  const { analyticsId, content, features, testId } = useClaimsMicroappContext('claimsSideNavigation');
  const { trackAction } = useMetrics('claimsSideNavigation');
  const host = useNavigationHandler();
  const navigation = useClaimsNavigation();
  const { name, params } = useRoute<{ key: string; name: ClaimsScreen; params?: ClaimsParamList['ClaimsSummary'] }>();
  const isSummary = name === 'ClaimsSummary';

  // The time stamp makes the params differ on a second press for the same section, which would
  // otherwise look unchanged.
  const scrollTo = (section: ClaimSection, kept?: ClaimsParamList['ClaimsSummary']) =>
    navigation.navigate('ClaimsSummary', { ...kept, scrollTo: section, scrollTrigger: Date.now() });

  function handleNavigation(itemId: string, subItemId?: string): void {
    const id = subItemId ?? itemId;
    void trackAction(analyticsId`nav-${id}-click`);
    // Narrows the string to a known id before it is used as a screen name. The press has already
    // been reported by then.
    if (!isItem(id)) throw new Error('invalid claim screen passed');
    // Going to resources from the summary keeps its present params, such as a type filter.
    // Pressing ClaimsSummary while already there passes none of them on and scrolls to the claims.
    if (id === 'resources') scrollTo('resources', isSummary ? params : undefined);
    else if (id === 'ClaimSubmission' && features.has(Feature.CLASSIC_ONLINE_CLAIMS_SUBMISSION))
      host.navigate('claims/submission');
    else if (id === 'ClaimsSummary' && isSummary) scrollTo('claims');
    else navigation.navigate(id);
  }

  function isItemActive(itemId: string, subItemId?: string): boolean {
    const isAtResources = isSummary && params?.scrollTo === 'resources';
    // Screens without an entry in PLACES stand for themselves. On ClaimQuestionnaire the place is
    // ClaimSubmission, so that item is active; on ClaimsSummary with scrollTo set to resources,
    // only resources is.
    const place = isAtResources ? 'resources' : (PLACES[name] ?? name);
    return place === (subItemId ?? itemId);
  }

  // An item without a feature passes the first test. With SUBMISSION_CENTER on and SUMMARY_FILTER
  // off, ClaimSubmission and resources remain.
  const navigationItems = ITEMS.filter(
    (item) =>
      (!('feature' in item) || features.has(item.feature)) &&
      (features.has(Feature.SUMMARY_FILTER) || isWithoutSummary(item.id)),
  ).map(({ icon, id, title }) => ({ icon, id, title: content[title] }));

  return { handleNavigation, isItemActive, navigationItems, testId };
}
