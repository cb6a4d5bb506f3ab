/*
 * Renders the formulary link from the data and press handler of useBenefitsDrugFormulary. A
 * default stands in for an absent contractUid, so the hook receives a string in either case.
 */
import { Icon } from '@core/models';
import { FeatureLink } from '@ui';

import { useBenefitsDrugFormulary } from './useBenefitsDrugFormulary';

export function BenefitsDrugFormulary({ contractUid = '' }: { contractUid?: string }) {
  const { drugFormularyData, getIcon, onDrugFormularyLinkPress } = useBenefitsDrugFormulary(contractUid);

  return (
    <FeatureLink
      description={drugFormularyData.linkDescription}
      icon={getIcon(Icon.PRESCRIPTION_PILL_BOTTLE)}
      linkIcon={getIcon(Icon.EXTERNAL_LINK)}
      linkText={drugFormularyData.linkAction}
      onPress={onDrugFormularyLinkPress}
      title={drugFormularyData.linkTitle}
    />
  );
}
