/*
 * Renders a list of items as a radio group. The selection belongs to the caller: it comes in as
 * `value`, and a press goes out through `onValueChange`.
 */
import { Radio, RadioGroup } from '@microapps/ui';

import { useClaimsMicroappContext } from '../useClaimsMicroappContext';

interface RadioColumnItem {
  label: string;
  subText?: string;
  /**
   * Has to be unique within the list, since it is the React key and part of the test id as well as
   * the radio's value. It is also sent as the analytics property `option`.
   */
  value: string;
}

interface RadioColumnProps {
  accessibilityLabel: string;
  items: readonly RadioColumnItem[];
  onValueChange: (value: string) => void;
  /**
   * Undefined as long as nothing is chosen, as after moving to another question.
   */
  value: string | undefined;
}

/** One choice of several, each with room for an explanation. */
export function RadioColumn({ accessibilityLabel, items, onValueChange, value }: RadioColumnProps) {
  const { analyticsId, styles, testId } = useClaimsMicroappContext('radioColumn');
  return (
    <RadioGroup
      accessibilityLabel={accessibilityLabel}
      onValueChange={onValueChange}
      style={styles.container}
      value={value}
    >
      {items.map((item) => (
        <Radio
          analytics={analyticsId`option-click`}
          analyticsProperties={{ option: item.value }}
          key={item.value}
          label={item.label}
          labelVariant="titleSmall"
          subText={item.subText}
          subTextVariant="bodyMedium"
          testID={testId`option-${item.value}`}
          value={item.value}
        />
      ))}
    </RadioGroup>
  );
}
