/*
 * Renders a supplemental plan in two sections: a card of plan rows, then an accordion for each
 * benefit category. The hook loads the data and hands over the plan rows already flattened, while
 * the benefits stay grouped by category. Both section titles appear even when there is nothing to
 * list under them.
 */
import { View } from 'react-native';

import { Accordion, Card, DetailRow } from '@ui';

import { Section } from '../Section';
import { type SupplementalCoverage, useSupplementalHealthBenefits } from './useSupplementalHealthBenefits';

export function SupplementalHealthBenefits(props: SupplementalCoverage) {
  const { benefitDetails, content, parts, planDetails } = useSupplementalHealthBenefits(props);
  // Rows are keyed by index, which suits lists that are just displayed in order. Accordions are
  // keyed by categoryName, so names must be unique within a plan. A category without benefits
  // still gets its accordion, with no rows inside.
  return (
    <>
      <Section testID="benefits.supplementalHealthBenefits.planDetails" title={content.planDetails}>
        {planDetails.length > 0 && (
          <Card flat styles={parts.card}>
            {planDetails.map(({ name, value }, index) => (
              <DetailRow
                key={index}
                label={name}
                testID="benefits.supplementalHealthBenefits.planName"
                value={value}
                valueTestID="benefits.supplementalHealthBenefits.planValue"
              />
            ))}
          </Card>
        )}
      </Section>
      <Section testID="benefits.supplementalHealthBenefits.benefitDetails" title={content.benefitDetails}>
        <View>
          {benefitDetails.map(({ benefits = [], categoryName }) => (
            <Accordion
              key={categoryName}
              label={categoryName}
              styles={parts.accordion}
              testID="benefits.supplementalHealthBenefits.accordion"
            >
              {benefits.map(({ name, value }, index) => (
                <DetailRow
                  key={index}
                  label={name}
                  testID="benefits.supplementalHealthBenefits.benefitName"
                  value={value}
                  valueTestID="benefits.supplementalHealthBenefits.benefitValue"
                />
              ))}
            </Accordion>
          ))}
        </View>
      </Section>
    </>
  );
}
