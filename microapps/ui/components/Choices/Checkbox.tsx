/*
 * Draws a checkbox whose state the caller holds: `status` picks the icon and the checked state,
 * and a press runs `onPress` through the analytics handler without changing anything here.
 */
import { useMemo } from 'react';

import { type ActionAnalytics, useAnalyticsTracking } from '../../analytics';
import { type ChoiceLook, ChoiceRow } from './ChoiceRow';

const icons = {
  checked: 'checkbox-marked',
  indeterminate: 'minus-box',
  unchecked: 'checkbox-blank-outline',
};

export interface CheckboxProps extends ActionAnalytics, ChoiceLook {
  onPress?: () => void;
  status: keyof typeof icons;
}

export function Checkbox({ analytics, analyticsProperties, onPress, status, testID, ...props }: CheckboxProps) {
  // The tracked `checked` is the opposite of the present state: 'unchecked' and 'indeterminate'
  // give 'true', 'checked' gives 'false'. Spread last, it replaces a `checked` of the caller's.
  const properties = useMemo(
    () => ({ ...analyticsProperties, checked: String(status !== 'checked') }),
    [analyticsProperties, status],
  );
  const { dataSet, handleAnalytics } = useAnalyticsTracking({
    analytics: analytics ?? testID,
    analyticsProperties: properties,
  });
  return (
    <ChoiceRow
      {...{ dataSet }}
      {...props}
      checked={status === 'indeterminate' ? 'mixed' : status === 'checked'}
      gap={8}
      icon={icons[status]}
      onPress={handleAnalytics(() => onPress?.())}
      role="checkbox"
      testID={testID}
    />
  );
}
