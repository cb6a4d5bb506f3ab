import { View } from 'react-native';

import { Benefits } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { Accordion, EmptyState, ScrollView, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BenefitsNoActiveCoverage } from '../../components/BenefitsNoActiveCoverage';
import { FlexCardReuse } from '../../components/FlexCardReuse';
import { NationsBenefitsBanner } from '../../components/NationsBenefitsBanner';
import { type SelectedCoverage, useSelectedCoverage } from '../../hooks/useSelectedCoverage';
import { BenefitsIllustrationAsset } from '../../illustrations';

function SupplementalBenefitList({ benefitCoverage: { benefitDetailsCode, coverageKey } }: SelectedCoverage) {
  const {
    benefitsService,
    content: { supplementalBenefits: content },
    getIllustration,
    styles: { parts },
  } = useBenefitsContextOnly();
  const [readBenefits] = useAsyncResource(
    benefitsService.getBenefitNss,
    coverageKey,
    Benefits.CoverageTypeCode.SUPPLEMENTAL,
    benefitDetailsCode,
  );
  const groups = readBenefits().alphaBenefitGroups.flatMap(({ data }) => data);
  if (groups.length === 0) return <EmptyState body={content.emptyBody} title={content.emptyTitle} />;

  return (
    <>
      <View style={parts.centered}>
        {getIllustration(BenefitsIllustrationAsset.APPLE_ICON, { width: 130 })}
        <Text style={parts.centeredText}>{content.description}</Text>
      </View>
      <View>
        {groups.map(({ benefits, title }) => (
          <Accordion key={title} label={title} styles={parts.accordion}>
            {benefits.map(({ description }) => (
              <Text key={description} bodySmall>
                {description}
              </Text>
            ))}
          </Accordion>
        ))}
      </View>
      <NationsBenefitsBanner />
    </>
  );
}

export function SupplementalBenefits() {
  const { parts } = useBenefitsContextOnly().styles;
  const coverage = useSelectedCoverage();
  if (!coverage) return <BenefitsNoActiveCoverage />;
  return (
    <>
      <FlexCardReuse />
      <ScrollView contentContainerStyle={parts.section}>
        <SupplementalBenefitList {...coverage} />
      </ScrollView>
    </>
  );
}
