import { View } from 'react-native';

import { Benefits } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { EmptyState, NavigationLink, ScrollView, Text } from '@ui';

import { useBenefitsContext, useBenefitsContextOnly } from '../../BenefitsContext';
import { BenefitsNoActiveCoverage } from '../../components/BenefitsNoActiveCoverage';
import { FlexCardReuse } from '../../components/FlexCardReuse';
import { NationsBenefitsBanner } from '../../components/NationsBenefitsBanner';
import { Screen } from '../../contract';
import { type SelectedCoverage, useSelectedCoverage } from '../../hooks/useSelectedCoverage';
import { BenefitsIllustrationAsset } from '../../illustrations';

function SupplementalBenefitList({
  benefitCoverage: { benefitDetailsCode, coverageKey },
  coverageCode,
}: SelectedCoverage) {
  const {
    benefitsService,
    content: { supplementalBenefits: content },
    getIllustration,
    navigation,
    styles: { parts },
  } = useBenefitsContext();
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
          <NavigationLink
            key={title}
            label={title}
            onPress={() =>
              navigation.navigate(Screen.NSS_BENEFIT_DETAILS, {
                coverageCode,
                coverageKey,
                planType: Benefits.CoverageTypeCode.SUPPLEMENTAL,
                title,
              })
            }
            subtitle={benefits[0]?.additionalDetail[0]}
          />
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
