import { useEffect } from 'react';

import { Benefits } from '@core/models';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import type { BenefitCoverageType } from '../../contract';
import { Section } from '../Section';
import { BenefitsEmployerResources } from './BenefitsEmployerResources';
import { BenefitTools, useToolsOf } from './BenefitTools';
import { findEmployerResources, showBenefitToolsData } from './resourceRules';

interface ToolsProps {
  coverageKey: string;
  coverageType: BenefitCoverageType;
  groupId: string;
  showDentalTools: boolean;
  subGroupId?: string;
}

export function Tools({ coverageKey, coverageType, groupId, showDentalTools, subGroupId }: ToolsProps) {
  const { content, logger } = useBenefitsContextOnly();
  const { code } = coverageType.coverageInfo;
  const tools = useToolsOf(code, groupId);
  const showBenefitTools =
    tools.length > 0 &&
    (code === Benefits.CoverageTypeCode.DENTAL ? showDentalTools : showBenefitToolsData(coverageType));
  const employerResources = findEmployerResources(content.benefitEmployerResources.groups, groupId, subGroupId);

  useEffect(() => {
    if (!employerResources) logger.warn(`content not available for groupid: ${groupId}`);
  }, [employerResources, groupId, logger]);

  if (!showBenefitTools && !employerResources) return null;
  return (
    <Section title={content.benefitSummary.tools}>
      {employerResources && <BenefitsEmployerResources blocks={employerResources.content} coverageKey={coverageKey} />}
      {showBenefitTools && <BenefitTools tools={tools} />}
    </Section>
  );
}
