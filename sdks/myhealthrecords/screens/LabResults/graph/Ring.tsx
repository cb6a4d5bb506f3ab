/*
 * Draws the ring in layers: the whole scale, the normal third, a measured range if there is one,
 * then the pointer and the children over the drawing. Values become positions from 0 to 1 through
 * getPosition, and getArc and getPoint turn these into strokes and coordinates.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { useMyHealthRecordsContextOnly } from '../../../MyHealthRecordsContext';
import type { ObservationRange } from '../../../services/types';
import { type GraphValue, isRange } from './observationTexts';
import { getArc, getPoint, getPosition } from './scale';

interface RingProps {
  children?: ReactNode;
  range?: ObservationRange;
  value: GraphValue;
}

/** The scale with its normal third in color, and on it the value. Without a normal range there is no scale. */
export function Ring({ children, range, value }: RingProps) {
  const {
    styles: { observationCircleGraph: styles },
    theme,
  } = useMyHealthRecordsContextOnly();
  const radius = styles.circleWidth.width;
  const strokeWidth = 8 * theme.scale;
  // Half the side of the square drawing. The stroke is centered on the circle and reaches only
  // half its width outward: with a radius of 50 and a stroke of 8 its edge is at 54 of 58, which
  // leaves 4 for margin.
  const halfCircle = radius + strokeWidth;

  // An arc is a full circle with one dash as long as the arc and a gap for the rest, turned about
  // the center to where it starts. Round ends reach half a stroke width further on both sides.
  const renderArc = (color: string, from: number, to: number, isRound = false) => {
    const { dash, rotation } = getArc(from, to, radius);
    return (
      <Circle
        cx={halfCircle}
        cy={halfCircle}
        r={radius}
        stroke={color}
        strokeDasharray={dash}
        strokeLinecap={isRound ? 'round' : 'butt'}
        strokeWidth={strokeWidth}
        transform={`rotate(${rotation} ${halfCircle} ${halfCircle})`}
      />
    );
  };

  const renderValueRange = ({ max, min }: ObservationRange) => {
    // With a normal range of 4 to 6, measured values of 5 to 6 run from 0.5 to 2/3. Without one
    // they fill the whole scale. The frame is drawn first, as later shapes cover earlier ones.
    const [from, to] = range ? [getPosition(min, range), getPosition(max, range)] : [0, 1];
    // A little longer on both sides, so that it frames the arc over it.
    const frame = 0.02;
    return (
      <>
        {renderArc(styles.strokeBordercolor.color, from - frame, to + frame, true)}
        {renderArc(styles.circleFillColor.color, from, to, true)}
      </>
    );
  };

  // Only a plain number on a known scale gets a pointer. A text such as ">500" has none.
  const point = range && typeof value === 'number' ? getPoint(getPosition(value, range), radius) : undefined;
  // getPoint counts from the corner of the circle's own box, which lies one stroke width inside
  // the drawing, and half the pointer's size is taken off to center it. With radius 50, stroke 8
  // and a pointer of 12, the top of the scale (50, 0) gives left 52 and top 2.
  const { height, width } = styles.pointerCircle;

  return (
    <View style={[styles.ring, { height: 2 * halfCircle, width: 2 * halfCircle }]}>
      <View style={styles.drawing}>
        <Svg fill="none" height={2 * halfCircle} width={2 * halfCircle}>
          {range ? (
            <>
              {renderArc(styles.defaultCircleStrokeColor.color, 0, 1)}
              {renderArc(styles.strokeColor.color, 1 / 3, 2 / 3)}
            </>
          ) : (
            <Circle
              cx={halfCircle}
              cy={halfCircle}
              r={radius}
              stroke={styles.defaultCircleStrokeColor.color}
              strokeWidth={strokeWidth}
            />
          )}
          {isRange(value) && renderValueRange(value)}
        </Svg>
      </View>
      {point && (
        <View
          style={[
            styles.pointerCircle,
            { left: strokeWidth + point.x - width / 2, top: strokeWidth + point.y - height / 2 },
          ]}
          testID="myHealthRecords.observation.pointer"
        />
      )}
      <View style={styles.circleInnerContainer}>{children}</View>
    </View>
  );
}
