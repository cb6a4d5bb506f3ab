/*
 * Loads a contract's supplemental benefits and renders them in the same component, as a card of
 * plan rows and an accordion for each benefit category. One helper turns categories into rows for
 * both sections. An empty plan list drops the card but keeps its section title.
 */
import { View } from 'react-native';

import { LuxonDateFormat } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { Accordion, Card, DetailRow } from '@ui';

import { useBenefitsContextOnly } from '../BenefitsContext';
import type { BenefitCoverage, SupplementalCategory } from '../contract';
import { Section } from './Section';

const ID = 'benefits.supplementalHealthBenefits';

/**
 * Indexes are assigned after flattening, so keys stay unique across categories: two categories
 * with 2 and 3 benefits give keys 0 to 4. A category without benefits adds no rows.
 */
const rowsOf = (categories: SupplementalCategory[], testID: string) =>
  categories
    .flatMap(({ benefits = [] }) => benefits)
    .map(({ name, value }, index) => <DetailRow key={index} label={name} testID={testID} value={value} />);

export function SupplementalHealthBenefits({
  benefitCoverage,
  contractUid,
}: {
  benefitCoverage: BenefitCoverage;
  contractUid: string;
}) {
  const {
    benefitsService,
    content: { supplementalHealthBenefits: content },
    styles: { parts },
  } = useBenefitsContextOnly();
  const { effectiveDate, productId, terminationDate } = benefitCoverage;
  // The dates are part of the request, so they are formatted to day precision and a time of day
  // does not enter the arguments.
  const [readDetails] = useAsyncResource(
    benefitsService.getSupplementalBenefitDetails,
    contractUid,
    effectiveDate.toFormat(LuxonDateFormat.YYYY_MM_DD),
    terminationDate.toFormat(LuxonDateFormat.YYYY_MM_DD),
  );
  // Takes the entry whose contractCode equals productId; if there is none, both lists fall back to
  // empty.
  const { benefitDetails = [], planDetails = [] } =
    readDetails().benefitsData.find(({ contractCode }) => contractCode === productId) ?? {};
  const planRows = rowsOf(planDetails, `${ID}.planName`);

  // Plan rows merge all plan categories into one card. For benefits, each category is wrapped in
  // its own array, so that rowsOf returns the rows of that accordion alone.
  return (
    <>
      <Section testID={`${ID}.planDetails`} title={content.planDetails}>
        {planRows.length > 0 && (
          <Card flat styles={parts.card}>
            {planRows}
          </Card>
        )}
      </Section>
      <Section testID={`${ID}.benefitDetails`} title={content.benefitDetails}>
        <View>
          {benefitDetails.map((category) => (
            <Accordion
              key={category.categoryName}
              label={category.categoryName}
              styles={parts.accordion}
              testID={`${ID}.accordion`}
            >
              {rowsOf([category], `${ID}.benefitName`)}
            </Accordion>
          ))}
        </View>
      </Section>
    </>
  );
}
