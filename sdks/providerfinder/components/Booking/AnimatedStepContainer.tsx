/*
 * Wraps the content of the current booking step and fades it in whenever the step changes.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import type { BookingStep } from './bookingState';

interface AnimatedStepContainerProps {
  children: ReactNode;
  currentStep: BookingStep;
}

/**
 * In milliseconds. The view is keyed by the step, so only a new step mounts it again and starts
 * the fade.
 */
const TRANSITION = 250;

/** Fades each step in. */
export const AnimatedStepContainer = ({ children, currentStep }: AnimatedStepContainerProps) => (
  <View style={layout.container}>
    <Animated.View key={currentStep} entering={FadeIn.duration(TRANSITION)} style={layout.step}>
      {children}
    </Animated.View>
  </View>
);

const layout = StyleSheet.create({ container: { flex: 1, overflow: 'hidden' }, step: { flex: 1 } });
