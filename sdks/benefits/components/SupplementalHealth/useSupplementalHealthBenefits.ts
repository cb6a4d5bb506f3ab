/*
 * Loads supplemental benefits for a contract over the coverage dates and picks the entry that
 * belongs to the covered product. Plan details are flattened into one list of rows, and benefit
 * details keep their categories.
 */
import { formatDate } from '@core/format';
import { DateFormat } from '@core/models';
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
    formatDate(effectiveDate, DateFormat.YYYY_MM_DD),
    formatDate(terminationDate, DateFormat.YYYY_MM_DD),
  );
  // The entry matches when its contractCode equals the coverage's productId. With no match, the
  // empty object lets both defaults apply, so the view receives empty lists.
  const { benefitDetails = [], planDetails = [] } =
    readDetails().benefitsData.find(({ contractCode }) => contractCode === productId) ?? {};

  return {
    benefitDetails,
    content: content.supplementalHealthBenefits,
    parts: styles.parts,
    planDetails: planDetails.flatMap(({ benefits = [] }) => benefits),
  };
}
