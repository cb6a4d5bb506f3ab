/*
 * Draws the detail page of one service from the group retiree benefits. The route carries
 * everything that identifies it: coverage key and keyword for the request, then coverage code,
 * category and service name to pick it out of the answer. Each situation of the service becomes a
 * card of network columns, followed by allowances and additional information.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';

import { Benefits } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { Card, EmptyState, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { AllowanceDetails } from '../../components/Details/AllowanceDetails';
import { BenefitsNlpAdditionalInformation } from '../../components/Details/BenefitsNlpAdditionalInformation';
import { DetailPage } from '../../components/Details/DetailPage';
import { NetworkColumns } from '../../components/Details/NetworkColumns';
import type { BenefitsParamList, RetireeSituation, Screen } from '../../contract';
import { displayGroupRetireeSolutionsLimitations } from './detailTexts';

function SituationCard({ networks }: RetireeSituation) {
  const { content, styles } = useBenefitsContextOnly();
  // Cost shares come first, then the two remarks, each of which needs exactly "Y". A share of type
  // "Copay" and value "$20" with deductibleApplies "Y" gives two lines: "Copay: $20" and the
  // deductible text.
  const columns = networks.map(({ costShares, deductibleApplies, precertRequired, type }) => ({
    title: type,
    values: [
      ...costShares.map((share) => `${share.type}: ${share.value}`),
      ...(deductibleApplies === 'Y' ? [content.benefitNlpSearchDetails.deductibleApplies] : []),
      ...(precertRequired === 'Y' ? [content.findCoveredServices.benefitDetails.approvalRequired] : []),
    ],
  }));
  return (
    <Card flat styles={styles.parts.card}>
      <NetworkColumns columns={columns} />
    </Card>
  );
}

export function RetireeBenefitDetails() {
  const { benefitsService, content } = useBenefitsContextOnly();
  const { categoryName, coverageCode, coverageKey, keyword, serviceName } =
    useRoute<RouteProp<BenefitsParamList, Screen.RETIREE_BENEFIT_DETAILS>>().params;
  const [readBenefits] = useAsyncResource(benefitsService.getGroupRetireeSolutionsBenefitDetails, coverageKey, keyword);
  // Plans and categories that don't match yield an empty array, which flatMap removes. A service
  // of the same name under another plan type or category is therefore not picked by mistake.
  const service = readBenefits()
    .serviceCategory.flatMap(({ planType, services }) => (planType === coverageCode ? services : []))
    .flatMap((category) => (category.categoryName === categoryName ? category.service : []))
    .find((candidate) => candidate.serviceName === serviceName);
  if (!service) return <EmptyState title={content.benefitNlpSearch.searchResultNoDetailsFound} />;

  // Each limitation loses its first internal code before it is shown. Without a list of
  // limitations, undefined is passed on.
  return (
    <DetailPage caption={categoryName} title={serviceName}>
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
