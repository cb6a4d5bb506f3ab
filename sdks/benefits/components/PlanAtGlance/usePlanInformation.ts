import { formatLabel } from '@core/format';
import { useAsyncResource } from '@core/sdk';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import {
  getLastPhase,
  getMemberPlanLevelInformation,
  getPhases,
  getPlanLevelBenefitDescriptions,
  getProgressDetails,
  type ProgressDetails,
} from './planLevels';

export interface PlanInformationProps {
  coverageKey: string;
  /** Adds the quarterly maximum of Medicare plans. */
  planLevelInfoMedicare: boolean;
}

export interface PlanLevelPhase extends ProgressDetails {
  /** What counts towards this level. */
  includes?: string;
}

export function usePlanInformation({ coverageKey, planLevelInfoMedicare }: PlanInformationProps) {
  const {
    benefitsService,
    content: { medicalPlanAtGlance: content, planAtGlance },
    state,
    styles,
  } = useBenefitsContextOnly();
  const [readInformation] = useAsyncResource(benefitsService.getPlanLevelInformation, coverageKey);
  const { coveredBenefits, planLevels, quarterlyOutOfPocket } = readInformation();

  const { planInfo, selectedUser } = getMemberPlanLevelInformation(state.selectedUser, planLevels, content);
  const { additionalLevels = [], levels = [] } = planInfo;
  const descriptions = getPlanLevelBenefitDescriptions(additionalLevels, levels, coveredBenefits, content);
  const quarterly = planLevelInfoMedicare && quarterlyOutOfPocket ? [quarterlyOutOfPocket] : [];

  return {
    additionalPlanInformation: [...additionalLevels, ...quarterly].map(getProgressDetails),
    parts: styles.parts,
    planInformation: [
      ...getPhases(levels).map((phase): PlanLevelPhase => ({
        ...phase,
        includes: descriptions.find(({ benefitCode }) => benefitCode === phase.benefitCode)?.benefitDescription,
      })),
      ...getLastPhase(levels, planAtGlance.progressIndicator),
    ],
    subTitle: formatLabel(content.subTitle, { name: selectedUser }),
  };
}
