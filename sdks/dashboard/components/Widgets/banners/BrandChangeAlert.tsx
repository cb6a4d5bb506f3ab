/*
 * Shows a page alert about the brand change, with a link to its questions and answers. The hook
 * keeps the alert's visibility and the component draws nothing once it is dismissed.
 */
import { useState } from 'react';

import { AppUrl } from '@core/models';
import { ArrowLink, PageAlert, Text } from '@ui';

import { useDashboardContext } from '../../../DashboardContext';

function useBrandChangeAlert() {
  const { content, navigationHandler, styles } = useDashboardContext('brandChangeAlert');
  // Starts visible at each mount, because the dismissal is not stored anywhere.
  const [showAlert, setShowAlert] = useState(true);
  return {
    content,
    onAlertDismiss: () => setShowAlert(false),
    // Following the link does not dismiss the alert, so it is still there on return.
    onLearnMorePress: () => navigationHandler.linkTo({ action: AppUrl.ABOUT_REBRAND_FAQ }),
    showAlert,
    styles,
  };
}

export function BrandChangeAlert() {
  const { content, onAlertDismiss, onLearnMorePress, showAlert, styles } = useBrandChangeAlert();
  if (!showAlert) return null;

  const body = (
    <>
      <Text bodySmall>{content.body}</Text>
      <ArrowLink
        label={content.link}
        onPress={onLearnMorePress}
        styles={styles.link}
        testID="dashboard.rebrandPageAlert.learnMore"
      />
    </>
  );
  return (
    <PageAlert
      accessibleChildren
      body={body}
      onDismiss={onAlertDismiss}
      styles={{ container: styles.pageAlertContainer }}
      title={content.title}
    />
  );
}
