import { useState } from 'react';

import { handleLinkNavigation } from '@core/device';
import { ExternalLink, PageAlert, ShowMore, Text } from '@ui';

import { DashboardFeatures, LEGACY_DASHBOARD_TAGS } from '../../../contract';
import { useDashboardContextOnly } from '../../../DashboardContext';

/** Says that an outside company runs the member's allowances. */
export function NationsBenefitsBanner() {
  const { content, features, metrics, styles: sheets } = useDashboardContextOnly();
  const styles = sheets.nationsBenefitsBanner;
  const [isShown, setIsShown] = useState(features.isEnabled(DashboardFeatures.NATIONS_BENEFITS_DISCLAIMER));
  const texts = content.benefits;
  if (!isShown) return null;

  function onNationsBenefitsLinkPress() {
    metrics.trackAction(LEGACY_DASHBOARD_TAGS.ACTIONS.NATIONS_BENEFITS_LINK);
    handleLinkNavigation(texts.nationsBenefitsLink);
  }

  const body = (
    <>
      <Text bodySmall>{texts.nationsBenefitsBannerMessage}</Text>
      <ShowMore labels={texts} styles={styles.accordion}>
        <Text bodySmall>{texts.nationsBenefitsBannerShowMoreMessage}</Text>
        <ExternalLink
          label={texts.nationsBenefitsBannerLinkText}
          onPress={onNationsBenefitsLinkPress}
          styles={styles.link}
          testID="dashboard.nationsBenefitsBanner.link"
        />
      </ShowMore>
    </>
  );
  return (
    <PageAlert
      accessibleChildren
      body={body}
      onDismiss={() => setIsShown(false)}
      styles={{ container: styles.pageAlertContainer }}
      title={texts.nationsBenefitsBannerTitle}
    />
  );
}
