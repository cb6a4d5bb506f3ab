import { callPhoneNumber } from '@core/device';
import type { Metrics } from '@core/host';
import { Icon, isCommonIcon } from '@core/models';
import { useUnknownSdkContext } from '@core/sdk';

import { square } from '../../theming/metrics';
import { Text, type TextProps } from '../Text/Text';
import { getTextPreset } from '../Text/textPresets';

interface PhoneLinkProps extends TextProps {
  adobeTag?: string;
  displayNumber: string;
  /** `true` for the phone icon, or the name of another. */
  icon?: boolean | string;
  /** The feature's own unless given. */
  metrics?: Pick<Metrics, 'trackAction'>;
  /** The number to dial, when it is not the one shown. */
  phoneNumber?: string;
}

/** A phone number that dials; it can stand inside a sentence. */
export function PhoneLink({
  adobeTag,
  displayNumber,
  icon,
  metrics,
  phoneNumber = displayNumber,
  ...props
}: PhoneLinkProps) {
  const context = useUnknownSdkContext();
  const { midDarkGray, primary } = context.theme.colorScheme;

  const call = () => {
    callPhoneNumber(phoneNumber);
    if (adobeTag) (metrics ?? context.metrics).trackAction(adobeTag);
  };

  return (
    <Text
      aria-label={displayNumber}
      onPress={call}
      preset={getTextPreset(props) ?? 'body'}
      styles={{ color: primary }}
      {...props}
    >
      {icon ? (
        <>
          {context.getIcon(isCommonIcon(icon) ? icon : Icon.PHONE, {
            style: { ...square(18), color: midDarkGray, transform: [{ translateY: 3 }] },
          })}{' '}
        </>
      ) : null}
      {displayNumber}
    </Text>
  );
}
