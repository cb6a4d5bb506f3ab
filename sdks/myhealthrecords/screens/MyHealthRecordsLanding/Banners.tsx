/*
 * Two dismissible alerts for the landing screen, each behind a feature flag of its own. A flag
 * sets the initial visibility, and from then on local state decides. Dismissal isn't stored
 * anywhere, so a banner can return when its component is mounted anew. The first also links to the
 * health pass and tracks its presses.
 */
import { useState } from 'react';

import { AppUrl, Icon } from '@core/models';
import { Link, PageAlert, Text } from '@ui';

import { MyHealthRecordsFeatures } from '../../contract';
import { useMyHealthRecordsContextOnly } from '../../MyHealthRecordsContext';
import { MY_HEALTH_RECORDS_TAGS } from '../../tags';

const { ACTIONS } = MY_HEALTH_RECORDS_TAGS;

export function HealthPassBanner() {
  const {
    content: {
      landing: { healthPassBanner: content },
    },
    features,
    getIconNode,
    metrics,
    navigationHandler,
    styles: { subcategoryTemplate: styles },
  } = useMyHealthRecordsContextOnly();
  // The initializer runs on the first render only: a flag switched on later has no effect until
  // the next mount, and a re-render can't bring back a dismissed banner.
  const [isShown, setShown] = useState(() => features.isEnabled(MyHealthRecordsFeatures.HEALTHPASS));
  if (!isShown) return null;

  // Tracked before leaving, and the banner stays in place for the member's return.
  const onViewHealthPassPress = () => {
    metrics.trackAction(ACTIONS.VIEW_HEALTHPASS_LINK);
    navigationHandler.linkTo({ action: AppUrl.HEALTHPASS });
  };
  // Dismissing is tracked here, unlike in MyFhrBanner, which just hides itself.
  const onDismissBanner = () => {
    metrics.trackAction(ACTIONS.HEALTHPASS_CLOSE_ICON);
    setShown(false);
  };

  // The alert role is on the text alone, so the link beside it keeps its own role for screen
  // readers.
  const body = (
    <>
      <Text bodySmall role="alert" style={styles.bannerText}>
        {content.bannerBody}
      </Text>
      <Link
        icon={getIconNode(Icon.LOGIN)}
        iconEnd
        label={content.textLink}
        onPress={onViewHealthPassPress}
        styles={{ container: styles.bannerLinkContainer, icon: styles.bannerLink, label: styles.bannerLink }}
        testID="myHealthRecords.healthPassBanner.textLink"
      />
    </>
  );
  return (
    <PageAlert
      accessibleChildren
      body={body}
      onDismiss={onDismissBanner}
      testID="myHealthRecords.healthPassBanner"
      title={content.bannerTitle}
    />
  );
}

/**
 * Has no link and sends no tracking; otherwise it follows the same show-once-per-mount pattern.
 */
export function MyFhrBanner() {
  const { content, features, styles } = useMyHealthRecordsContextOnly();
  const { bannerBody, bannerTitle } = content.landing.myFhrBanner;
  // Again read once through an initializer, so dismissal outlasts re-renders.
  const [isShown, setShown] = useState(() => features.isEnabled(MyHealthRecordsFeatures.MY_FHR_BANNER));
  if (!isShown) return null;

  const body = (
    <Text bodySmall role="alert" style={styles.subcategoryTemplate.bannerText}>
      {bannerBody}
    </Text>
  );
  return (
    <PageAlert
      accessibleChildren
      body={body}
      onDismiss={() => setShown(false)}
      testID="myHealthRecords.myFhrBanner"
      title={bannerTitle}
    />
  );
}
