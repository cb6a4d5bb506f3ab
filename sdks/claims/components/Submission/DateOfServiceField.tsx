/*
 * Wraps the date field for the day of service, adding a tooltip beside the label and wording for a
 * test kit or a medical claim.
 */
import { Tooltip } from '@ui';

import { useClaimsContext } from '../../ClaimsContext';
import { todayIso } from '../../utils/format';
import { DateField } from '../Form/DateField';

interface DateOfServiceFieldProps {
  isTestKit: boolean;
  onChange: (date: string) => void;
  value: string;
}

export function DateOfServiceField({ isTestKit, ...field }: DateOfServiceFieldProps) {
  const { content } = useClaimsContext('onlineClaimsSubmissionDomestic');
  const texts = isTestKit ? content.testKit : content.medical;
  const tooltip = (
    <Tooltip
      accessibilityLabel={texts.dateOfServiceAccessibilityLabel}
      body={texts.dateOfServiceTooltipBody}
      testID="claims.onlineClaimSubmissionBillingInformation.taxIDTooltip"
      title={texts.dateOfServiceTooltipTitle}
    />
  );
  // Value and change handler pass through the spread. The latest date offered is today, worked out
  // again on each render, so service dates in the future are not offered.
  return (
    <DateField
      {...field}
      buttonTestID="claims.dateOfService.button"
      label={texts.dateOfService}
      labelAccessory={tooltip}
      maxDate={todayIso()}
    />
  );
}
