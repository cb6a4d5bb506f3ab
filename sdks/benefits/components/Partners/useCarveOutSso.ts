/*
 * Loads the carve-out details for a coverage code and builds the handler for their link. A press
 * is recorded with the vendor name, then leads either to an external address or to the partner
 * page, depending on the link type.
 */
import { handleLinkNavigation } from '@core/device';
import { formatLabel } from '@core/format';
import { Benefits, VendorURLConfig } from '@core/models';
import { useAsyncResource } from '@core/sdk';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BENEFITS_TAGS } from '../../contract';
import { usePartnerPage } from '../../hooks/usePartnerPage';
import { getSelectedCoverageType } from '../../utils/costShares';

export function useCarveOutSso(coverageCode: Benefits.CoverageTypeCode) {
  const { benefitsService, metrics, styles } = useBenefitsContextOnly();
  const [readCarveOut] = useAsyncResource(
    benefitsService.getCarveOutVendorDetails,
    getSelectedCoverageType(coverageCode),
  );
  const { browser, openPage } = usePartnerPage();
  const carveOutData = readCarveOut();

  function onLinkPress() {
    // carveOutSSO is unpacked before the link type is looked at, so it must be present for
    // external links too.
    const { carveOutSSO, linkType, redirectUrl } = carveOutData;
    const { groupId, ssoVendor = '' } = carveOutSSO;
    metrics.trackAction(formatLabel(BENEFITS_TAGS.ACTIONS.BENEFITS_SSO_LINK, { linkText: ssoVendor }));
    // External links ignore the vendor and use redirectUrl. Other link types need a non-empty
    // vendor name, which is handed to the partner page together with the group ID.
    if (linkType === Benefits.LinkType.EXTERNAL) handleLinkNavigation(redirectUrl);
    else if (ssoVendor) openPage(VendorURLConfig.PARTNER, { groupId, vendorName: ssoVendor });
  }

  return { browser, carveOutData, onLinkPress, styles };
}
