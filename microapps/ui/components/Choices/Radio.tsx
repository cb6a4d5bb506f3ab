/*
 * Draws a radio button that works alone or inside a group. Alone, `status` decides whether it is
 * checked and `onPress` reports the press. Inside a group, the context supplies the chosen value,
 * and a press hands this button's `value` back through the same context.
 */
import type { TypographyKey } from '@models/lib/common/theme';
import { createContext, use } from 'react';

import { type ActionAnalytics, useAnalyticsTracking } from '../../analytics';
import { useComponentsTheme } from '../../theme';
import { Text } from '../Text/Text';
import { type ChoiceLook, ChoiceRow } from './ChoiceRow';

interface RadioGroupValue {
  onValueChange: (value: string) => void;
  value: string | undefined;
}

/** Inside a group, a radio button's state and its press belong to the group. */
export const RadioGroupContext = createContext<RadioGroupValue | undefined>(undefined);

export interface RadioProps extends ActionAnalytics, ChoiceLook {
  onPress?: () => void;
  /** Left out inside a group. */
  status?: 'checked' | 'unchecked';
  subText?: string;
  subTextVariant?: TypographyKey;
  tabIndex?: -1 | 0;
  /**
   * Compared with the group's value, and reported to it on a press.
   */
  value?: string;
}

export function Radio({
  analytics,
  analyticsProperties,
  onPress,
  status,
  subText,
  subTextVariant = 'bodySmall',
  testID,
  value,
  ...props
}: RadioProps) {
  const { tokens } = useComponentsTheme('radio');
  const group = use(RadioGroupContext);
  const { dataSet, handleAnalytics } = useAnalyticsTracking({ analytics: analytics ?? testID, analyticsProperties });
  // A given `status` wins over the group. Without one, the button is checked when the group's
  // value equals its own, and outside a group it stays unchecked.
  const isChecked = status ? status === 'checked' : group !== undefined && group.value === value;

  // The button's own `onPress` runs before the group hears of the press. The test is against
  // undefined, so an empty string still counts as a value. Pressing the chosen button reports its
  // value again.
  const handlePress = handleAnalytics(() => {
    onPress?.();
    if (value !== undefined) group?.onValueChange(value);
  });
  return (
    <ChoiceRow
      {...{ dataSet }}
      {...props}
      checked={isChecked}
      gap={tokens.containerGap}
      icon={isChecked ? 'radiobox-marked' : 'radiobox-blank'}
      iconTestID={testID && `${testID}-radio`}
      onPress={handlePress}
      role="radio"
      testID={testID}
    >
      {subText ? (
        <Text
          color="Schemes/On Surface Variant"
          style={{ marginTop: tokens.textContainerGap }}
          testID={testID && `${testID}-subtext`}
          variant={subTextVariant}
        >
          {subText}
        </Text>
      ) : null}
    </ChoiceRow>
  );
}
