/*
 * Builds the alert shown on the sending screens when a request did not clearly succeed. It keeps
 * no state: the owner decides when it is mounted, and has to stop rendering it when onDismiss is
 * called. The same layout serves a plain failure and a lost connection, with isUnsettled choosing
 * the words.
 */
import { AppUrl } from '@core/models';
import { Link, PageAlert, Text } from '@ui';

import { useIDCardContext } from '../IDCardContext';
import { ID_CARDS_TAGS } from '../tags';

interface IdCardErrorBannerProps {
  /**
   * True when the outcome is unknown. The text then warns that the card may already be on its way,
   * where the plain failure text invites another try.
   */
  isUnsettled: boolean;
  onDismiss: () => void;
  /**
   * Goes on the body text, not on the alert around it, so a test finds the message itself.
   */
  testID?: string;
}

/** Says that a request to send a card failed, or may have. */
export function IdCardErrorBanner({ isUnsettled, onDismiss, testID }: IdCardErrorBannerProps) {
  const { content, metrics, navigationHandler } = useIDCardContext();
  const { contactUs, errorBannerBody, errorTitle, unsettledBody, unsettledTitle } = content.sendIdCard;
  // The action is tracked before the navigation starts, so the record does not depend on this
  // screen still being there.
  const onContactUsPress = () => {
    metrics.trackAction(ID_CARDS_TAGS.ACTIONS.ID_CARD_CONTACT_US_LINK);
    navigationHandler.linkTo({ action: AppUrl.CONTACT_US });
  };
  const body = (
    <>
      <Text bodySmall testID={testID}>
        {isUnsettled ? unsettledBody : errorBannerBody}
      </Text>
      <Link label={contactUs} onPress={onContactUsPress} testID="contactUsLink" />
    </>
  );
  const title = isUnsettled ? unsettledTitle : errorTitle;
  return <PageAlert accessibleChildren body={body} onDismiss={onDismiss} title={title} type="error" />;
}
