/*
 * Shows up to three of the member's newest claims across the kinds, or nothing when there are
 * none. Like ClaimTypes, it calls the reader during render and so belongs inside a boundary.
 */
import { View } from 'react-native';

import { Card, Text } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import type { ClaimsByType } from '../../contract';
import { ClaimListItem } from '../ClaimsSummary/ClaimListItem';

const SHOWN = 3;

/** Where the member's newest claims stand, of whichever kind. */
export function LatestClaims({ claimsReader }: { claimsReader: () => ClaimsByType }) {
  const { content, styles: sheets } = useClaimsContextOnly();
  const styles = sheets.claimsLanding;
  // flat makes a new array, so sorting leaves the reader's data untouched. The ISO dates sort as
  // text: 2024-03-01 comes before 2024-02-29, and an empty date goes last.
  const latest = Object.values(claimsReader())
    .flat()
    .sort((a, b) => b.startDate.localeCompare(a.startDate))
    .slice(0, SHOWN);
  if (latest.length === 0) return null;

  return (
    <View testID="claims.landing.latest">
      <Text h2 role="heading">
        {content.claimsLandingPage.latestClaims}
      </Text>
      <Card noPadding styles={{ container: styles.latestClaims }}>
        {latest.map((claim) => (
          <ClaimListItem key={claim.claimId} claim={claim} />
        ))}
      </Card>
    </View>
  );
}
