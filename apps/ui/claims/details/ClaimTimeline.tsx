/*
 * Draws the course of a medical claim as a stepper under a title. The claim, the texts and the
 * displayed name of its status go through getTimelineDates, and toSteps turns the dated entries
 * into the stepper's items.
 */
import { Stepper, Text } from '@microapps/ui';
import { type Claim, ClaimType, Feature } from '@models/lib/claims';
import { View } from 'react-native';

import { useFilterOptions } from '../filters/useFilterOptions';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import { getTimelineDates, toSteps } from './getTimelineDates';

/** How a medical claim has gone. */
export function ClaimTimeline({ claim }: { claim: Claim }) {
  const { content, features, isMobile, styles, testId } = useClaimsMicroappContext('claimsHistorySummary');
  const { getClaimStatusConfig } = useFilterOptions();
  // Stands after the hooks, since React needs the same ones to run on each render.
  if (!features.has(Feature.DETAILS_TIMELINE) || claim.type.code !== ClaimType.Medical) return null;
  const items = toSteps(getTimelineDates(claim, content, getClaimStatusConfig(claim.status).text), claim.status);
  return (
    <View style={styles.timeline} testID={testId`timeline`}>
      <Text emphasis heading={4} variant="titleMedium">
        {content.timelineTitle}
      </Text>
      <Stepper items={items} orientation={isMobile ? 'vertical' : 'horizontal'} />
    </View>
  );
}
