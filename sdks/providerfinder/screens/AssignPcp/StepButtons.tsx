import { View } from 'react-native';

import { Button } from '@ui';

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
  const { button, buttonContainer } = useProviderFinderContextOnly().styles.pcpStep;
  return (
    <View style={buttonContainer}>
      {onPrevious && (
        <Button disabled={loading} inverted onPress={onPrevious} styles={button} testID="previous" title={previous} />
      )}
      <Button disabled={disabled} loading={loading} onPress={onNext} styles={button} testID="next" title={next} />
    </View>
  );
}
