import { LuxonDateFormat } from '@core/models';
import { useAsyncResource } from '@core/sdk';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import type { BenefitCoverage } from '../../contract';

export interface SupplementalCoverage {
  benefitCoverage: BenefitCoverage;
  contractUid: string;
}

export function useSupplementalHealthBenefits({ benefitCoverage, contractUid }: SupplementalCoverage) {
  const { benefitsService, content, styles } = useBenefitsContextOnly();
  const { effectiveDate, productId, terminationDate } = benefitCoverage;
  const [readDetails] = useAsyncResource(
    benefitsService.getSupplementalBenefitDetails,
    contractUid,
    effectiveDate.toFormat(LuxonDateFormat.YYYY_MM_DD),
    terminationDate.toFormat(LuxonDateFormat.YYYY_MM_DD),
  );
  const { benefitDetails = [], planDetails = [] } =
    readDetails().benefitsData.find(({ contractCode }) => contractCode === productId) ?? {};

  return {
    benefitDetails,
    content: content.supplementalHealthBenefits,
    parts: styles.parts,
    planDetails: planDetails.flatMap(({ benefits = [] }) => benefits),
  };
}
