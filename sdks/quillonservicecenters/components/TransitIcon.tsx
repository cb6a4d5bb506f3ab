/*
 * Draws one transit badge from its key. The details from getTransitIconDetails decide between a
 * vehicle picture for bus and ferry and a coloured shape for a subway line, while labels and
 * styles come from the context. Cards ask for the letter on the shape; the legend leaves it off,
 * because there the badge stands for a kind of line.
 */
import Bus from 'lucide-react-native/icons/bus-front';
import Ship from 'lucide-react-native/icons/ship';
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { createIcon, Text } from '@ui';

import { useQuillonServiceCentersContextOnly } from '../QuillonServiceCentersContext';
import { getTransitIconDetails, type TransitIconKey, TransitIconShape, TransitMethod } from '../utils/transit';

const BusIcon = createIcon(Bus);
const FerryIcon = createIcon(Ship);

export function TransitIcon({ showText, transitIcon }: { showText?: boolean; transitIcon: TransitIconKey }) {
  const { content, styles: sheets } = useQuillonServiceCentersContextOnly();
  const { legend, transitIcons } = content;
  const styles = sheets.transitIcon;
  const details = getTransitIconDetails(transitIcon);
  // A bus gives quillonServiceCenters.transitIcon.bus; a subway adds its text and shape further
  // down, such as .subway.7.diamond with the English content.
  const testID = `quillonServiceCenters.transitIcon.${details.transitMethod.toLowerCase()}`;

  // Returning here for bus and ferry narrows the union, so that backgroundColor, shape and text
  // can be read from details afterwards.
  if (details.transitMethod !== TransitMethod.SUBWAY) {
    const [Vehicle, label] =
      details.transitMethod === TransitMethod.BUS ? [BusIcon, legend.busLine] : [FerryIcon, legend.ferryLine];
    return (
      <View accessible aria-label={label} role="img" style={styles.container} testID={testID}>
        <Vehicle style={styles.vehicle} />
      </View>
    );
  }

  const { backgroundColor, shape, text } = details;
  const isCircle = shape === TransitIconShape.CIRCLE;
  return (
    <View
      accessible
      aria-label={showText ? formatLabel(transitIcons.accessibilityTrain, { subway: text }) : transitIcons.subwayLine}
      role="img"
      style={styles.container}
      testID={`${testID}.${text}.${isCircle ? transitIcons.circle : transitIcons.rotatedSquare}`}
    >
      <View
        style={[isCircle ? styles.subwayCircleBackground : styles.subwayRotatedSquareBackground, { backgroundColor }]}
      />
      {showText && (
        <Text allowFontScaling={false} bold caption style={styles.text}>
          {text}
        </Text>
      )}
    </View>
  );
}
