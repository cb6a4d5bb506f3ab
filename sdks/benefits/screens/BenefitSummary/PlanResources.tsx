/*
 * Puts together the documents, tools and definitions for the coverage held in the summary context.
 * Most of what the parts need comes straight from that context, but the subgroup has to be looked
 * up in the eligibilities, which are fetched here. The definitions are added only for coverage
 * codes that pass getMedicalDentalCheck.
 */
import { View } from 'react-native';

import { useApi } from '@core/hooks';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { PlanDefinitions } from '../../components/Resources/PlanDefinitions';
import { PlanDocuments } from '../../components/Resources/PlanDocuments';
import { Tools } from '../../components/Resources/Tools';
import { getMedicalDentalCheck } from '../../services/coverageRules';
import { isGroupRetireeSolutionsMember } from '../../utils/coverage/classification';
import { isShownElsewhere } from '../../utils/coverage/courtesy';
import { useBenefitSummaryContext } from './BenefitSummaryContext';

/** The reference material at the foot of a summary. The documents come first, as links scroll to where it starts. */
export function PlanResources() {
  const { benefitsService, styles } = useBenefitsContextOnly();
  const coverage = useBenefitSummaryContext();
  const {
    benefitCoverage: { coverageKey, surnelDental },
    coverageCode,
    coverageType,
    groupId,
    planSummary,
  } = coverage;
  // Nothing waits for this call. Without eligibilities the whole optional chain below stops at
  // undefined, and the tools are drawn without a subgroup until the data is there.
  const { data: eligibilities } = useApi(benefitsService.getEligibilities, []);
  // The entries of all eligibilities are flattened into one list, and the first with this
  // coverageKey counts, of which only the first product is read. No match or no product gives
  // undefined as well.
  const subGroupId = eligibilities
    ?.flatMap(({ coverageInfo }) => coverageInfo)
    .find((entry) => entry.coverageKey === coverageKey)?.product?.[0]?.subgroupId;

  return (
    <View style={styles.planResources.container}>
      <PlanDocuments coverageCode={coverageCode} coverageKey={coverageKey} />
      <Tools
        coverageKey={coverageKey}
        coverageType={coverageType}
        groupId={groupId}
        showDentalTools={!isShownElsewhere(coverage)}
        subGroupId={subGroupId}
      />
      {getMedicalDentalCheck(coverageCode) && (
        <PlanDefinitions
          hasSurnelDentalSystem={surnelDental !== undefined}
          isGroupRetireeSolutions={isGroupRetireeSolutionsMember(planSummary.memberUnit)}
          planType={coverageCode}
        />
      )}
    </View>
  );
}
