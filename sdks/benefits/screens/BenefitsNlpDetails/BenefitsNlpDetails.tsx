import { type RouteProp, useRoute } from '@react-navigation/native';
import { Fragment, useState } from 'react';
import { View } from 'react-native';

import { Benefits } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { Card, DetailRow, EmptyState, MarkdownRenderer, Tabs, Tooltip } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BenefitsNlpAdditionalInformation } from '../../components/Details/BenefitsNlpAdditionalInformation';
import { DetailPage } from '../../components/Details/DetailPage';
import { BenefitsNlpDivider } from '../../components/Search/BenefitsNlpDivider';
import { Section } from '../../components/Section';
import type { BenefitsParamList, Screen } from '../../contract';
import { BenefitsNlpServiceLimitDetailsCard } from './BenefitsNlpServiceLimitDetailsCard';
import { getServiceDetails, isServiceDeductible } from './serviceDetails';

const NOT_COVERED: string = Benefits.CostShareValues.NOT_COVERED;

function BenefitsNlpServiceDetails({ serviceDetails }: { serviceDetails: ReturnType<typeof getServiceDetails> }) {
  const { parts } = useBenefitsContextOnly().styles;
  return (
    <View style={parts.stack}>
      {serviceDetails.map(({ label, tooltip, value }) => (
        <Fragment key={label}>
          <DetailRow
            label={
              tooltip ? (
                <Tooltip body={tooltip} size="bodySmall" title={label}>
                  {label}
                </Tooltip>
              ) : (
                label
              )
            }
            value={value}
          />
          <BenefitsNlpDivider fullWidth />
        </Fragment>
      ))}
    </View>
  );
}

export function BenefitsNlpDetails() {
  const {
    benefitsService,
    content: { benefitNlpSearch, benefitNlpSearchDetails: content },
    styles,
  } = useBenefitsContextOnly();
  const { params } = useRoute<RouteProp<BenefitsParamList, Screen.BENEFIT_SEARCH_DETAILS>>();
  const [readDetails] = useAsyncResource(benefitsService.getNlpBenefitDetails, params.query);
  const details = readDetails();
  const { networks } = details;
  const [selected, setSelected] = useState(() =>
    Math.max(
      0,
      networks.findIndex(({ networkCode }) => networkCode.code === params.networkCode),
    ),
  );

  const network = networks[selected];
  if (!network) return <EmptyState title={benefitNlpSearch.searchResultNoDetailsFound} />;
  const { costShares, serviceLimits = [] } = network;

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
          {costShares
            .filter((share) => !isServiceDeductible(share))
            .map(({ name, value }) => (
              <DetailRow
                key={name}
                prominent
                label={name}
                value={value === NOT_COVERED ? benefitNlpSearch.notCovered : value}
              />
            ))}
        </Card>
      </Section>
      <Section title={content.serviceDetailsTitle}>
        <BenefitsNlpServiceDetails serviceDetails={getServiceDetails(details, network, content)} />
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
