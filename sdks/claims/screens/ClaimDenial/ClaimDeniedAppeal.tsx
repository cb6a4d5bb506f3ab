/*
 * Tells the member what to expect after a denial and offers a way to get in touch. The contact
 * link is built first and then set into the closing question by formatLabelJsx.
 */
import { formatLabelJsx } from '@core/format';
import { AppUrl } from '@core/models';
import { EmbeddedLinkTextWrapper, List, ScrollView, Text } from '@ui';

import { useClaimsContext } from '../../ClaimsContext';
import { InlineLink } from '../../components/InlineLink';

export function ClaimDeniedAppeal() {
  const { content, navigationHandler, styles } = useClaimsContext('claimDeniedAppeal');
  // Given to both the link and the wrapper around its sentence, so the two have the same target.
  const onContactUsPress = () => navigationHandler.linkTo({ action: AppUrl.CONTACT_US });
  // Handed to formatLabelJsx by shorthand, so the name of this constant is also the key that goes
  // with claimDeniedQuestions.
  const contactUsLink = (
    <InlineLink
      label={content.contactUsLinkDescription}
      onPress={onContactUsPress}
      testID="claims.claimDeniedAppeal.claimDeniedQuestions.contactUsLink"
    />
  );

  return (
    <ScrollView contentContainerStyle={styles.container} testID="claims.claimDeniedAppeal.container">
      <Text h3 role="heading" testID="claims.claimDeniedAppeal.whatToExpect">
        {content.whatToExpect}
      </Text>
      <Text testID="claims.claimDeniedAppeal.claimDeniedReason">{content.claimDeniedReason}</Text>
      <List body testID="claims.claimDeniedAppeal.claimDeniedReasonBullets">
        {content.claimDeniedReasonBullets}
      </List>
      <EmbeddedLinkTextWrapper h5 onPress={onContactUsPress} testID="claims.claimDeniedAppeal.claimDeniedQuestions">
        {formatLabelJsx(content.claimDeniedQuestions, { contactUsLink })}
      </EmbeddedLinkTextWrapper>
    </ScrollView>
  );
}
