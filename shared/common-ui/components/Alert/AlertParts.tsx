import { type ReactNode, type Ref, useMemo, useState } from 'react';
import { type HostInstance, type ViewProps } from 'react-native';

import { FocusTarget } from '@platform/accessibility/FocusTarget';

import { CloseIcon } from '../../icons/drawings';
import { useContent } from '../../theming/ComponentsContext';
import type { TextPart } from '../../theming/types';
import { Text } from '../Text/Text';
import { Touchable } from '../Touchable/Touchable';
import { AlertContext } from './AlertContext';
import type { CloseParts } from './alertStyles';

interface AlertContentProps extends ViewProps {
  accessibleChildren?: boolean;
  /** Whether a screen reader is sent here, which reads the alert then. */
  isLedTo?: boolean;
  ref?: Ref<HostInstance>;
}

/** Is spoken as one element, unless something inside it has to be reached on its own. */
export function AlertContent({ accessibleChildren, children, isLedTo, ...props }: AlertContentProps) {
  const [hasControls, setAccessibleChildren] = useState(false);
  const context = useMemo(() => ({ setAccessibleChildren }), []);
  const isWhole = !accessibleChildren && !hasControls;
  // Android's reader can only be led to the first text of a view that is no element of its own.
  const liveRegion = isLedTo && !isWhole ? 'polite' : undefined;
  return (
    // A screen reader is sent here, so the phone must not leave the view out.
    <FocusTarget accessibilityLiveRegion={liveRegion} accessible={isWhole} {...props}>
      <AlertContext value={context}>{children}</AlertContext>
    </FocusTarget>
  );
}

export function AlertText({ children, styles }: { children: ReactNode; styles?: TextPart }) {
  if (typeof children !== 'string') return children;
  return children ? (
    <Text bodySmall styles={styles}>
      {children}
    </Text>
  ) : null;
}

interface AlertCloseButtonProps {
  onPress?: () => void;
  styles: CloseParts;
  /** Of the alert, since several can stand on a screen. */
  title?: string;
}

export function AlertCloseButton({ onPress, styles, title }: AlertCloseButtonProps) {
  const { dismissAccessibilityLabel } = useContent('alert');
  if (!onPress) return null;
  return (
    <Touchable
      aria-label={title ? `${dismissAccessibilityLabel}: ${title}` : dismissAccessibilityLabel}
      hitSlop={styles.closeHitSlop}
      onPress={onPress}
      style={styles.closeButton}
      testID="alert.dismiss"
    >
      <CloseIcon style={styles.closeIcon} />
    </Touchable>
  );
}
