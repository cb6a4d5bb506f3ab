import { View } from 'react-native';

import { Button, useHasLargeText } from '@ui';

import { useProviderFinderContextOnly } from '../../ProviderFinderContext';

interface StepButtonsProps {
  disabled?: boolean;
  loading?: boolean;
  next: string;
  onNext: () => void;
  /** Absent on the first step. */
  onPrevious?: () => void;
  previous?: string;
}

/** The way on and back, side by side. */
export function StepButtons({ disabled, loading, next, onNext, onPrevious, previous }: StepButtonsProps) {
  const { button, buttonContainer, buttonEven } = useProviderFinderContextOnly().styles.pcpStep;
  // Halves of a row are too narrow for large text.
  const look = useHasLargeText() ? button : buttonEven;
  return (
    <View style={buttonContainer}>
      {onPrevious && (
        <Button disabled={loading} inverted onPress={onPrevious} styles={look} testID="previous" title={previous} />
      )}
      <Button disabled={disabled} loading={loading} onPress={onNext} styles={look} testID="next" title={next} />
    </View>
  );
}
