/*
 * A pressable card with a title and an icon on a gradient; with large text the title takes a
 * smaller preset and the icon is dropped, which leaves the width to the words.
 */
import type { ReactElement } from 'react';

import { LinearGradient } from '@platform/gradient';
import { Text, Touchable, useHasLargeText } from '@ui';

import { useMyHealthRecordsContextOnly } from '../../MyHealthRecordsContext';

interface MenuCardProps {
  accessibilityHint?: string;
  accessibilityLabel?: string;
  disabled?: boolean;
  icon: ReactElement;
  onPress: () => void;
  testID?: string;
  title: string;
}

/**
 * The remaining props go straight to Touchable. testID is taken out because it also starts the
 * title's own id, as in "card Medications" for "card".
 */
export function MenuCard({ icon, testID, title, ...props }: MenuCardProps) {
  const { menuCard: styles } = useMyHealthRecordsContextOnly().styles;
  const hasLargeText = useHasLargeText();
  return (
    <Touchable {...props} style={styles.cardContainer} testID={testID}>
      <LinearGradient
        colors={[styles.startGradient.color, styles.endGradient.color]}
        end={{ x: 0.45, y: 1.8 }}
        start={{ x: 0.3, y: 0 }}
        style={[styles.gradientContainer, hasLargeText && styles.narrow]}
      >
        <Text preset={hasLargeText ? 'h5' : 'h4'} style={styles.cardTitle} testID={`${testID} ${title}`}>
          {title}
        </Text>
        {!hasLargeText && icon}
      </LinearGradient>
    </Touchable>
  );
}
