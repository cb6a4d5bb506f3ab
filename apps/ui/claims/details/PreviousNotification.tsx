/*
 * Points the member to the message center with a card whose text holds a link in its midst.
 */
import { useNavigationHandler } from '@microapps/runtime';
import { HorizontalCard, Text, TextLink } from '@microapps/ui';

import { useClaimsMicroappContext } from '../useClaimsMicroappContext';

/** Where the letters are that have come before. */
export function PreviousNotification() {
  const { content, testId } = useClaimsMicroappContext('previousNotification');
  const { canNavigate, navigate } = useNavigationHandler();
  // Asks about the same route that the link opens, so the two have to change together. Otherwise
  // the card could appear with a link that the host can't follow.
  if (!canNavigate('message-center/landing')) return null;
  return (
    <HorizontalCard testID={testId`previous-notification`} variant="outlined">
      <HorizontalCard.Content
        icon="bell-outline"
        subtitle={
          <Text>
            {content.description}{' '}
            <TextLink label={content.messageCenterLink} onPress={() => navigate('message-center/landing')} />{' '}
            {content.inbox}
          </Text>
        }
        title={content.title}
        titleHeading={4}
        titleTestID={testId`title`}
      />
    </HorizontalCard>
  );
}
