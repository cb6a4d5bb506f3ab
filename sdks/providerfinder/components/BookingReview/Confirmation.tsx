/*
 * Draws the confirmation of a booked visit: an illustration, a title, the time, the provider's
 * card and, where there is one, a message. The texts come ready-made from useConfirmation, and
 * this component lays them out. Presses on links inside the message go back to the hook through
 * linkAction.
 */
import { ContentRenderer, ScrollView, Text } from '@ui';

import { getAvatar } from '../../utils/providerKinds';
import { AppointmentProviderCard } from './AppointmentProviderCard';
import { useConfirmation } from './useConfirmation';

export function Confirmation() {
  const confirmation = useConfirmation();
  // The provider can be undefined. The card is still drawn then, with an avatar asked for without
  // an image.
  const { getIllustration, provider, styles, theme } = confirmation;

  return (
    <ScrollView contentContainerStyle={styles.content}>
      {getIllustration('CALENDAR', { color: theme.colorScheme.success, style: styles.illustration })}
      <Text h3 role="heading" style={styles.title}>
        {confirmation.title}
      </Text>
      <Text caption style={styles.dateTime}>
        {confirmation.formattedDateTime}
      </Text>
      <AppointmentProviderCard
        avatar={getAvatar({ avatarImage: provider?.avatarImage })}
        name={confirmation.providerName}
        outOfNetwork={confirmation.outOfNetwork}
        specialty={confirmation.providerSpecialty}
      />
      {confirmation.confirmationMessageContent && (
        <ContentRenderer
          content={confirmation.confirmationMessageContent}
          linkAction={confirmation.linkAction}
          noScrollView
          styles={{ container: styles.message, text: styles.textStyle }}
        />
      )}
    </ScrollView>
  );
}
