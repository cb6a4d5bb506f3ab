import { View } from 'react-native';

import { handleLinkNavigation } from '@core/device';
import { AppUrl, Icon } from '@core/models';
import { InlineAlert, Link, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { ExternalLink } from '../ExternalLink';

export function OstrelHealthBanner() {
  const {
    content: { ostrelHealthBanner: content },
    getIconNode,
    navigationHandler,
    styles,
  } = useBenefitsContextOnly();
  return (
    <InlineAlert accessibleChildren styles={styles.parts.alert} type="info">
      <Text bodySmall>{content.message}</Text>
      <View>
        <Link
          iconEnd
          small
          icon={getIconNode(Icon.CHEVRON_RIGHT_ROUND)}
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
