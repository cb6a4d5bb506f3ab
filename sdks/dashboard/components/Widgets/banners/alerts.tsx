/*
 * Two alerts for the dashboard, each with a link below its text. The first is a page alert that
 * keeps its own visibility and can be dismissed, and the second is an inline alert that leaves
 * everything to its parent.
 */
import { useState } from 'react';

import { AppUrl } from '@core/models';
import { ArrowLink, InlineAlert, PageAlert, Text } from '@ui';

import { useScopedDashboardContext } from '../../../DashboardContext';

export function BrandChangeAlert() {
  const { content, navigationHandler, styles } = useScopedDashboardContext('brandChangeAlert');
  // Local state, so a dismissal lasts only as long as the component stays mounted.
  const [showAlert, setShowAlert] = useState(true);
  // Has to come after the hooks, which must run in the same order on each render.
  if (!showAlert) return null;

  const body = (
    <>
      <Text bodySmall>{content.body}</Text>
      <ArrowLink
        label={content.link}
        onPress={() => navigationHandler.linkTo({ action: AppUrl.ABOUT_REBRAND_FAQ })}
        styles={styles.link}
        testID="dashboard.rebrandPageAlert.learnMore"
      />
    </>
  );
  return (
    <PageAlert
      accessibleChildren
      body={body}
      onDismiss={() => setShowAlert(false)}
      styles={{ container: styles.pageAlertContainer }}
      title={content.title}
    />
  );
}

export function MedicareOnboardingGuideAlert({
  onDigitalCareGuideDrawerOpen,
}: {
  /**
   * The parent owns the drawer, so the link only reports the press.
   */
  onDigitalCareGuideDrawerOpen: () => void;
}) {
  const { content, styles } = useScopedDashboardContext('medicareOnboardingGuideAlert');
  return (
    <InlineAlert styles={{ container: styles.inlineAlert }}>
      <Text h5>{content.title}</Text>
      <Text bodySmall>{content.body}</Text>
      <ArrowLink
        label={content.link}
        onPress={onDigitalCareGuideDrawerOpen}
        styles={styles.link}
        testID="dashboard.onboardingGuideAlert.link"
      />
    </InlineAlert>
  );
}
