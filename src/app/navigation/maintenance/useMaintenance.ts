import { AppUrl } from '@core/models';

import { useTavrinContext } from '../../state';

export function useMaintenance() {
  const { businessContext, content, navigationHandler } = useTavrinContext();
  const onContactUsPress = navigationHandler.canLinkTo(AppUrl.CONTACT_US)
    ? () => navigationHandler.linkTo({ action: AppUrl.CONTACT_US })
    : undefined;
  return { businessContext, content, onContactUsPress };
}
