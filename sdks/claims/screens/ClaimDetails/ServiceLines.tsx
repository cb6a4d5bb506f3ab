/*
 * Breaks down the costs of a claim as a whole and, if it has several service lines and the feature
 * is enabled, line by line as well. The accordions come first and the claim total follows. A claim
 * with a single line shows that line in place of the total. All of these end in
 * ClaimServiceCostBreakDown, to which isPending is passed down unchanged.
 */
import { View } from 'react-native';

import { formatCurrency, formatDate } from '@core/format';
import { Accordion, Text } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { ClaimsFeatures, type FinancialSummary, type ServiceLine } from '../../contract';
import { ClaimDetailRow } from './ClaimDetailRow';
import { ClaimServiceCostBreakDown, type CostProps } from './ClaimServiceCostBreakDown';

/**
 * The accordions pass no onTermPress, so the charge inside them is plain text; the single line
 * further down does pass it on.
 */
function ServiceLineDetails({ serviceLine, ...costProps }: CostProps & { serviceLine: ServiceLine }) {
  const { content, styles } = useClaimsContextOnly();
  return (
    <View style={styles.claimDetails.section}>
      <ClaimDetailRow label={content.claimDetails.procedureCode} value={serviceLine.procedureCode} />
      <ClaimDetailRow label={content.claimDetails.serviceDate} value={formatDate(serviceLine.serviceDate)} />
      <ClaimServiceCostBreakDown {...costProps} amounts={serviceLine.financialSummary} />
    </View>
  );
}

function ServiceLineAccordion({ isPending, serviceLine }: { isPending: boolean; serviceLine: ServiceLine }) {
  const { content, styles } = useClaimsContextOnly();
  const { notAvailable } = content.claimsSummaryPage;
  // An amount of 20 is shown whether or not the claim is pending. A 0 is shown once the claim is
  // no longer pending and reads as not available before that, as undefined does in either case.
  const amount = serviceLine.financialSummary?.memberResponsibilityAmount;
  // Until the claim is settled, nothing may only mean that it is not known yet.
  const isKnown = amount !== undefined && (amount !== 0 || !isPending);
  return (
    <Accordion
      description={`${content.claimDetails.whatYouPay}: ${isKnown ? formatCurrency(amount) : notAvailable}`}
      fullWidth
      label={serviceLine.serviceDescription || notAvailable}
      styles={styles.claimDetails.multipleServiceLineAccordion}
      testID="claims.details.serviceLine"
    >
      <ServiceLineDetails isPending={isPending} serviceLine={serviceLine} />
    </Accordion>
  );
}

interface ServiceLinesProps extends CostProps {
  serviceLines: ServiceLine[];
  totals: FinancialSummary;
}

export function ServiceLines({ serviceLines, totals, ...costProps }: ServiceLinesProps) {
  const { content, features, styles } = useClaimsContextOnly();
  // Undefined for an empty list as well as for several lines, and both cases then show the claim
  // total.
  const onlyLine = serviceLines.length === 1 ? serviceLines[0] : undefined;
  // A single line gets no accordion even with the feature enabled, because its details already
  // stand under the heading below.
  const showsEachLine = serviceLines.length > 1 && features.isEnabled(ClaimsFeatures.CLAIMS_SHOW_ME_MATH_DETAILED_PLAN);

  // The single line keeps its own code, date and description but takes its amounts from totals,
  // which can hold an amount that is known of the claim and missing from the line.
  return (
    <>
      <Text h2 role="heading" style={styles.claimDetails.heading} testID="claims.details.claimCostBreakDown">
        {content.claimDetails.claimCostBreakDown}
      </Text>
      {showsEachLine && (
        <View style={styles.claimDetails.serviceLinesContainer}>
          {serviceLines.map((serviceLine, index) => (
            <ServiceLineAccordion key={index} isPending={costProps.isPending} serviceLine={serviceLine} />
          ))}
        </View>
      )}
      <Text h4>{onlyLine?.serviceDescription || content.claimDetails.claimTotal}</Text>
      {onlyLine ? (
        <ServiceLineDetails {...costProps} serviceLine={{ ...onlyLine, financialSummary: totals }} />
      ) : (
        <ClaimServiceCostBreakDown {...costProps} amounts={totals} />
      )}
    </>
  );
}
