/*
 * Three notices for the cards landing screen, with their wording taken from the ID card content in
 * the context. One wraps the screen's children and either lets them through or takes their place,
 * depending on a feature flag and the first selected card. The other two render unconditionally,
 * so the choice of when to show them rests with whoever mounts them.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { handleLinkNavigation } from '@core/device';
import { AppUrl, Icon, IdCard } from '@core/models';
import { InlineAlert, Link, Text } from '@ui';

import { IDCardFeatures } from '../../contract';
import { useIDCardContext } from '../../IDCardContext';
import { getSelectedCards } from '../../utils/selection';

/** Under a joint administrative arrangement a notice stands in for all cards. The member's first card decides. */
export function JaaCheck({ children }: { children: ReactNode }) {
  const {
    content: { idCard: content },
    features,
    state,
  } = useIDCardContext();
  const [card] = getSelectedCards(state);
  // With the flag off, no card selected, or a card without jaaEnabled, the children pass through
  // untouched. A suppress indicator of YES on its own therefore hides nothing here.
  if (!features.isEnabled(IDCardFeatures.IDCARDS_JAA_MESSAGE) || !card?.transientData?.jaaEnabled) return children;

  // Reached only for a card that is already jaaEnabled; the indicator just swaps the titled error
  // for a single informational message.
  if (card.jaaSuppressIndicator === IdCard.JAASuppressIndicator.YES) {
    return <InlineAlert type="info">{content.jaaSupressIndicatorCheck.message}</InlineAlert>;
  }
  return (
    <InlineAlert networkRelated={false} type="error">
      <Text h5>{content.jaaCheck.title}</Text>
      <Text bodySmall>{content.jaaCheck.message}</Text>
    </InlineAlert>
  );
}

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

/**
 * The two links leave by different routes: contact goes through the navigation handler as an app
 * action, while the second hands the url from the content to handleLinkNavigation.
 */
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
