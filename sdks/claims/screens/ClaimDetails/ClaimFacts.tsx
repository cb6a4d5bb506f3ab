import { View } from 'react-native';

import { formatDate } from '@core/format';
import { Text } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { getProviderName, hideIfSensitive } from '../../components/claimFacts';
import type { ClaimDetailsRecord } from '../../contract';
import { getFullName } from '../../utils/format';
import { ClaimDetailRow } from './ClaimDetailRow';
import { getNetworkSectionLabels } from './getNetworkSectionLabels';

export function ClaimFacts({ claimDetails }: { claimDetails: ClaimDetailsRecord }) {
  const { content, styles } = useClaimsContextOnly();
  const { claim, claimTrackingId, pharmacyDetails } = claimDetails;
  const texts = content.claimDetails;
  const spoken = getNetworkSectionLabels(claim, content);
  const [drug] = pharmacyDetails ?? [];
  const { patientViewOnly } = content.refineClaimsPage;
  const practice = hideIfSensitive(claim.billingProvider?.organizationName, patientViewOnly);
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
      <ClaimDetailRow label={texts.billedBy} value={practice} />
      {claim.inNetwork !== undefined && (
        <ClaimDetailRow label={texts.network} spoken={spoken.networkType} value={network} />
      )}
      <ClaimDetailRow label={texts.serviceDate} spoken={spoken.serviceDate} value={formatDate(claim.startDate)} />
      <ClaimDetailRow label={texts.receivedDate} spoken={spoken.receiveDate} value={formatDate(claim.receiveDate)} />
      <ClaimDetailRow label={texts.claimProcessed} spoken={spoken.processDate} value={formatDate(claim.processDate)} />
      <ClaimDetailRow label={texts.claimNumber} value={claim.claimId} />
      <ClaimDetailRow
        label={texts.claimTrackingID}
        spoken={`${texts.claimTrackingIDAccessibilityLabel} ${claimTrackingId}`}
        value={claimTrackingId}
      />
      <ClaimDetailRow label={texts.drugName} value={drug?.drugName} />
      <ClaimDetailRow label={texts.prescriptionNumber} value={drug?.prescriptionNumber} />
      <ClaimDetailRow label={texts.quantity} value={drug?.quantity?.toString()} />
      <ClaimDetailRow label={texts.daysSupply} value={drug?.daysSupply?.toString()} />
    </View>
  );
}
