/*
 * Lays out a scrolling details page: an optional muted caption, a heading, then whatever children
 * the caller passes. The styles come from the benefits context, so it must be rendered beneath
 * that context's provider.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ScrollView, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { displayName } from '../../utils/coverage/text';

export function DetailPage({ caption, children, title }: { caption?: string; children: ReactNode; title: string }) {
  // The caption is compared with the raw title, before displayName reformats it, so a caption
  // identical to the title isn't shown twice.
  const { benefitDetails: styles, parts } = useBenefitsContextOnly().styles;
  return (
    <ScrollView contentContainerStyle={styles.container} testID="benefits.details">
      <View style={parts.stack}>
        {caption && caption !== title ? (
          <Text caption style={parts.muted}>
            {caption}
          </Text>
        ) : null}
        <Text h2 role="heading" style={styles.title}>
          {displayName(title)}
        </Text>
      </View>
      {children}
    </ScrollView>
  );
}
