/*
 * Draws a title and a description, where the title also serves as test id and grows to at most 1.5
 * times its size with the device's font setting.
 */
import { BodyCopy, H1 } from '@components';
import { View } from 'react-native';

import { useStyles } from '../../core/hooks';

/** The head of the reward screens. */
export function PageSummary({ description, title }: { description: string; title: string }) {
  const { pageSummary: styles } = useStyles().earnRewards;
  return (
    <View style={styles.rootContainer}>
      <H1 accessibilityLabel={title} maxFontSizeMultiplier={1.5} styleOverrides={{ h1: styles.title }} testID={title}>
        {title}
      </H1>
      <BodyCopy>{description}</BodyCopy>
    </View>
  );
}
