/*
 * Works out which of email, fax and mail to offer for the active card, and what each does. The
 * same list feeds the buttons and useRequestedAction.
 */
import { Icon } from '@core/models';

import { IDCardFeatures, Screen } from '../../contract';
import { useRequestedAction } from '../../hooks/useRequestedAction';
import { useIDCardContext } from '../../IDCardContext';

export function useFloatingActionButtons() {
  const {
    content,
    features,
    getActiveIDCard,
    getIcon,
    navigation,
    setState,
    styles: { floatingActionButtons: styles },
  } = useIDCardContext();

  const card = getActiveIDCard();
  // A card that is only data can go out at once only where the back end takes it as a PDF.
  const canSendNow = !card?.notAvailableForDownload || features.isEnabled(IDCardFeatures.TRANSIENT_IDCARD_FAX_EMAIL);

  const actions = [
    {
      icon: Icon.MESSAGE,
      isOffered: features.isEnabled(IDCardFeatures.EMAIL),
      name: 'email' as const,
      // Email stays on offer for a card that can't go out yet, but then opens the drawer that
      // collects addresses. Fax has no such fallback and drops out of the list.
      onPress: () =>
        canSendNow ? navigation.navigate(Screen.EMAIL) : setState({ isIdCardUnavailableModalVisible: true }),
    },
    {
      icon: Icon.FAX,
      isOffered: canSendNow && features.isEnabled(IDCardFeatures.FAX),
      name: 'fax' as const,
      onPress: () => navigation.navigate(Screen.FAX),
    },
    {
      icon: Icon.IN_TRANSIT,
      isOffered: !!card?.id && features.isEnabled(IDCardFeatures.MAIL),
      name: 'mail' as const,
      onPress: () => navigation.navigate(Screen.MAIL),
    },
  ].filter(({ isOffered }) => isOffered);

  // Built after the filter, so a requested action that isn't offered finds no handler here.
  useRequestedAction(Object.fromEntries(actions.map(({ name, onPress }) => [name, onPress])));

  return { actions, content, getIcon, styles };
}
