/*
 * Puts a phone number as a link into a sentence. The press handler sits on the wrapper and dials
 * the same number that the link displays.
 */
import { callPhoneNumber } from '@core/device';
import { formatLabelJsx } from '@core/format';
import { EmbeddedLinkTextWrapper, PhoneLink } from '@ui';

/** A sentence whose `${number}` dials. */
export function HelpDeskText({ number, text }: { number: string; text: string }) {
  return (
    <EmbeddedLinkTextWrapper bodySmall onPress={() => callPhoneNumber(number)}>
      {formatLabelJsx(text, { number: <PhoneLink bodySmall bold displayNumber={number} /> })}
    </EmbeddedLinkTextWrapper>
  );
}
