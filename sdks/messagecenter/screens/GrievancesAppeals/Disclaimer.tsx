/*
 * Shows the disclaimer text with a contact link below it. Both the overview and the preview step
 * render it, and backToPrevious is passed so that the link's target can lead back to the step left
 * behind.
 */
import { View } from 'react-native';

import { AppUrl } from '@core/models';
import { Link, Text } from '@ui';

import { useMessageCenterContextOnly } from '../../MessageCenterContext';

export function Disclaimer() {
  const { content, navigationHandler, styles } = useMessageCenterContextOnly();
  return (
    <View style={styles.grievancesAppeals.disclaimer}>
      <Text bodySmall style={styles.page.secondary}>
        {content.grievancesAppeals.disclaimer}
      </Text>
      <Link
        label={content.common.contactUs}
        onPress={() => navigationHandler.linkTo({ action: AppUrl.CONTACT_US, backToPrevious: true })}
      />
    </View>
  );
}
