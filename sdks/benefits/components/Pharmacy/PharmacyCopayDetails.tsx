/*
 * Lists what drugs cost through one way of buying them, under a title and two notes with links.
 * Rows are grouped by drug type, and a group holds one row per named copay. Note handles both
 * notes, and its links go through usePharmacyCopayDetails for tracking and navigation.
 */
import { View } from 'react-native';

import type { AppUrl, Benefits } from '@core/models';
import { DetailRow, ExternalLink, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import type { PharmacyCopayGroup } from '../../contract';
import { usePharmacyCopayDetails } from './usePharmacyCopayDetails';

/**
 * ssoLink says where the note's link leads, ssoType which tag is recorded for it.
 */
interface CopayNote {
  information: string;
  ssoLabel: string;
  ssoLink: AppUrl;
  ssoType: Benefits.SSOTypes;
}

function Note({ information, ssoLabel, ssoLink, ssoType, testID }: CopayNote & { testID: string }) {
  const { onBenefitPharmacyLinkPress } = usePharmacyCopayDetails();
  return (
    <View>
      <Text bodySmall>{information}</Text>
      <ExternalLink
        small
        label={ssoLabel}
        onPress={() => onBenefitPharmacyLinkPress(ssoLink, ssoType)}
        testID={testID}
      />
    </View>
  );
}

interface PharmacyCopayDetailsProps {
  copayDetails: PharmacyCopayGroup[];
  /**
   * The title is used for the section's heading; Note doesn't read it.
   */
  copayInformation: CopayNote & { title: string };
  disclaimer: CopayNote;
}

/**
 * drugType keys the groups and copayName the rows within one, so drug types must be unique in
 * copayDetails and copay names unique in their group.
 */
export function PharmacyCopayDetails({ copayDetails, copayInformation, disclaimer }: PharmacyCopayDetailsProps) {
  const { parts, pharmacyCopayDetails: styles } = useBenefitsContextOnly().styles;
  // The tier is not sold this way.
  if (copayDetails.length === 0) return null;
  return (
    <View style={parts.stack}>
      <Text h3 role="heading" style={parts.header}>
        {copayInformation.title}
      </Text>
      <Note {...copayInformation} testID="benefits.pharmacy.copayInformation" />
      <Note {...disclaimer} testID="benefits.pharmacy.disclaimer" />
      {copayDetails.map(({ copayValues, drugType }) => (
        <View key={drugType} style={styles.copayContainer}>
          <Text h4 role="heading">
            {drugType}
          </Text>
          {copayValues.map(({ copayName, value }) => (
            <DetailRow key={copayName} label={copayName} value={value} />
          ))}
        </View>
      ))}
    </View>
  );
}
