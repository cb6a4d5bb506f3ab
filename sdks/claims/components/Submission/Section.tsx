/*
 * Groups content under a heading and gives the group the same title as its accessibility label.
 */
import type { ReactNode, Ref } from 'react';
import { type HostInstance, View } from 'react-native';

import { Text } from '@ui';

import { useClaimsContext } from '../../ClaimsContext';

interface SectionProps {
  /** Stands at the end of the heading's line. */
  action?: ReactNode;
  children: ReactNode;
  testID?: string;
  title: string;
  /**
   * Attached to the heading text, not to the surrounding group, so a caller that moves focus
   * through it lands on the title.
   */
  titleRef?: Ref<HostInstance>;
}

export function Section({ action, children, testID, title, titleRef }: SectionProps) {
  const { styles } = useClaimsContext('submissionStep');
  return (
    <View aria-label={title} role="group" style={styles.section} testID={testID}>
      <View style={styles.row}>
        <Text ref={titleRef} h4 role="heading" style={styles.sectionTitle}>
          {title}
        </Text>
        {action}
      </View>
      {children}
    </View>
  );
}
