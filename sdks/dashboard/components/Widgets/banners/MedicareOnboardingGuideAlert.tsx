import { ArrowLink, InlineAlert, Text } from '@ui';

import { useScopedDashboardContext } from '../../../DashboardContext';

export function MedicareOnboardingGuideAlert({
  onDigitalCareGuideDrawerOpen,
}: {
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
