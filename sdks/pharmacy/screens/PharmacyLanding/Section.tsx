/*
 * Gives landing sections a shared look: a heading followed by a card. The `testID` lands on the
 * heading, not on the card.
 */
import type { ReactNode } from 'react';

import { Card, Text } from '@ui';

import { usePharmacyContext } from '../../PharmacyContext';

export function Section({ children, testID, title }: { children: ReactNode; testID: string; title: string }) {
  const { styles } = usePharmacyContext();
  return (
    <>
      <Text h3 role="heading" style={styles.pharmacyLanding.heading} testID={testID}>
        {title}
      </Text>
      <Card>{children}</Card>
    </>
  );
}
