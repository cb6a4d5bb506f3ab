import { handleLinkNavigation } from '@core/device';
import { formatLabel } from '@core/format';
import { Benefits, VendorURLConfig } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { Card, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BENEFITS_TAGS } from '../../contract';
import { usePartnerPage } from '../../hooks/usePartnerPage';
import { getSelectedCoverageType } from '../../utils/costShares';
import { ExternalLink } from '../ExternalLink';

export function CarveOutSso({ coverageCode }: { coverageCode: Benefits.CoverageTypeCode }) {
  const { benefitsService, metrics, styles } = useBenefitsContextOnly();
  const [readCarveOut] = useAsyncResource(
    benefitsService.getCarveOutVendorDetails,
    getSelectedCoverageType(coverageCode),
  );
  const { browser, openPage } = usePartnerPage();
  const { buttonText, carveOutSSO, description, header, linkType, redirectUrl, subDescription } = readCarveOut();

  function onLinkPress() {
    const { groupId, ssoVendor = '' } = carveOutSSO;
    metrics.trackAction(formatLabel(BENEFITS_TAGS.ACTIONS.BENEFITS_SSO_LINK, { linkText: ssoVendor }));
    if (linkType === Benefits.LinkType.EXTERNAL) handleLinkNavigation(redirectUrl);
    else if (ssoVendor) openPage(VendorURLConfig.PARTNER, { groupId, vendorName: ssoVendor });
  }

  return (
    <Card flat styles={styles.parts.card}>
      <Text h5 accessibilityRole="header">
        {header}
      </Text>
      {description ? <Text>{description}</Text> : null}
      {subDescription ? <Text>{subDescription}</Text> : null}
      <ExternalLink label={buttonText} onPress={onLinkPress} testID="benefits.carveOut.link" />
      {browser}
    </Card>
  );
}
