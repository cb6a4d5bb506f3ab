/*
 * Shows a line chart and a bar chart with the same sample data, with a button that switches the
 * ground between light and dark. One set of props feeds both charts, so differences between them
 * come from the charts themselves.
 */
import { Button, ButtonType, FendraBarChart, FendraLineChart } from '@components';
import { useState } from 'react';
import { View } from 'react-native';

import { colorNames } from '../styles';

/**
 * Twelve values, one for each letter of MONTHS. The undefined at index 6 and the 0 at index 7 put
 * a missing value next to a real zero.
 */
const DATA = [3000, 2550, 1010, 940, 2095, 2185, undefined, 0, 535, 2200, 1100, 1234];
const MONTHS = 'JFMAMJJASOND';

const stretch = { stretchGuard: { flex: 0 } };

/** Both charts, on a light and on a dark ground. */
export function Chart() {
  const [isDark, setIsDark] = useState(false);
  const chart = {
    data: DATA,
    // Index 0 gives "J" and index 11 gives "D". An index past the end gives an empty text, since
    // charAt does not fail.
    formatX: (index: number) => MONTHS.charAt(index),
    // Groups the thousands, so 2550 reads "2,550".
    formatY: (value: number) => value.toLocaleString('en-US'),
    maxValue: 5000,
  };
  return (
    <View
      style={{
        backgroundColor: isDark ? colorNames.darkCerulean : 'transparent',
        paddingHorizontal: 20,
      }}
    >
      <View style={{ alignItems: 'center' }}>
        <Button
          buttonText={isDark ? 'Light' : 'Dark'}
          onPress={() => setIsDark(!isDark)}
          styleOverrides={stretch}
          type={isDark ? ButtonType.SMALL_SECONDARY_ACTIVE : ButtonType.SMALL_PRIMARY_ACTIVE}
        />
      </View>
      <FendraLineChart {...chart} backgroundColor={isDark ? colorNames.darkCerulean : 'white'} />
      <FendraBarChart {...chart} backgroundColor={isDark ? colorNames.darkCerulean : 'white'} />
    </View>
  );
}
