/*
 * Draws a pressable button whose look follows from its type. The type picks a function from the
 * variants, which turns the colour scheme into container and text styles; these are laid over the
 * fixed ones, and the caller's overrides come last and win. A guard view around the button decides
 * whether it fills its row.
 */
import { StyleSheet, View, type TextStyle, type ViewStyle } from 'react-native';

import { Touchable } from '@ui';

import { useColorScheme } from '../theming/TavrinComponents';
import { KitText } from '../Typography/KitText';
import { type ButtonType, isInactive, variants } from './variants';

interface ButtonProps {
  accessibilityLabel?: string;
  buttonText?: string;
  onPress?: () => void;
  styleOverrides?: {
    buttonContainer?: ViewStyle;
    buttonText?: TextStyle;
    /** The element around the button. A `flex` of 0 keeps the button from filling its row. */
    stretchGuard?: ViewStyle;
  };
  testID?: string;
  type: ButtonType;
}

// A browser would take a flex of 0 as no width at all.
const getGuard = ({ flex, ...guard }: ViewStyle = {}): ViewStyle =>
  flex === 0 ? { alignSelf: 'center', maxWidth: '100%', ...guard } : { flex, flexShrink: 1, width: '100%', ...guard };

/** The variants of the `INACTIVE` types are disabled. */
export function Button({ accessibilityLabel, buttonText, onPress, styleOverrides = {}, testID, type }: ButtonProps) {
  const colors = useColorScheme();
  const getVariant = variants[type];
  // The compiler rules this out for typed callers. A type that arrives from untyped data is named
  // here, before the call below could fail on it.
  if (!getVariant) throw new Error(`no button available for type: ${String(type)}`);

  const { container, text } = getVariant(colors);
  // The variant's own height, before any override. It widens the touch area to 44: a small button
  // of 36 gets 4 on each side, a large one of 44 gets 0.
  const { minHeight } = container;
  return (
    <View style={getGuard(styleOverrides.stretchGuard)}>
      <Touchable
        accessibilityLabel={accessibilityLabel}
        disabled={isInactive(type)}
        hitSlop={(44 - minHeight) / 2}
        onPress={onPress}
        style={[styles.container, container, styleOverrides.buttonContainer]}
        testID={testID}
      >
        <KitText look={text} maxFontSizeMultiplier={2} style={[styles.text, styleOverrides.buttonText]}>
          {buttonText}
        </KitText>
      </Touchable>
    </View>
  );
}

/**
 * The border is there for each variant, even where it has the colour of the fill, so the outlined
 * and the filled looks have the same size.
 */
const styles = StyleSheet.create({
  container: { alignItems: 'center', borderWidth: 1, justifyContent: 'center' },
  text: { textAlign: 'center' },
});
