/*
 * Draws a program's link as a large button and reports a press to the caller as a navigation
 * payload. The props needed for drawing are taken out first, and what remains is the link that
 * toPayload converts. ProgramLinks spreads a whole document link into the props, so that remainder
 * can hold more than the declared fields, such as a title.
 */
import { Button, ButtonType } from '@components';
import type { ViewStyle } from 'react-native';

import type { DocumentLink } from '../../documents/types/programs';
import type { SsoNavigationPayload } from '../data/types';
import { toPayload } from '../ssoPayloads';
import { linkTestId } from './testId';

interface ProgramButtonProps extends Pick<
  DocumentLink,
  'accessibilityLabel' | 'additionalParams' | 'lnkText' | 'ssoSubType' | 'ssoType' | 'url'
> {
  isPrimaryButton?: boolean;
  onPress: (payload: SsoNavigationPayload) => void;
  programId?: string;
  styles: { linkButton: ViewStyle };
}

/** A link of a program as a button. */
export function ProgramButton({
  accessibilityLabel,
  isPrimaryButton = true,
  lnkText = '',
  onPress,
  programId = '',
  styles,
  ...link
}: ProgramButtonProps) {
  return (
    <Button
      accessibilityLabel={accessibilityLabel}
      buttonText={lnkText}
      onPress={() => onPress(toPayload(link))}
      styleOverrides={{ buttonContainer: styles.linkButton }}
      testID={linkTestId(programId, lnkText)}
      type={isPrimaryButton ? ButtonType.LARGE_PRIMARY_ACTIVE : ButtonType.LARGE_SECONDARY_ACTIVE}
    />
  );
}
