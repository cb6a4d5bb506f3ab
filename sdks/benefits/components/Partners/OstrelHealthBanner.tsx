/*
 * Shows an informational message with two ways onward. The contact link goes through the
 * navigation handler to an app destination, while the external link passes an address from the
 * content to handleLinkNavigation. It has no dismiss handler and records no metrics itself.
 */
import { View } from 'react-native';

import { handleLinkNavigation } from '@core/device';
import { AppUrl } from '@core/models';
import { ArrowLink, ExternalLink, InlineAlert, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';

export function OstrelHealthBanner() {
  const {
    content: { ostrelHealthBanner: content },
    navigationHandler,
    styles,
  } = useBenefitsContextOnly();
  return (
    <InlineAlert accessibleChildren styles={styles.parts.alert} type="info">
      <Text bodySmall>{content.message}</Text>
      <View>
        <ArrowLink
          small
          label={content.contactUs}
          onPress={() => navigationHandler.linkTo({ action: AppUrl.CONTACT_US })}
          testID="benefits.ostrelBanner.contactUs"
        />
        <ExternalLink
          small
          label={content.linkText}
          onPress={() => handleLinkNavigation(content.link)}
          testID="benefits.ostrelBanner.linkText"
        />
      </View>
    </InlineAlert>
  );
}
