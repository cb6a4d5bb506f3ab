/*
 * Puts the title and introduction above the two groups of cards from which a claim can be started.
 * The groups fetch their own cards and handle their own presses, so no data passes through here.
 * This component adds the scrolling, the spacing and the screen's analytics.
 */
import { ScrollSurface, Text, useStateAnalytics } from '@microapps/ui';
import { View } from 'react-native';

import { withClaimsLayout } from '../layout/ClaimsLayout';
import { useBackButtonAnalytics } from '../layout/useBackButtonAnalytics';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import { ClaimSubmissionActions } from './ClaimSubmissionActions';
import { ClaimSubmissionTypes } from './ClaimSubmissionTypes';

/** Where members start a claim of their own. */
export const ClaimsSubmissionLanding = withClaimsLayout(function ClaimsSubmissionLanding() {
  const { analyticsId, content, styles, testId } = useClaimsMicroappContext('claimsSubmissionLanding');
  // `visible` is constantly true because the state stands for the screen itself, not for a part
  // that opens and closes.
  useStateAnalytics({ analyticsState: analyticsId`root`, visible: true });
  useBackButtonAnalytics(analyticsId, 'claimsSubmissionLanding');
  // `ClaimSubmissionActions` may render null. The spacing comes from the container's `gap`, so no
  // empty space is left in its place.
  return (
    <ScrollSurface
      backgroundColor="Schemes/Surface Container Lowest"
      contentContainerStyle={styles.content}
      testID={testId`container`}
    >
      <View style={styles.header} testID={testId`header`}>
        <Text heading={1} testID={testId`title`} variant="headlineSmall">
          {content.header.title}
        </Text>
        <Text testID={testId`body-subtitle`}>{content.body.subtitle}</Text>
        <Text testID={testId`body-description`}>{content.body.description}</Text>
      </View>
      <ClaimSubmissionTypes />
      <ClaimSubmissionActions />
    </ScrollSurface>
  );
});
