/*
 * Shows an info alert of three paragraphs, two of them with a link set into the text, until it is
 * closed. Closing is kept in the component's own state, so the notice is back once the component
 * is mounted anew.
 */
import { useNavigationHandler } from '@microapps/runtime';
import { Alert, formatLabelJsx, Text, TextLink } from '@microapps/ui';
import { useState } from 'react';

import { useClaimsMicroappContext } from '../useClaimsMicroappContext';

/** Tells a minor's parents why they may see less. */
export function SensitiveClaimNoticeForMinor() {
  const { analyticsId, content, testId } = useClaimsMicroappContext('sensitiveClaimNoticeForMinor');
  const { navigate } = useNavigationHandler();
  const [visible, setVisible] = useState(true);
  if (!visible) return null;

  // Handed to formatLabelJsx under its variable name, so a new name here also changes the key that
  // the text is filled by.
  const learnMoreLink = (
    <TextLink
      accessibilityLabel={content.learnMoreLinkAccessibilityLabel}
      analytics={analyticsId`learn-more-link-click`}
      href={content.learnMoreLinkUrl}
      label={content.learnMoreLink}
      testID={testId`learn-more-link`}
    />
  );
  // Goes through the host's navigation, where the link above has an address of its own from the
  // content.
  const contactUsLink = (
    <TextLink
      analytics={analyticsId`contact-us-link-click`}
      label={content.contactUsLink}
      onPress={() => navigate('contact-us')}
      testID={testId`contact-us-link`}
    />
  );
  return (
    <Alert
      buttons={[
        {
          accessibilityLabel: content.closeAccessibilityLabel,
          label: content.close,
          onPress: () => setVisible(false),
          testID: testId`close-button`,
        },
      ]}
      testID={testId`sensitive-claim-notice-for-minor`}
      type="info"
    >
      <Text>{content.californiaLaw}</Text>
      <Text>{formatLabelJsx(content.californiaLawLearnMore, { learnMoreLink })}</Text>
      <Text>{formatLabelJsx(content.californiaLawContact, { contactUsLink })}</Text>
    </Alert>
  );
}
