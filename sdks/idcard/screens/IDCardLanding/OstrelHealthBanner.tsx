/*
 * Shows a message with two ways on. The contact link goes through the app's own navigation
 * handler, whereas the second link passes a URL from the content to handleLinkNavigation, so that
 * target changes with the content.
 */
import { View } from 'react-native';

import { handleLinkNavigation } from '@core/device';
import { AppUrl } from '@core/models';
import { ArrowLink, ExternalLink, Text } from '@ui';

import { useIDCardContext } from '../../IDCardContext';

export function OstrelHealthBanner() {
  const { content, navigationHandler, styles } = useIDCardContext();
  const { contactUs, linkText, message, url } = content.idCard.ostrelHealthBanner;
  return (
    <View style={styles.idCard.bannerContainer}>
      <Text bodySmall>{message}</Text>
      <ArrowLink
        label={contactUs}
        onPress={() => navigationHandler.linkTo({ action: AppUrl.CONTACT_US })}
        testID="idCard.contactUs"
      />
      <ExternalLink label={linkText} onPress={() => handleLinkNavigation(url)} testID="idCard.linkText" />
    </View>
  );
}
