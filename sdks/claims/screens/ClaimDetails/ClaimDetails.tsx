/*
 * Assembles the page of a single claim from what useClaimDetails returns: header, notices, facts,
 * costs and documents. The hook settles the status and the totals once, and the sections receive
 * them as props, so header and cost breakdown work from the same figures.
 */
import { View } from 'react-native';

import { InlineAlert, InlineBoundary, ScrollView } from '@ui';

import { ClaimsNotifications } from '../../components/Notifications/ClaimsNotifications';
import { CaliforniaSensitiveClaimsAlert } from './CaliforniaSensitiveClaimsAlert';
import { ClaimDenied } from './ClaimDenied';
import { ClaimEobs } from './ClaimEobs';
import { ClaimFacts } from './ClaimFacts';
import { ClaimHeader } from './ClaimHeader';
import { ServiceLines } from './ServiceLines';
import { TruePatientResponsibility } from './TruePatientResponsibility';
import { useClaimDetails } from './useClaimDetails';

export function ClaimDetails() {
  const {
    claimDetails,
    content,
    hasPrice,
    isDenied,
    isPending,
    onViewBillingTermPress,
    showsCaliforniaNotice,
    styles,
    totals,
  } = useClaimDetails();
  // The default for eobs lets the length check below work when there are none, and the documents
  // section is then left out.
  const { claim, eobs = [], explanationCodes, servicesRendered } = claimDetails;
  const alertStyles = { container: styles.alert };

  // Leaving whatYouPay undefined hides the amount in the header of a pending claim. For other
  // claims a missing responsibility is passed as 0, which the header does show. The pending and
  // denied notices can't appear together, since both flags compare the same status.
  return (
    <ScrollView contentContainerStyle={styles.content} testID="claims.details">
      <ClaimHeader claim={claim} whatYouPay={isPending ? undefined : (totals.memberResponsibilityAmount ?? 0)} />
      {isPending && <InlineAlert styles={alertStyles}>{content.pendingMessage}</InlineAlert>}
      {showsCaliforniaNotice && <CaliforniaSensitiveClaimsAlert />}
      {isDenied && <ClaimDenied explanationCodes={explanationCodes} />}
      <ClaimFacts claimDetails={claimDetails} />
      <View style={styles.section}>
        <ServiceLines
          isPending={isPending}
          onTermPress={onViewBillingTermPress}
          serviceLines={servicesRendered}
          totals={totals}
        />
        {hasPrice && <TruePatientResponsibility claimDetails={claimDetails} />}
      </View>
      <View>
        {eobs.length > 0 && <ClaimEobs claim={claim} eobs={eobs} />}
        <InlineBoundary expectedHeight={0}>
          <ClaimsNotifications claimId={claim.claimId} />
        </InlineBoundary>
      </View>
    </ScrollView>
  );
}
