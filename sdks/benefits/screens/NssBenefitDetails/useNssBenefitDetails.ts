/*
 * Finds the entry that the route names among a coverage's benefits and picks the category name to
 * go with it. The coverage gives the key and details code for the request, the route gives the
 * plan type and the title.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';

import { Benefits } from '@core/models';
import { useAsyncResource } from '@core/sdk';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import type { BenefitCoverage, BenefitsParamList, Screen } from '../../contract';

const { BENEFITS_DETAILS, SUPPLEMENTAL_BENEFITS } = Benefits.BenefitsCategoryName;

export function useNssBenefitDetails({ benefitDetailsCode, coverageKey }: BenefitCoverage) {
  const { benefitsService, content } = useBenefitsContextOnly();
  const { planType, title } = useRoute<RouteProp<BenefitsParamList, Screen.NSS_BENEFIT_DETAILS>>().params;
  // Uses the same service method and argument order as NssIndex, which passes its coverage code on
  // as planType, so the title is looked up in the index it came from.
  const [readBenefits] = useAsyncResource(benefitsService.getBenefitNss, coverageKey, planType, benefitDetailsCode);
  const { alphaBenefitGroups, alphaBenefitKeywords } = readBenefits();

  // Supplemental benefits are listed by group, the others one by one.
  const isSupplemental = planType === Benefits.CoverageTypeCode.SUPPLEMENTAL;
  const sections = isSupplemental ? alphaBenefitGroups : alphaBenefitKeywords;

  // The sections are flattened and the first row with exactly this title is taken; entry is
  // undefined when there is none, which the screen must handle.
  return {
    benefitsCategoryName: isSupplemental ? SUPPLEMENTAL_BENEFITS : BENEFITS_DETAILS,
    content,
    entry: sections.flatMap(({ data }) => data).find((row) => row.title === title),
    title,
  };
}
