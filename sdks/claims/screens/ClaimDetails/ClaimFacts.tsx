/*
 * Lists the facts of a claim apart from its costs: patient, provider, network, dates, numbers and
 * the drug. Most rows are written without a condition, because ClaimDetailRow leaves out a row
 * that has no value. Facts that need formatting or a spoken text go to that row directly, the
 * others through ClaimServiceDetails.
 */
import { View } from 'react-native';

import { formatDate, getFullName } from '@core/format';
import { Text } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { getProviderName, hideIfSensitive } from '../../components/claimFacts';
import type { ClaimDetailsRecord } from '../../contract';
import { ClaimDetailRow } from './ClaimDetailRow';
import { ClaimServiceDetails } from './ClaimServiceDetails';
import { getNetworkSectionLabels } from './getNetworkSectionLabels';

export function ClaimFacts({ claimDetails }: { claimDetails: ClaimDetailsRecord }) {
  const { content, styles } = useClaimsContextOnly();
  const { claim, claimTrackingId, pharmacyDetails } = claimDetails;
  const texts = content.claimDetails;
  // Replaces the visible texts for screen readers. The value still decides whether a row appears,
  // so a spoken text for a missing fact is never used.
  const spoken = getNetworkSectionLabels(claim, content);
  // Just the first drug is shown. Without pharmacyDetails the empty array keeps the destructuring
  // from throwing, drug is undefined and its four rows drop out.
  const [drug] = pharmacyDetails ?? [];
  const { patientViewOnly } = content.refineClaimsPage;
  const practice = hideIfSensitive(claim.billingProvider?.organizationName, patientViewOnly);
  // An undefined inNetwork would read as out of network here, which is why the network row is the
  // one with a check of its own below.
  const network = claim.inNetwork ? texts.inNetwork : texts.outNetwork;

  return (
    <View style={styles.claimDetails.section}>
      <Text h2 role="heading" style={styles.claimDetails.heading}>
        {texts.aboutThisClaim}
      </Text>
      <ClaimDetailRow label={texts.patient} spoken={spoken.patientInfo} value={getFullName(claim.patient)} />
      <ClaimDetailRow
        label={texts.provider}
        spoken={spoken.organization}
        value={getProviderName(claim, patientViewOnly)}
      />
      <ClaimServiceDetails description={practice} title="billedBy" />
      {claim.inNetwork !== undefined && (
        <ClaimDetailRow label={texts.network} spoken={spoken.networkType} value={network} />
      )}
      <ClaimDetailRow label={texts.serviceDate} spoken={spoken.serviceDate} value={formatDate(claim.startDate)} />
      <ClaimDetailRow label={texts.receivedDate} spoken={spoken.receiveDate} value={formatDate(claim.receiveDate)} />
      <ClaimDetailRow label={texts.claimProcessed} spoken={spoken.processDate} value={formatDate(claim.processDate)} />
      <ClaimServiceDetails description={claim.claimId} title="claimNumber" />
      <ClaimServiceDetails description={claimTrackingId} title="claimTrackingID" />
      <ClaimServiceDetails description={drug?.drugName} title="drugName" />
      <ClaimServiceDetails description={drug?.prescriptionNumber} title="prescriptionNumber" />
      <ClaimServiceDetails description={drug?.quantity} title="quantity" />
      <ClaimServiceDetails description={drug?.daysSupply} title="daysSupply" />
    </View>
  );
}
