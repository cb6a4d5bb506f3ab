/*
 * Lists the member's claims by kind on the landing, with a count and a link to the summary of that
 * kind. The claims come from a reader called during render, so loading and failure are left to the
 * boundary that ClaimsLanding puts around it. Without claims an empty state takes the place of the
 * list.
 */
import { formatLabel, pluralize } from '@core/format';
import { Icon } from '@core/models';
import { CTACardList, EmptyState } from '@ui';

import { useClaimsContext } from '../../ClaimsContext';
import { type ClaimsByType, Screen } from '../../contract';

/**
 * The order here is the order of the rows. The names serve as keys of the summary and of the
 * texts, and go to the summary screen as its parameter.
 */
const CLAIM_TYPES = [
  { claimType: 'medical', icon: Icon.STETHOSCOPE },
  { claimType: 'pharmacy', icon: Icon.PILL },
  { claimType: 'dental', icon: Icon.TOOTH },
  { claimType: 'vision', icon: Icon.GLASSES },
] as const;

const hasClaims = (summary: ClaimsByType) => Object.values(summary).some((claims) => claims.length > 0);

/** One row for each kind of claim that the member has. */
export function ClaimTypes({ claimsReader }: { claimsReader: () => ClaimsByType }) {
  const { content, getIconNode, navigation } = useClaimsContext('claimsLandingPage');
  const summary = claimsReader();
  if (!hasClaims(summary)) return <EmptyState body={content.noClaimsMessageText} title={content.noClaimsTitle} />;

  const items = CLAIM_TYPES.flatMap(({ claimType, icon }) => {
    const count = summary[claimType].length;
    // flatMap drops an empty array, so a kind without claims gets no row. Two dental claims and
    // one medical give two rows, medical first.
    if (count === 0) return [];
    return {
      icon: getIconNode(icon),
      onPress: () => navigation.navigate(Screen.CLAIMS_SUMMARY, { claimType }),
      subtitle: formatLabel(pluralize(count, content.oneClaim, content.claimCount), { count }),
      testID: `claims.landing.${claimType}`,
      title: content.typeOfClaim[claimType],
    };
  });
  return (
    <CTACardList
      icon={getIconNode(Icon.PAID_BILL)}
      items={items}
      subtitle={content.lastTwoYears}
      title={content.yourClaims}
    />
  );
}
