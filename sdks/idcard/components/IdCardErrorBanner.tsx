import { AppUrl } from '@core/models';
import { Link, PageAlert, Text } from '@ui';

import { useIDCardContext } from '../IDCardContext';
import { ID_CARDS_TAGS } from '../tags';

/** Says that a request to send a card failed. */
export function IdCardErrorBanner({ onDismiss, testID }: { onDismiss: () => void; testID?: string }) {
  const { content, metrics, navigationHandler } = useIDCardContext();
  const { contactUs, errorBannerBody, errorTitle } = content.sendIdCard;
  const onContactUsPress = () => {
    metrics.trackAction(ID_CARDS_TAGS.ACTIONS.ID_CARD_CONTACT_US_LINK);
    navigationHandler.linkTo({ action: AppUrl.CONTACT_US });
  };
  const body = (
    <>
      <Text bodySmall testID={testID}>
        {errorBannerBody}
      </Text>
      <Link label={contactUs} onPress={onContactUsPress} testID="contactUsLink" />
    </>
  );
  return <PageAlert accessibleChildren body={body} onDismiss={onDismiss} title={errorTitle} type="error" />;
}
