/*
 * Works out what the landing shows from the feature flags, the member's claims and the places the
 * host can open. Sections are first built in full, each with rows that may come out empty, and
 * those without rows are dropped at the end. Rows either navigate within the micro app or go to
 * the host, and the latter exist only if the host knows the destination.
 */
import { useNavigationHandler } from '@microapps/runtime';
import { type ClaimType, Feature } from '@models/lib/claims';

import { type ClaimFilterType, getClaimTypeFromFilter } from '../claim/claimFilterType';
import { useClaims } from '../claim/useClaims';
import { useClaimsNavigation } from '../navigation';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import type { LandingItem } from './ListItem2';

/**
 * The order here is the order of the rows. The first entry is the filter passed to ClaimsSummary
 * and the key of the title in content.claimTypes; the second is the icon.
 */
const TYPES: [type: ClaimFilterType, icon: string][] = [
  ['medical', 'medical'],
  ['pharmacy', 'pharmacy'],
  ['dental', 'dental'],
  ['vision', 'vision'],
  ['chiropractic', 'chiropractic'],
];

interface LandingSection {
  id: string;
  data: LandingItem[];
  sectionTitle: string;
  text?: string;
}

export function useClaimsLandingMobile() {
  const { analyticsId, content, features } = useClaimsMicroappContext('claimsLandingMobile');
  const navigation = useClaimsNavigation();
  const host = useNavigationHandler();
  const { data: claims, isLoadingError, isPending, refetch } = useClaims();

  /** Only what the host has a place for. */
  const toHost = (destination: string, item: LandingItem): LandingItem[] =>
    host.canNavigate(destination) ? [{ ...item, onPress: () => host.navigate(destination) }] : [];

  // The list of types is also there when the claims could not be had.
  const has = (type: ClaimType) => claims?.some((claim) => claim.type.code === type) ?? true;

  // Has no onPress yet, because the same row leads to the host or to a screen of this micro app,
  // depending on the flags below.
  const submission: LandingItem = {
    analyticsId: analyticsId`submission-center-click`,
    id: 'submissionCenter',
    leftIcon: 'file-upload-outline',
    title: content.submitClaim,
  };
  // Classic submission wins when both flags are on. The row then goes to the host's
  // claims/submission, and if the host lacks that place there is no submission row, not a fallback
  // to ClaimSubmission. With neither flag the whole section is empty and falls away.
  const isClassic = features.has(Feature.CLASSIC_ONLINE_CLAIMS_SUBMISSION);
  const canSubmit = isClassic || features.has(Feature.SUBMISSION_CENTER);

  // The row for all claims is always there, and types follow only if a claim has them: claims of
  // medical and dental give three rows, an empty list gives one, and claims still undefined give
  // all six.
  const sections: LandingSection[] = [
    {
      id: 'claims',
      sectionTitle: content.yourClaims,
      text: content.yourClaimsText,
      data: [
        {
          analyticsId: analyticsId`claims-click`,
          id: 'all',
          leftIcon: 'account-injury-outline',
          onPress: () => navigation.navigate('ClaimsSummary'),
          title: content.allClaims,
        },
        ...TYPES.filter(([type]) => has(getClaimTypeFromFilter(type))).map(([type, leftIcon]) => ({
          analyticsId: analyticsId`claims-click`,
          id: type,
          leftIcon,
          onPress: () => navigation.navigate('ClaimsSummary', { type }),
          title: content.claimTypes[type],
        })),
      ],
    },
    {
      id: 'submission',
      sectionTitle: content.submission,
      data: [
        ...(isClassic ? toHost('claims/submission', submission) : []),
        ...(canSubmit && !isClassic ? [{ ...submission, onPress: () => navigation.navigate('ClaimSubmission') }] : []),
        ...(canSubmit
          ? toHost('claims/history', {
              analyticsId: analyticsId`submitted-claims-click`,
              id: 'submittedClaims',
              leftIcon: 'history',
              title: content.submittedClaims,
            })
          : []),
      ],
    },
    {
      id: 'eob',
      sectionTitle: content.eob,
      text: content.eobText,
      data: features.has(Feature.EOB_CENTER)
        ? [
            {
              analyticsId: analyticsId`eob-center-click`,
              id: 'eobCenter',
              leftIcon: 'text-box-check-outline',
              onPress: () => navigation.navigate('ClaimsEobCenter'),
              title: content.eobCenter,
            },
          ]
        : [],
    },
    {
      id: 'resources',
      sectionTitle: content.resources,
      data: [
        ...(features.has(Feature.RESOURCES_FORMS)
          ? toHost('claims/forms', {
              analyticsId: analyticsId`forms-click`,
              id: 'forms',
              leftIcon: 'file-document-outline',
              title: content.forms,
            })
          : []),
        ...toHost('contact-us', {
          analyticsId: analyticsId`contact-us-click`,
          id: 'contactUs',
          leftIcon: 'headset',
          title: content.contactUs,
        }),
      ],
    },
  ];

  // On an empty list memberHasNoClaims is true, while on undefined claims the comparison gives
  // false, which keeps "none" apart from "not known".
  return {
    hasFailed: isLoadingError,
    isLoading: isPending,
    memberHasNoClaims: claims?.length === 0,
    noClaimsMessage: content.noClaimsMessage,
    // The promise is dropped on purpose, so the alert's handler returns nothing.
    onRetry: () => void refetch(),
    sections: sections.filter(({ data }) => data.length > 0),
    showFinancialSummary: features.has(Feature.FINANCIAL_SUMMARY),
  };
}
