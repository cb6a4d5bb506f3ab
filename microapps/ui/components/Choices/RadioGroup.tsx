/*
 * Shows a set of radio buttons and passes the chosen value down to them through a context. The
 * caller holds the value: a press or an arrow key only calls `onValueChange`. The arrow keys walk
 * through `options`, while buttons given as children take part through the context alone.
 */
import { type ReactNode, useMemo, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { groupTabIndex } from '@platform/accessibility/groupTabIndex';

import type { Focusable } from '../../utils/useFocusElement';
import type { WebKeyEvent } from '../../utils/webKeys';
import { Radio, RadioGroupContext, type RadioProps } from './Radio';

interface RadioOption extends Pick<RadioProps, 'disabled' | 'subText' | 'testID'> {
  label: string;
  value: string;
}

export interface RadioGroupProps {
  accessibilityLabel?: string;
  /** Radio buttons with values, in place of `options`. */
  children?: ReactNode;
  onValueChange: (value: string) => void;
  options?: readonly RadioOption[];
  style?: StyleProp<ViewStyle>;
  testID?: string;
  value: string | undefined;
}

const STEPS: Partial<Record<string, number>> = { ArrowDown: 1, ArrowLeft: -1, ArrowRight: 1, ArrowUp: -1 };

/** One choice of several. In a browser the arrow keys move it. */
export function RadioGroup({
  accessibilityLabel,
  children,
  onValueChange,
  options = [],
  style,
  testID,
  value,
}: RadioGroupProps) {
  // Kept between renders so that the radio buttons reading the context do not render again for
  // nothing. An `onValueChange` that is new on each render undoes this.
  const context = useMemo(() => ({ onValueChange, value }), [onValueChange, value]);
  // The mounted buttons by option value, which therefore has to be unique. React hands the ref
  // null on unmount, hence the `?.` before `focus`.
  const radios = useRef(new Map<string, Focusable | null>());
  const enabled = options.filter(({ disabled }) => !disabled);
  // False also when the chosen option is disabled. The first enabled option is then marked for the
  // tab order.
  const isChosen = enabled.some((option) => option.value === value);

  const handleKeyDown = (event: WebKeyEvent) => {
    const step = STEPS[event.key];
    if (!step || enabled.length === 0) return;
    event.preventDefault();
    const index = enabled.findIndex((option) => option.value === value);
    // With three enabled options, ArrowDown on the last gives (2 + 1) % 3 = 0, the first, and
    // ArrowUp on the first gives at(-1), the last. With none chosen, ArrowDown gives -1 + 1 = 0,
    // but ArrowUp would give -2, so that case is handled apart.
    const next = index === -1 && step < 0 ? enabled.at(-1) : enabled.at((index + step) % enabled.length);
    if (!next) return;
    onValueChange(next.value);
    radios.current.get(next.value)?.focus();
  };

  const keyProps: object = { onKeyDown: handleKeyDown };
  return (
    <View {...keyProps} aria-label={accessibilityLabel} role="radiogroup" style={style} testID={testID}>
      <RadioGroupContext value={context}>
        {options.map((option) => (
          <Radio
            {...option}
            key={option.value}
            ref={(radio) => void radios.current.set(option.value, radio)}
            tabIndex={groupTabIndex(option.value === value || (!isChosen && option === enabled[0]))}
          />
        ))}
        {children}
      </RadioGroupContext>
    </View>
  );
}
