/*
 * Three notices for the dashboard, with their texts taken from its context. Two are plain cards
 * that draw whenever they are mounted. The third is a popup that also depends on a feature flag,
 * on the screen having settled and on not having been closed.
 */
import { useCallback, useState } from 'react';

import { afterInteractions, handleLinkNavigation } from '@core/device';
import { formatLabelJsx } from '@core/format';
import { useEffectAsync } from '@core/hooks';
import { AppUrl } from '@core/models';
import { EmbeddedLinkTextWrapper, Popup, Text } from '@ui';

import { DashboardFeatures } from '../../contract';
import { useDashboardContextOnly, useScopedDashboardContext } from '../../DashboardContext';
import { DashboardCard, DashboardCardHeader } from '../DashboardCard';

export function PharmacyUpdatesWidget() {
  const { description, title } = useDashboardContextOnly().content.pharmacyUpdates;
  return (
    <DashboardCard>
      <DashboardCardHeader extraSpacing hideDivider subtitle={description} title={title} />
    </DashboardCard>
  );
}

export function MarketDecommissionWidget() {
  const { content, styles } = useScopedDashboardContext('marketDecommission');
  // Shared by the inline link and the text around it, so a press on either leads to the same
  // place.
  const onWebsiteLinkPress = () => handleLinkNavigation(content.websiteLink);
  const website = (
    <Text key="website" onPress={onWebsiteLinkPress} style={styles.link}>
      {content.website}
    </Text>
  );
  // The link element goes to formatLabelJsx under the name website, to be worked into the
  // description.
  return (
    <DashboardCard>
      <DashboardCardHeader extraSpacing hideDivider title={content.title} />
      <EmbeddedLinkTextWrapper caption onPress={onWebsiteLinkPress} style={styles.description}>
        {formatLabelJsx(content.description, { website })}
      </EmbeddedLinkTextWrapper>
    </DashboardCard>
  );
}

/** Points a member whose long-term care plan has ended to the claims, once the screen has settled. */
export function TermedMemberBanner() {
  const { content, features, navigationHandler } = useDashboardContextOnly();
  const { close, goToClaims, message, title } = content.termedMember;
  const [hasSettled, setHasSettled] = useState(false);
  // Kept in component state only, so a closed popup can show again after a remount.
  const [isClosed, setIsClosed] = useState(false);
  // The empty dependency list keeps the callback the same between renders, so a rerender does not
  // hand the effect a new function.
  useEffectAsync(
    useCallback(async (signal) => {
      await afterInteractions();
      // The signal may have been aborted during the wait, and then the state is left alone.
      if (!signal.aborted) setHasSettled(true);
    }, []),
  );

  const onPressClose = () => setIsClosed(true);
  function onClaimsPress() {
    // Closes first, so that the popup does not stay over the claims screen.
    onPressClose();
    navigationHandler.linkTo({ action: AppUrl.CLAIMS_LANDING });
  }

  return (
    <Popup
      buttons={[
        { onPress: onPressClose, style: 'cancel', text: close },
        { onPress: onClaimsPress, text: goToClaims },
      ]}
      message={message}
      onRequestClose={onPressClose}
      title={title}
      visible={hasSettled && !isClosed && features.isEnabled(DashboardFeatures.MANAGED_LONG_TERM_CARE_BANNER)}
    />
  );
}
