/*
 * Draws a check mark with the status text, joined into one accessible element so that a screen
 * reader announces the status as a whole.
 */
import { H5, Icon, IconNames } from '@components';
import { View } from 'react-native';

import { useStyles } from '../../core/hooks';

export function Completed({ statusText }: { statusText?: string }) {
  const { rewardItem: styles } = useStyles().earnRewards;
  return (
    <View accessibilityLabel={statusText} accessible style={styles.completedContainer}>
      <Icon name={IconNames.CHECKED} style={styles.completedIcon} />
      <H5 style={styles.completed}>{statusText}</H5>
    </View>
  );
}
