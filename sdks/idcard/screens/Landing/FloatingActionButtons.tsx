/*
 * Offers email, fax and mail for the active card and draws them as buttons. Each entry carries its
 * own condition and handler, and the filter leaves just those on offer.
 */
import { useWindowDimensions, View } from 'react-native';

import { Icon } from '@core/models';
import { renderIcon, Text, Touchable } from '@ui';

import { IDCardFeatures, Screen } from '../../contract';
import { useIDCardContext } from '../../IDCardContext';

export function FloatingActionButtons() {
  const {
    content,
    features,
    getActiveIDCard,
    getIcon,
    navigation,
    setState,
    styles: { floatingActionButtons: styles },
  } = useIDCardContext();
  // Below 1.15 the buttons share a row; from 1.15 on they stack, so that larger labels have room.
  const hasRoom = useWindowDimensions().fontScale < 1.15;
  const card = getActiveIDCard();
  // A card that is only data can go out at once only where the back end takes it as a PDF.
  const canSendNow = !card?.notAvailableForDownload || features.isEnabled(IDCardFeatures.TRANSIENT_IDCARD_FAX_EMAIL);

  const actions = [
    {
      icon: Icon.MESSAGE,
      isOffered: features.isEnabled(IDCardFeatures.EMAIL),
      name: 'email' as const,
      // With a card that can't go out yet, email opens the drawer through the shared state instead
      // of the email screen. Fax needs canSendNow to be offered at all, and mail needs a card with
      // an id.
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
  // Returns only after the hooks have run; an empty list leaves no bare container behind.
  if (actions.length === 0) return null;

  return (
    <View style={hasRoom ? styles.row : styles.column}>
      {actions.map(({ icon, name, onPress }) => (
        <Touchable
          key={name}
          aria-label={content.idCard.actions[name]}
          onPress={onPress}
          style={[styles.action, hasRoom && styles.beside]}
          testID={`idCard.action.${name}`}
        >
          {renderIcon(getIcon(icon), styles.icon)}
          <Text bodySmall bold style={styles.label}>
            {content.idCard.actions[name]}
          </Text>
        </Touchable>
      ))}
    </View>
  );
}
