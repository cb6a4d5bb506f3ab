import { formatLabel } from '@core/format';
import { Benefits } from '@core/models';
import { Button, Card, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { type BenefitCoverageType, BENEFITS_TAGS, BenefitsURLConfig } from '../../contract';
import { usePartnerPage } from '../../hooks/usePartnerPage';
import { ExternalLink } from '../ExternalLink';

interface SsoVendor {
  buttonType?: Benefits.ButtonType;
  key: BenefitsURLConfig;
  name: string;
}

const { BUTTON } = Benefits.ButtonType;

const ssoVendors: SsoVendor[] = [
  { key: BenefitsURLConfig.KPX, name: 'KPX', buttonType: BUTTON },
  { key: BenefitsURLConfig.MELVANE_VIEW, name: 'Melvane View' },
  { key: BenefitsURLConfig.ORSOLIN, name: 'Orsolin', buttonType: BUTTON },
  { key: BenefitsURLConfig.QUENDRA, name: 'Quendra', buttonType: BUTTON },
  { key: BenefitsURLConfig.TAMBREL_SSO, name: 'Tambrel', buttonType: BUTTON },
  { key: BenefitsURLConfig.UV, name: 'UV' },
  { key: BenefitsURLConfig.VESKOR, name: 'Veskor', buttonType: BUTTON },
];

/** The back end names these vendors by the key of their page. */
export function findSsoVendor({ vendorInfo }: BenefitCoverageType): SsoVendor | undefined {
  return ssoVendors.find(({ key }) => vendorInfo.some(({ vendorName }) => vendorName === key.toUpperCase()));
}

export function BenefitSsoCard({ hasStudentPlan, vendor }: { hasStudentPlan?: boolean; vendor: SsoVendor }) {
  const {
    content: { benefitSSOCard: content },
    metrics,
    styles: { parts },
  } = useBenefitsContextOnly();
  const { browser, openPage } = usePartnerPage();
  const buttonText = formatLabel(content.buttonText, { vendor: vendor.name });
  const isButton = vendor.buttonType === BUTTON;

  function onLinkPress() {
    metrics.trackAction(formatLabel(BENEFITS_TAGS.ACTIONS.BENEFITS_SSO_LINK, { linkText: vendor.name }));
    openPage(vendor.key);
  }

  return (
    <Card flat styles={parts.card}>
      {isButton && (
        <Text h3 accessibilityRole="header" style={parts.sectionTitle}>
          {content.planDetails}
        </Text>
      )}
      {!isButton && hasStudentPlan && <Text bodySmall>{content.visionMessage}</Text>}
      <Text h5>{formatLabel(content.descriptionHeader, { vendor: vendor.name })}</Text>
      <Text>{content.description}</Text>
      {isButton ? (
        <Button onPress={onLinkPress} title={buttonText} />
      ) : (
        <ExternalLink label={buttonText} onPress={onLinkPress} />
      )}
      {browser}
    </Card>
  );
}
