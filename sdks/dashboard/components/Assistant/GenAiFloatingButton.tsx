/*
 * Draws a pill-shaped button with a gradient edge, an animated particle mark and a bold label. The
 * gradient fills an outer view whose padding leaves a thin ring visible around the solid body.
 * Colours and sizes come from the theme prop, so no dashboard context is needed around it.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Theme } from '@core/host';
import { LinearGradient } from '@platform/gradient';
import { PopRock, Text, Touchable } from '@ui';

/**
 * The counts are passed in an object keyed by colour, giving 6 + 4 = 10 particles. If a theme used
 * one value for both colours, the second key would replace the first and leave 4.
 */
const POPROCK_PARTICLE_COUNT_DARK = 6;
const POPROCK_PARTICLE_COUNT_LIGHT = 4;
const POPROCK_PARTICLE_SIZE = 6;

interface GenAiFloatingButtonProps {
  accessibilityLabel: string;
  label: string;
  onPress: () => void;
  testID: string;
  theme: Theme;
}

/** The host floats it over other features, so it is handed what it would otherwise take from the context. */
export function GenAiFloatingButton({ accessibilityLabel, label, onPress, testID, theme }: GenAiFloatingButtonProps) {
  const { blueDark, blueLight, gradients } = theme.colorScheme.dashboard.genAi;
  // Style sheets are rebuilt only when the theme object changes, not on each render.
  const styles = useMemo(() => genAiFloatingButtonStyles(theme), [theme]);
  return (
    <Touchable aria-label={accessibilityLabel} onPress={onPress} testID={testID}>
      <LinearGradient colors={gradients.form} end={{ x: 1, y: 1 }} start={{ x: 0, y: 0 }} style={styles.ring}>
        <View style={styles.body}>
          <PopRock
            bound={styles.popRockBound}
            particles={{ [blueDark]: POPROCK_PARTICLE_COUNT_DARK, [blueLight]: POPROCK_PARTICLE_COUNT_LIGHT }}
            particleSize={POPROCK_PARTICLE_SIZE}
          />
          <Text bold style={styles.label}>
            {label}
          </Text>
        </View>
      </LinearGradient>
    </Touchable>
  );
}

/**
 * The outer radius is the body radius plus the ring's padding, 32.8 + 3 = 35.8, which keeps both
 * curves concentric. Change the three together.
 */
function genAiFloatingButtonStyles({ colorScheme, scale }: Theme) {
  const { secondary, white } = colorScheme.dashboard.genAi;
  return StyleSheet.create({
    ring: { borderRadius: 35.8 * scale, boxShadow: `0 4px 12px ${colorScheme.black}40`, padding: 3 * scale },
    body: {
      alignItems: 'center',
      backgroundColor: secondary,
      borderRadius: 32.8 * scale,
      columnGap: 8 * scale,
      flexDirection: 'row',
      minHeight: 50 * scale,
      paddingLeft: 12 * scale,
      paddingRight: 16 * scale,
    },
    popRockBound: { height: 30 * scale, width: 30 * scale },
    label: { color: white, fontSize: 14 * scale, lineHeight: 20 * scale },
  });
}
