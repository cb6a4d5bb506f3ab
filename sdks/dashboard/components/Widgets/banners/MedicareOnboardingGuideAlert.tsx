/*
 * Draws an inline alert whose link opens a guide. It holds no state, and the drawer belongs to the
 * parent.
 */
import { ArrowLink, InlineAlert, Text } from '@ui';

import { useDashboardContext } from '../../../DashboardContext';

export function MedicareOnboardingGuideAlert({
  onDigitalCareGuideDrawerOpen,
}: {
  /**
   * Called on a press of the link. The alert stays in place afterwards, unless the parent removes
   * it.
   */
  onDigitalCareGuideDrawerOpen: () => void;
}) {
  const { content, styles } = useDashboardContext('medicareOnboardingGuideAlert');
  return (
    <InlineAlert styles={styles.inlineAlert}>
      <Text h5 style={styles.title}>
        {content.title}
      </Text>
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
