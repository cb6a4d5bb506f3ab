/*
 * Lays out one dose as a syringe icon beside whatever children it is given, styled from the health
 * pass context.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Icon } from '@core/models';
import { renderIcon } from '@ui';

import { useHealthPassContext } from '../HealthPassContext';

/**
 * The accessible flag groups icon and text into one element for screen readers.
 */
export function DoseRow({ children }: { children: ReactNode }) {
  const {
    getIcon,
    styles: { covidHealthPass: styles },
  } = useHealthPassContext();
  return (
    <View accessible style={styles.dose}>
      {renderIcon(getIcon(Icon.SYRINGE), styles.doseIcon)}
      <View style={styles.doseText}>{children}</View>
    </View>
  );
}
