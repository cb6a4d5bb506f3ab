/*
 * Puts the employer's resources and the benefit tools under one title, as useTools selects them.
 */
import { Section } from '../Section';
import { BenefitsEmployerResources } from './BenefitsEmployerResources';
import { BenefitTools } from './BenefitTools';
import { type ToolsOptions, useTools } from './useTools';

export function Tools({ coverageKey, ...options }: ToolsOptions & { coverageKey: string }) {
  const { employerResources, title, tools } = useTools(options);
  // Either part is enough for the section; without both, the title would stand alone.
  if (tools.length === 0 && !employerResources) return null;
  return (
    <Section title={title}>
      {employerResources && <BenefitsEmployerResources blocks={employerResources.content} coverageKey={coverageKey} />}
      <BenefitTools tools={tools} />
    </Section>
  );
}
