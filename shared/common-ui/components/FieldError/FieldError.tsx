import { useEffect, useRef } from 'react';
import { View, type HostInstance } from 'react-native';

import { useAccessibility } from '../../hooks/useAccessibility';
import { useStyles } from '../../theming/ComponentsContext';
import { applyLayers } from '../../theming/layers';
import type { StyleOverrides } from '../../theming/makeStyles';
import { Text } from '../Text/Text';
import { fieldErrorVariants } from './fieldErrorStyles';

export interface FieldErrorProps {
  errorMessage?: string | null;
  inverted?: boolean;
  styles?: StyleOverrides<'fieldError'>;
  testId?: string;
}

export function FieldError({ errorMessage, inverted, styles: overrides, testId }: FieldErrorProps) {
  const styles = applyLayers(useStyles('fieldError', overrides), {
    params: { inverted },
    variants: fieldErrorVariants,
  });
  const { setAccessibilityFocus } = useAccessibility();
  const ref = useRef<HostInstance>(null);
  const hasError = Boolean(errorMessage);

  useEffect(() => (hasError ? setAccessibilityFocus(ref).cancel : undefined), [hasError, setAccessibilityFocus]);

  if (!hasError) return null;
  return (
    <View ref={ref} accessible role="alert" style={styles.container} testID={testId}>
      <styles.ErrorIcon style={styles.icon} />
      <Text caption styles={styles.label}>
        {errorMessage}
      </Text>
    </View>
  );
}
