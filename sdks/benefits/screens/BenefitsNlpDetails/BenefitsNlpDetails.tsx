/*
 * Shows the details of a service found through the natural language search, with its networks as
 * tabs. The tabs only report an index to useBenefitsNlpDetails, which also supplies the cost
 * shares, service details and limits drawn below them. The name, description and additional
 * information come from the details as a whole.
 */
import { Card, DetailRow, EmptyState, Tabs } from '@ui';
import { MarkdownRenderer } from '@ui/markdown';

import { BenefitsNlpAdditionalInformation } from '../../components/Details/BenefitsNlpAdditionalInformation';
import { DetailPage } from '../../components/Details/DetailPage';
import { Section } from '../../components/Section';
import { BenefitsNlpServiceDetails } from './BenefitsNlpServiceDetails';
import { BenefitsNlpServiceLimitDetailsCard } from './BenefitsNlpServiceLimitDetailsCard';
import { useBenefitsNlpDetails } from './useBenefitsNlpDetails';

export function BenefitsNlpDetails() {
  const { content, costShares, details, emptyTitle, selected, serviceDetails, serviceLimits, setSelected, styles } =
    useBenefitsNlpDetails();
  const { networks } = details;
  // A service without networks has no tab to select, so the empty state takes the place of the
  // page, its title and description included.
  if (networks.length === 0) return <EmptyState title={emptyTitle} />;

  // Tabs are built from networks in their given order, and the selection is kept as an index into
  // it. Sorting or filtering the tabs here alone would make the index point to another network.
  // Cost shares and limits use their names as keys, so names must be unique within each list.
  return (
    <DetailPage title={details.name}>
      {details.description ? <MarkdownRenderer content={details.description} /> : null}
      <Tabs
        initialTab={selected}
        onTabChange={(_tab, index) => setSelected(index)}
        tabs={networks.map(({ networkCode }) => ({ label: networkCode.description }))}
      />
      <Section title={content.costSharesTitle}>
        <Card flat styles={styles.parts.card} testID="benefitsNlp.details.costShares">
          {costShares.map(({ name, value }) => (
            <DetailRow key={name} prominent label={name} value={value} />
          ))}
        </Card>
      </Section>
      <Section title={content.serviceDetailsTitle}>
        <BenefitsNlpServiceDetails serviceDetails={serviceDetails} />
      </Section>
      {serviceLimits.length > 0 && (
        <Section title={content.serviceLimitsTitle}>
          {serviceLimits.map((limit) => (
            <BenefitsNlpServiceLimitDetailsCard key={limit.name} limit={limit} />
          ))}
        </Section>
      )}
      <BenefitsNlpAdditionalInformation {...details} />
    </DetailPage>
  );
}
