/*
 * Tells the member about the confidentiality of a sensitive claim in two messages, one followed by
 * a link to the privacy page and the other by a link to the contact page. Both links set
 * BACK_TO_PREVIOUS_PARAM when they hand over to navigationHandler.
 */
import { AppUrl, BACK_TO_PREVIOUS_PARAM } from '@core/models';
import { ArrowLink, InlineAlert, Text } from '@ui';

import { useClaimsContext } from '../../ClaimsContext';
import { CLAIMS_TAGS } from '../../contract';

/**
 * Shared by both messages, so a lookup by this test ID finds two elements.
 */
const MESSAGE_ID = 'claims.details.caConfidentialMessage';

export function CaliforniaSensitiveClaimsAlert() {
  const { content, metrics, navigationHandler, styles } = useClaimsContext('claimDetails');

  // Of the two links this is the one that is tracked.
  function onLearnMorePress() {
    metrics.trackAction(CLAIMS_TAGS.ACTIONS.LEARN_MORE_ABOUT_NEW_LAW);
    navigationHandler.linkTo({
      action: AppUrl.ABOUT_PRIVACY,
      params: { hash: 'california-privacy-policy' },
      [BACK_TO_PREVIOUS_PARAM]: true,
    });
  }
  const onContactUsPress = () =>
    navigationHandler.linkTo({ action: AppUrl.CONTACT_US, [BACK_TO_PREVIOUS_PARAM]: true });

  return (
    <InlineAlert accessibleChildren styles={{ container: styles.alert }}>
      <Text h5 testID={MESSAGE_ID}>
        {content.caConfidentialMessage}
      </Text>
      <ArrowLink label={content.learnMoreAboutText} onPress={onLearnMorePress} />
      <Text h5 testID={MESSAGE_ID}>
        {content.caConfidentialMessageAssistance}
      </Text>
      <ArrowLink label={content.contactUs} onPress={onContactUsPress} />
    </InlineAlert>
  );
}
