/*
 * Draws the row of buttons under a form step: back, unless it is the first step, and then either
 * continue or submit. Both are built as plain props objects and drawn by one loop. Which step
 * comes next is the caller's decision, since continue and submit share `onNextPress`.
 */
import { useIsMobile } from '@microapps/runtime/device';
import { StyleSheet, View } from 'react-native';

import { useComponentsContent } from '../../content';
import { Button, type ButtonProps } from '../Button/Button';

export interface StepNavigationButtonsProps {
  firstStep: boolean;
  lastStep: boolean;
  onNextPress: () => void;
  onPreviousPress: () => void;
  submitting?: boolean;
}

export function StepNavigationButtons({
  firstStep,
  lastStep,
  onNextPress,
  onPreviousPress,
  submitting = false,
}: StepNavigationButtonsProps) {
  const content = useComponentsContent('stepNavigationButtons');
  const isMobile = useIsMobile();

  // Disabled while submitting, so that the member can't leave the step in the middle of a request.
  const previous: ButtonProps = {
    accessibilityLabel: content.previousButtonAccessibilityLabel,
    disabled: submitting,
    icon: 'arrow-left',
    label: content.previousButton,
    onPress: onPreviousPress,
    testID: 'stepNavigationButtons-previous-button',
    variant: 'outlined',
  };
  // `submitting` changes only the submit form of this button, not continue. The two have different
  // test IDs, which also serve as keys, so React mounts a new button on reaching the last step.
  const next: ButtonProps = lastStep
    ? {
        icon: submitting ? undefined : 'check',
        label: submitting ? content.submittingButton : content.submitButton,
        loading: submitting,
        onPress: onNextPress,
        testID: 'stepNavigationButtons-submit-button',
      }
    : {
        icon: 'arrow-right',
        iconRight: true,
        label: content.continueButton,
        onPress: onNextPress,
        testID: 'stepNavigationButtons-continue-button',
      };
  return (
    <View style={styles.row}>
      {[...(firstStep ? [] : [previous]), next].map((button) => (
        <View key={button.testID} style={isMobile ? styles.full : styles.wide}>
          <Button {...button} expand />
        </View>
      ))}
    </View>
  );
}

/**
 * On mobile each button takes a full line, with back above next. Otherwise they stand 200 wide at
 * opposite ends, and a lone button stands at the start.
 */
const styles = StyleSheet.create({
  full: { width: '100%' },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, justifyContent: 'space-between' },
  wide: { width: 200 },
});
