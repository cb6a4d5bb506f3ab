/*
 * Lists the supplemental benefit groups of the selected coverage as links, between an introduction
 * and the cards on related programs. withCoverage supplies the coverage, the hook turns it into
 * groups and handlers, and pressing a group hands back its title for the details screen.
 */
import { View } from 'react-native';

import { EmptyState, NavigationLink, ScrollView, Text } from '@ui';

import { NationsBenefitsBanner } from '../../components/NationsBenefitsBanner';
import { withCoverage } from '../../components/withCoverage';
import type { SelectedCoverage } from '../../hooks/useSelectedCoverage';
import { BenefitsIllustrationAsset } from '../../illustrations';
import { BenefitsAndProgramsCard } from './BenefitsAndProgramsCard';
import { FlexCardReuse } from './FlexCardReuse';
import { useSupplementalBenefits } from './useSupplementalBenefits';

function SupplementalBenefitList(coverage: SelectedCoverage) {
  const { content, getIllustration, groups, onGroupPress, onProgramsPress, parts } = useSupplementalBenefits(coverage);
  // Without groups the empty state takes the whole screen, so the flex card alert is left out as
  // well.
  if (groups.length === 0) return <EmptyState body={content.emptyBody} title={content.emptyTitle} />;

  // Titles are both list key and navigation value, so they have to be unique. A group without
  // benefits simply gets no subtitle.
  return (
    <>
      <FlexCardReuse />
      <ScrollView contentContainerStyle={parts.section}>
        <View style={parts.centered}>
          {getIllustration(BenefitsIllustrationAsset.APPLE_ICON, { width: 130 })}
          <Text style={parts.centeredText}>{content.description}</Text>
        </View>
        <View>
          {groups.map(({ benefits, title }) => (
            <NavigationLink
              key={title}
              label={title}
              onPress={() => onGroupPress(title)}
              subtitle={benefits[0]?.additionalDetail[0]}
            />
          ))}
        </View>
        <NationsBenefitsBanner />
        <BenefitsAndProgramsCard onLinkPress={onProgramsPress} />
      </ScrollView>
    </>
  );
}

export const SupplementalBenefits = withCoverage(SupplementalBenefitList);
