/*
 * Lets the member pick a distance from the fixed list MILES. The slider moves over positions in
 * that list and not over miles, so uneven distances still lie evenly spaced. The caller owns the
 * position and receives each new one through setDistanceStep.
 */
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Slider, Text } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import { MILES } from '../../utils/filterModel';

interface DistanceSliderProps {
  /**
   * An index into MILES, from 0 to its length minus 1. A list of five distances would give the
   * steps 0 to 4.
   */
  distanceStep: number;
  setDistanceStep: (step: number) => void;
}

/** How far away the search may look. */
export function DistanceSlider({ distanceStep, setDistanceStep }: DistanceSliderProps) {
  const { content, styles } = useProviderFinderContext('distanceSlider');
  // The thumb shows the bare number, while the heading and the spoken value use the whole
  // sentence.
  const miles = MILES[distanceStep];
  const title = formatLabel(content.mileStep, { mileStep: miles });

  return (
    <View>
      <Text h4 role="heading" style={styles.mileStepText}>
        {title}
      </Text>
      <Slider
        accessibilityLabel={content.label}
        max={MILES.length - 1}
        onValueChange={setDistanceStep}
        step={1}
        testID="slider"
        thumbLabel={String(miles)}
        value={distanceStep}
        valueText={title}
      />
      <View style={styles.sliderRangeContainer}>
        <Text bodySmall>{MILES[0]}</Text>
        <Text bodySmall>{MILES.at(-1)}</Text>
      </View>
    </View>
  );
}
