import { useNavigationHandler } from '@microapps/runtime';
import { Button, StackedCard, Text, TextLink } from '@microapps/ui';

import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import type { EobLandingCard } from './eobCards';
import { useOpenEobCard } from './useEobLanding';

/** Leads to the EOBs of one type. */
export function EobCard({ card: { details, eobType } }: { card: EobLandingCard }) {
  const { analyticsId, isMobile, styles, testId } = useClaimsMicroappContext('eobCard');
  const { navigate } = useNavigationHandler();
  const open = useOpenEobCard();
  return (
    <StackedCard style={styles.card} testID={testId`${eobType}`} variant="outlined">
      <StackedCard.Header
        icon={details.icon}
        title={
          <Text heading={3} variant="titleMedium">
            {details.title}
          </Text>
        }
      />
      <StackedCard.Content style={styles.content}>
        <Text testID={testId`${eobType}-description`}>{details.description}</Text>
        {details.note ? (
          <Text color="Schemes/On Surface Variant" variant="bodySmall">
            {details.note}{' '}
            {details.contactLink ? (
              <TextLink
                analytics={analyticsId`contact-us-click`}
                label={details.contactLink}
                onPress={() => navigate('contact-us')}
              />
            ) : null}
          </Text>
        ) : null}
      </StackedCard.Content>
      <StackedCard.Actions style={styles.actions} variant="center">
        <Button
          accessibilityLabel={details.buttonAccessibilityLabel}
          analytics={analyticsId`${eobType}-click`}
          expand={isMobile}
          label={details.button}
          onPress={() => open(eobType)}
          testID={testId`${eobType}-button`}
          variant="outlined"
        />
      </StackedCard.Actions>
    </StackedCard>
  );
}
