/*
 * Shows the plan's assistance program text with a button that opens the program's partner page.
 * The text comes from the coverage type, the section heading from the shared content.
 */
import { Button, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { type BenefitCoverageType, BenefitsURLConfig } from '../../contract';
import { usePartnerPage } from '../../hooks/usePartnerPage';
import { Section } from '../Section';

export function EmployeeAssistanceProgram({
  coverageType,
  planName,
}: {
  coverageType: BenefitCoverageType;
  planName: string;
}) {
  const content = useBenefitsContextOnly().content.employeeAssistanceProgram;
  const { browser, openPage } = usePartnerPage();
  // Falls back to the shared label just for null or undefined; an empty string from the coverage
  // type would be kept. The plan name is put before this title in the accessibility label.
  const title = coverageType.employeeAssistanceProgramLinkText ?? content.linkInfo.text;
  return (
    <Section title={content.headerTitle}>
      <Text>{coverageType.employeeAssistanceProgramText}</Text>
      <Button
        accessibilityLabel={`${planName} ${title}`}
        onPress={() => openPage(BenefitsURLConfig.EMPLOYEE_ASSISTANCE_PROGRAM)}
        title={title}
      />
      {browser}
    </Section>
  );
}
