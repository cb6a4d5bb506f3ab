/*
 * Draws the animated logo as a button just above the input bar, with the loading dots on it while
 * an answer is awaited. What it shows and what a press does come from useWrappedTavrinLogo, and
 * the styles come from the context which that hook hands back.
 */
import { View } from 'react-native';

import { Touchable, useHasLargeText } from '@ui';

import { LoadingDots } from '../../components/LiveAgentIcon/LoadingDots';
import { TavrinLogoAnimated } from '../../components/Logo/TavrinLogoAnimated';
import { useWrappedTavrinLogo } from './useWrappedTavrinLogo';

/** The assistant, who shows how it is doing and leads to the newest message. */
export function WrappedTavrinLogo({ inputHeight }: { inputHeight: number }) {
  // This hook and useHasLargeText below both run on every render. With the operands of that &&
  // swapped, the number of hooks would change whenever loading begins or ends.
  const { additionalStyle, animation, animationProps, context, displayLoadingDots, onAnimationFinish, onPress } =
    useWrappedTavrinLogo({ inputHeight });
  const { stylesheet: styles } = context.styles.chat;
  // Large text needs the room that the assistant stands in.
  if (useHasLargeText() && !displayLoadingDots) return null;

  return (
    <Touchable
      aria-label={context.content.chat.tavrinLogo}
      onPress={onPress}
      style={[styles.tavrinLogoContainer, additionalStyle]}
      testID="chatbot.tavrinTappable"
    >
      <View style={styles.logoWrapper}>
        <TavrinLogoAnimated
          {...animationProps}
          ref={animation}
          onAnimationFinish={onAnimationFinish}
          style={styles.tavrinLogo}
        />
        {displayLoadingDots && <LoadingDots containerStyleOverride={styles.loadingDots} jumpEnabled />}
      </View>
    </Touchable>
  );
}
