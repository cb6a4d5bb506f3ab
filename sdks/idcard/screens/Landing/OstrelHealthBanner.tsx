/*
 * Shows a message with two links, each with an icon after its label. Contact goes through the
 * app's navigation handler, and the other link hands a URL from the content to
 * handleLinkNavigation; the icons tell a step inside the app from one that leaves it.
 */
import { View } from 'react-native';

import { handleLinkNavigation } from '@core/device';
import { AppUrl, Icon } from '@core/models';
import { Link, Text } from '@ui';

import { useIDCardContext } from '../../IDCardContext';

export function OstrelHealthBanner() {
  const { content, getIcon, navigationHandler, styles } = useIDCardContext();
  const { contactUs, linkText, message, url } = content.idCard.ostrelHealthBanner;
  return (
    <View style={styles.idCard.bannerContainer}>
      <Text bodySmall>{message}</Text>
      <Link
        icon={getIcon(Icon.CHEVRON_RIGHT_ROUND)}
        iconEnd
        label={contactUs}
        onPress={() => navigationHandler.linkTo({ action: AppUrl.CONTACT_US })}
        testID="idCard.contactUs"
      />
      <Link
        icon={getIcon(Icon.EXTERNAL_LINK)}
        iconEnd
        label={linkText}
        onPress={() => handleLinkNavigation(url)}
        testID="idCard.linkText"
      />
    </View>
  );
}
