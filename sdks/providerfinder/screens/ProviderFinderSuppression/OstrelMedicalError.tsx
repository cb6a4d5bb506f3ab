/*
 * Tells members that their medical care is handled elsewhere, in three layers: the bare message,
 * the message with an image, and that in a scroll view. Each layer renders the one before it.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';
import { useOwnBack } from '@core/navigation';
import { ContentRenderer, type ContentRendererProps, ScrollView } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';

/**
 * The props are limited to layout and style, so a caller can fit the message into its place but
 * not replace the text.
 */
export function OstrelMedicalAlertContent(props: Pick<ContentRendererProps, 'noScrollView' | 'styles'>) {
  const { content } = useProviderFinderContext('ostrelMedicalAlertContent');
  return <ContentRenderer content={content.errorMessage} {...props} />;
}

export function OstrelMedicalError() {
  const { getIcon, styles } = useProviderFinderContext('ostrelMedicalError');
  // There is nothing to go back to.
  useOwnBack(true);

  return (
    <View style={styles.container}>
      {getIcon(Icon.HEART_WITH_PULSE, { style: styles.errorImage })}
      <OstrelMedicalAlertContent noScrollView styles={{ text: styles.errorText }} />
    </View>
  );
}

/** Stands in for the finder where a partner plan covers the member's medical care. */
export function OstrelMedicalSuppression() {
  // The scrolling is done here, which is why the message inside is rendered with `noScrollView`.
  // The handling of back comes along with `OstrelMedicalError`.
  const { styles } = useProviderFinderContext('ostrelMedicalSuppression');
  return (
    <ScrollView contentContainerStyle={styles.container}>
      <OstrelMedicalError />
    </ScrollView>
  );
}
