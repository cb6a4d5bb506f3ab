import { View } from 'react-native';

import { type AppUrl, Benefits, Icon } from '@core/models';
import { DetailRow, Link, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BENEFITS_TAGS, type PharmacyCopayGroup } from '../../contract';

const { ACTIONS } = BENEFITS_TAGS;

const linkTags: Partial<Record<Benefits.SSOTypes, string>> = {
  [Benefits.SSOTypes.PHARMACY_ALL_PRESCRIPTIONS]: ACTIONS.PHARMACY_COPAY_ALL_PRESCRIPTIONS,
  [Benefits.SSOTypes.PHARMACY_FIND_PHARMACY]: ACTIONS.PHARMACY_COPAY_FIND_A_PHARMACY,
  [Benefits.SSOTypes.PHARMACY_PRICE_A_MEDICATION]: ACTIONS.PHARMACY_COPAY_PRICE_A_MEDICATION,
};

interface CopayNote {
  information: string;
  ssoLabel: string;
  ssoLink: AppUrl;
  ssoType: Benefits.SSOTypes;
}

function Note({ information, ssoLabel, ssoLink, ssoType, testID }: CopayNote & { testID: string }) {
  const { getIconNode, metrics, navigationHandler } = useBenefitsContextOnly();

  function onBenefitPharmacyLinkPress() {
    const tag = linkTags[ssoType];
    if (tag) metrics.trackAction(tag);
    navigationHandler.linkTo({ action: ssoLink });
  }

  return (
    <View>
      <Text bodySmall>{information}</Text>
      <Link
        iconEnd
        small
        icon={getIconNode(Icon.EXTERNAL_LINK)}
        label={ssoLabel}
        onPress={onBenefitPharmacyLinkPress}
        testID={testID}
      />
    </View>
  );
}

interface PharmacyCopayDetailsProps {
  copayDetails: PharmacyCopayGroup[];
  copayInformation: CopayNote & { title: string };
  disclaimer: CopayNote;
}

export function PharmacyCopayDetails({ copayDetails, copayInformation, disclaimer }: PharmacyCopayDetailsProps) {
  const { parts, pharmacyCopayDetails: styles } = useBenefitsContextOnly().styles;
  return (
    <View style={parts.stack}>
      <Text h3 accessibilityRole="header" style={parts.header}>
        {copayInformation.title}
      </Text>
      <Note {...copayInformation} testID="benefits.pharmacy.copayInformation" />
      <Note {...disclaimer} testID="benefits.pharmacy.disclaimer" />
      {copayDetails.map(({ copayValues, drugType }) => (
        <View key={drugType} style={styles.copayContainer}>
          <Text h4 accessibilityRole="header">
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
