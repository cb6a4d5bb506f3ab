import { formatLabelJsx } from '@core/format';
import { AppUrl } from '@core/models';
import { EmbeddedLinkTextWrapper, List, ScrollView, Text } from '@ui';

import { useScopedClaimsContext } from '../../ClaimsContext';
import { InlineLink } from '../../components/InlineLink';

const ID = 'claims.claimDeniedAppeal';

export function ClaimDeniedAppeal() {
  const { content, navigationHandler, styles } = useScopedClaimsContext('claimDeniedAppeal');
  const onContactUsPress = () => navigationHandler.linkTo({ action: AppUrl.CONTACT_US });
  const contactUsLink = (
    <InlineLink
      label={content.contactUsLinkDescription}
      onPress={onContactUsPress}
      testID={`${ID}.claimDeniedQuestions.contactUsLink`}
    />
  );

  return (
    <ScrollView contentContainerStyle={styles.container} testID={`${ID}.container`}>
      <Text h3 role="heading" testID={`${ID}.whatToExpect`}>
        {content.whatToExpect}
      </Text>
      <Text testID={`${ID}.claimDeniedReason`}>{content.claimDeniedReason}</Text>
      <List body testID={`${ID}.claimDeniedReasonBullets`}>
        {content.claimDeniedReasonBullets}
      </List>
      <EmbeddedLinkTextWrapper h5 onPress={onContactUsPress} testID={`${ID}.claimDeniedQuestions`}>
        {formatLabelJsx(content.claimDeniedQuestions, { contactUsLink })}
      </EmbeddedLinkTextWrapper>
    </ScrollView>
  );
}
