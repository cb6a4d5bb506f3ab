/*
 * Lays out a block of content under a title, using the shared section styles and marking the title
 * as a heading for assistive technology.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Text } from '@ui';

import { useBenefitsContextOnly } from '../BenefitsContext';

export function Section({ children, testID, title }: { children: ReactNode; testID?: string; title: string }) {
  const { parts } = useBenefitsContextOnly().styles;
  return (
    <View style={parts.section} testID={testID}>
      <Text h3 role="heading" style={parts.sectionTitle}>
        {title}
      </Text>
      {children}
    </View>
  );
}
