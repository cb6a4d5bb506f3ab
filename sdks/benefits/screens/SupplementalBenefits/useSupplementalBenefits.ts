/*
 * Loads the supplemental benefits of one coverage, flattens the nested groups into a single list
 * and supplies the navigation handlers for the screen.
 */
import { Benefits } from '@core/models';
import { useAsyncResource } from '@core/sdk';

import { useBenefitsContext } from '../../BenefitsContext';
import { Screen } from '../../contract';
import type { SelectedCoverage } from '../../hooks/useSelectedCoverage';

const planType = Benefits.CoverageTypeCode.SUPPLEMENTAL;

export function useSupplementalBenefits({ benefitCoverage, coverageCode }: SelectedCoverage) {
  const { benefitsService, content, getIllustration, navigation, styles } = useBenefitsContext();
  const { benefitDetailsCode, coverageKey } = benefitCoverage;
  // planType is fixed here. The commercial service doesn't send it to the back end but gives it to
  // the adapter along with the answer.
  const [readBenefits] = useAsyncResource(benefitsService.getBenefitNss, coverageKey, planType, benefitDetailsCode);

  return {
    content: content.supplementalBenefits,
    getIllustration,
    groups: readBenefits().alphaBenefitGroups.flatMap(({ data }) => data),
    // The title says which group was pressed, since the coverage and plan type are the same for
    // the whole list.
    onGroupPress: (title: string) =>
      navigation.navigate(Screen.NSS_BENEFIT_DETAILS, { coverageCode, coverageKey, planType, title }),
    onProgramsPress: () => navigation.navigate(Screen.BENEFITS_PROGRAMS),
    parts: styles.parts,
  };
}
