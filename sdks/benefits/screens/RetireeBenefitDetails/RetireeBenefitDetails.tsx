/*
 * Shows one retiree service in full: its paragraphs, a card per situation, its allowances and the
 * remaining notes. The hook picks the service out of the search answer by the route's parameters,
 * and the screen falls back to an empty state when none matches. Each situation becomes one card
 * in which its networks stand as columns.
 */
import { Benefits } from '@core/models';
import { Card, EmptyState, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { AllowanceDetails } from '../../components/Details/AllowanceDetails';
import { BenefitsNlpAdditionalInformation } from '../../components/Details/BenefitsNlpAdditionalInformation';
import { DetailPage } from '../../components/Details/DetailPage';
import { NetworkColumns } from '../../components/Details/NetworkColumns';
import type { RetireeSituation } from '../../contract';
import { displayGroupRetireeSolutionsLimitations, isYes } from '../../utils/coverage/detailTexts';
import { useRetireeBenefitDetails } from './useRetireeBenefitDetails';

function SituationCard({ networks }: RetireeSituation) {
  const { content, styles } = useBenefitsContextOnly();
  // Cost shares come first and the two notes follow, each added on a yes. With one share of type
  // Copay and value $20, deductibleApplies yes and precertRequired no, the column holds "Copay:
  // $20" and then the deductible text.
  const columns = networks.map(({ costShares, deductibleApplies, precertRequired, type }) => ({
    title: type,
    values: [
      ...costShares.map((share) => `${share.type}: ${share.value}`),
      ...(isYes(deductibleApplies) ? [content.benefitNlpSearchDetails.deductibleApplies] : []),
      ...(isYes(precertRequired) ? [content.findCoveredServices.benefitDetails.approvalRequired] : []),
    ],
  }));
  return (
    <Card flat styles={styles.parts.card}>
      <NetworkColumns columns={columns} />
    </Card>
  );
}

export function RetireeBenefitDetails() {
  const { categoryName, content, coverageKey, service } = useRetireeBenefitDetails();
  if (!service) return <EmptyState title={content.benefitNlpSearch.searchResultNoDetailsFound} />;

  // limitations has to follow the spread of service, or the raw entries would replace the
  // formatted ones.
  return (
    <DetailPage caption={categoryName} title={service.serviceName}>
      {service.additionalInfo?.map((paragraph) => (
        <Text key={paragraph}>{paragraph}</Text>
      ))}
      {service.situations.map((situation, index) => (
        <SituationCard key={index} {...situation} />
      ))}
      <AllowanceDetails
        benefit={service}
        benefitsCategoryName={Benefits.BenefitsCategoryName.BENEFITS_DETAILS}
        coverageKey={coverageKey}
      />
      <BenefitsNlpAdditionalInformation
        {...service}
        limitations={service.limitations?.map(displayGroupRetireeSolutionsLimitations)}
      />
    </DetailPage>
  );
}
