/*
 * Shows the landing page for EOBs: a heading, a card for each type whose features are enabled, and
 * a footer with a link to the claims. The list of cards comes from getAvailableCardTypes and may
 * be empty, in which case the heading, description and footer still appear.
 */
import { formatLabelJsx } from '@core/format';
import { AppUrl } from '@core/models';
import { EmbeddedLinkTextWrapper, ScrollView, Text } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { InlineLink } from '../../components/InlineLink';
import { CLAIMS_TAGS } from '../../contract';
import { getAvailableCardTypes } from './eobCards';
import { EobLandingCard } from './EobLandingCard';

function EobLandingFooter() {
  const { content, metrics, navigationHandler } = useClaimsContextOnly();
  const { eobClaimsDetailsLink, eobLandingFooterText } = content.eobLandingPage;

  // Given to both the link and the text around it, so either one leads to the claims landing page
  // and is tracked as the same action.
  function onPress() {
    metrics.trackAction(CLAIMS_TAGS.ACTIONS.EOB_CENTER_CLAIMS_DETAIL_LINK);
    navigationHandler.linkTo({ action: AppUrl.CLAIMS_LANDING });
  }

  const claimsDetailsLink = (
    <InlineLink label={eobClaimsDetailsLink} onPress={onPress} testID="claims.eobCenter.claimsDetailsLink" />
  );
  return (
    <EmbeddedLinkTextWrapper onPress={onPress}>
      {formatLabelJsx(eobLandingFooterText, { claimsDetailsLink })}
    </EmbeddedLinkTextWrapper>
  );
}

export function EobLanding() {
  const { content, features, styles } = useClaimsContextOnly();
  return (
    <ScrollView testID="claims.eobCenter">
      <Text h2 role="heading">
        {content.eobLandingPage.heading}
      </Text>
      <Text style={styles.eobLanding.headerText}>{content.eobLandingPage.description}</Text>
      {getAvailableCardTypes(features).map((cardType) => (
        <EobLandingCard key={cardType} cardType={cardType} />
      ))}
      <EobLandingFooter />
    </ScrollView>
  );
}
