/*
 * Draws map pins as SVG: a large white one with a coloured edge for a selection, otherwise a small
 * filled one that can carry a number. It uses no hooks, so a caller may call it anywhere and keep
 * the element.
 */
import type { TextStyle } from 'react-native';
import Svg, { ClipPath, Defs, Path, Text } from 'react-native-svg';

import type { ColorScheme } from '@core/host';

const PIN =
  'M12.6 0A12.6 12.6 0 0 1 25.2 12.6C25.2 20.6 17 28 13.8 34.3a1.4 1.4 0 0 1-2.4 0C8.2 28 0 20.6 0 12.6A12.6 12.6 0 0 1 12.6 0Z';
const SELECTED_PIN =
  'M18.5 0A18.5 18.5 0 0 1 37 18.5C37 30.6 25 42 20.4 51.2a2.1 2.1 0 0 1-3.8 0C12 42 0 30.6 0 18.5A18.5 18.5 0 0 1 18.5 0Z';
const OUTLINE = 'selected-pin';

export interface MarkerIconOptions {
  colorScheme: Pick<ColorScheme, 'info' | 'pending' | 'primary'>;
  /** How many providers the pin stands for. */
  count?: number;
  outOfNetwork?: boolean;
  selected?: boolean;
  typography: { h6: TextStyle };
}

/** The pin of a provider, or of several at once. */
export function renderMarkerIcon({ colorScheme, count, outOfNetwork, selected, typography }: MarkerIconOptions) {
  // Selection is tested first, so a selected pin shows no number even if `count` is given. A
  // stroke lies centred on its path, and the clip cuts off the outer half: of 8 units, 4 remain,
  // all inside the pin.
  if (selected) {
    return (
      <Svg height={53} viewBox="0 0 37 53" width={37}>
        <Defs>
          <ClipPath id={OUTLINE}>
            <Path d={SELECTED_PIN} />
          </ClipPath>
        </Defs>
        <Path
          clipPath={`url(#${OUTLINE})`}
          d={SELECTED_PIN}
          fill="#fff"
          stroke={outOfNetwork ? colorScheme.pending : colorScheme.info}
          strokeWidth={8}
        />
      </Svg>
    );
  }
  return (
    <Svg height={36} viewBox="0 0 26 35" width={26}>
      <Path d={PIN} fill={outOfNetwork ? colorScheme.pending : colorScheme.primary} />
      {count ? (
        <Text fill="#fff" fontSize={typography.h6.fontSize} stroke="#fff" textAnchor="middle" x={13} y={18}>
          {count}
        </Text>
      ) : null}
    </Svg>
  );
}
