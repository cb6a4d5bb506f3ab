/*
 * Draws a step's heading and gives `useSpokenTitle` the same text, so both stay in step.
 */
import { useSpokenTitle } from '@core/navigation';
import { Text, type TextProps } from '@ui';

export function StepTitle({ children, testID }: { children: string } & Pick<TextProps, 'testID'>) {
  useSpokenTitle(children);
  return (
    <Text h2 role="heading" testID={testID}>
      {children}
    </Text>
  );
}
