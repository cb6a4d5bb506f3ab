import { useEffect, useEffectEvent, useRef } from 'react';
import { View, type HostInstance } from 'react-native';

import { accessibility } from '@platform/accessibility';
import { isInField } from '@platform/cursor';

import { useAccessibility } from '../../hooks/useAccessibility';
import { isFormRefusing } from '../../hooks/useErrorAnew';
import { useStyles } from '../../theming/ComponentsContext';
import { applyLayers } from '../../theming/layers';
import type { StyleOverrides } from '../../theming/makeStyles';
import { Text } from '../Text/Text';
import { fieldErrorVariants } from './fieldErrorStyles';

export interface FieldErrorProps {
  errorMessage?: string | null;
  /** Whether the member types in the field. */
  hasCursor?: () => boolean;
  inverted?: boolean;
  styles?: StyleOverrides<'fieldError'>;
  testId?: string;
}

export function FieldError({ errorMessage, hasCursor, inverted, styles: overrides, testId }: FieldErrorProps) {
  const styles = applyLayers(useStyles('fieldError', overrides), {
    params: { inverted },
    variants: fieldErrorVariants,
  });
  const { setAccessibilityFocus } = useAccessibility();
  const ref = useRef<HostInstance>(null);
  const hasError = Boolean(errorMessage);

  const tell = useEffectEvent(() => {
    // An error that is only spoken takes its turn, too, or the next field's would get the focus.
    const { cancel } = setAccessibilityFocus(ref);
    const isTyping = hasCursor?.() || (isInField() && !isFormRefusing());
    if (!isTyping) return cancel;
    cancel();
    // To move the focus would take whoever types by ear away from the keyboard.
    accessibility.announce(errorMessage ?? '');
    return undefined;
  });
  useEffect(() => (hasError ? tell() : undefined), [hasError]);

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
