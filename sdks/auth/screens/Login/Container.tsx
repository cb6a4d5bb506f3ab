/*
 * Draws the backdrop of the login screen and puts its children in a scroll view above it. The
 * gradient and the circles fill the container and come first, so the content is painted over them.
 * While interaction is disabled, only the style of the content area changes and the children stay
 * mounted.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import Svg, { Circle, G } from 'react-native-svg';

import { LinearGradient } from '@platform/gradient';
import { legibleColor, ScrollView } from '@ui';

import { useAuthContextOnly } from '../../AuthContext';

/**
 * Radii in units of the 390 by 844 view box. The right-hand centre gets the whole list, the
 * left-hand one just 86 and 150. The box is scaled to cover the screen and keeps its top edge: at
 * 780 by 844 the factor is 2 and the lower half is cut off.
 */
const RIPPLES = [86, 150, 226, 314];

/** The body of the login screen, on the brand's colors. */
export function Container({
  children,
  disableUserInteraction,
}: {
  children: ReactNode;
  disableUserInteraction: boolean;
}) {
  const { styles, theme } = useAuthContextOnly();
  const { primary, secondary, white } = theme.colorScheme;

  return (
    <View style={styles.login.container} testID="auth.login">
      <LinearGradient colors={[legibleColor(secondary), legibleColor(primary)]} style={StyleSheet.absoluteFill} />
      <View aria-hidden style={StyleSheet.absoluteFill}>
        <Svg height="100%" preserveAspectRatio="xMidYMin slice" viewBox="0 0 390 844" width="100%">
          <G fill={white} fillOpacity={0.035}>
            {RIPPLES.map((radius) => (
              <Circle cx={372} cy={24} key={radius} r={radius} />
            ))}
            {RIPPLES.slice(0, 2).map((radius) => (
              <Circle cx={-10} cy={400} key={radius} r={radius} />
            ))}
          </G>
        </Svg>
      </View>
      <SafeAreaView style={[styles.login.fill, disableUserInteraction && styles.login.untouchable]}>
        <ScrollView
          alwaysBounceVertical={false}
          contentContainerStyle={styles.login.content}
          style={styles.login.scroll}
        >
          {children}
        </ScrollView>
      </SafeAreaView>
    </View>
  );
}
