/*
 * Tells an inactive member why no cards are shown and offers the contact page as the way on; the
 * texts and the navigation come from the shared context.
 */
import { AppUrl } from '@core/models';
import { InlineAlert, Link, Text } from '@ui';

import { useIDCardContext } from '../../IDCardContext';

export function InactiveNotice() {
  const { content, navigationHandler } = useIDCardContext();
  const { linkText, message, title } = content.idCard.inactive;
  return (
    <InlineAlert accessibleChildren networkRelated={false} type="error">
      <Text h5>{title}</Text>
      <Text bodySmall>{message}</Text>
      <Link label={linkText} onPress={() => navigationHandler.linkTo({ action: AppUrl.CONTACT_US })} />
    </InlineAlert>
  );
}
