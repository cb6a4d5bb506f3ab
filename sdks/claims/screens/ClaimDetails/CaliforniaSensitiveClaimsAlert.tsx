import { AppUrl, BACK_TO_PREVIOUS_PARAM, Icon } from '@core/models';
import { InlineAlert, Link, Text } from '@ui';

import { useScopedClaimsContext } from '../../ClaimsContext';
import { CLAIMS_TAGS } from '../../contract';

const MESSAGE_ID = 'claims.details.caConfidentialMessage';

export function CaliforniaSensitiveClaimsAlert() {
  const { content, getIconNode, metrics, navigationHandler, styles } = useScopedClaimsContext('claimDetails');
  const arrow = { icon: getIconNode(Icon.CHEVRON_RIGHT_ROUND), iconEnd: true };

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
      <Link {...arrow} label={content.learnMoreAboutText} onPress={onLearnMorePress} />
      <Text h5 testID={MESSAGE_ID}>
        {content.caConfidentialMessageAssistance}
      </Text>
      <Link {...arrow} label={content.contactUs} onPress={onContactUsPress} />
    </InlineAlert>
  );
}
