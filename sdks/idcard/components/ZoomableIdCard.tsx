/*
 * Shows one card picture over the whole screen, turning it a quarter so that a wide card fills a
 * tall display. The parent keeps the component mounted and switches it with isVisible; each
 * opening plays the turn from the start. Only the image string is passed in, so the spoken name is
 * found by looking that string up among the selected member's cards. The close icon and the
 * modal's own close request both call onIconPress.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, useWindowDimensions, View } from 'react-native';

import { AppUrl, Icon } from '@core/models';
import { hasNativeDriver } from '@platform/animations';
import { FullScreenModal, renderIcon, Touchable } from '@ui';

import { useIDCardContext } from '../IDCardContext';
import { getSelectedCards } from '../utils/selection';
import { FACES, useFaceLabel } from '../utils/useFaceLabel';
import { ImageContainer } from './ImageContainer';

const TURN_DURATION = 300;
/**
 * The total left free across the screen, both sides together. As the card is centred, a phone gets
 * 30 on each side and a tablet 100.
 */
const MARGIN = { phone: 60, tablet: 200 };

/**
 * The icon has no text, so the label on the button is what a screen reader says.
 */
function IdCardCloseIcon({ onIconPress }: { onIconPress: () => void }) {
  const { content, getIcon, styles } = useIDCardContext();
  return (
    <Touchable
      aria-label={content.idCard.close}
      onPress={onIconPress}
      style={styles.idCard.closeIconWrapper}
      testID="closeIcon"
    >
      {renderIcon(getIcon(Icon.DELETE), styles.idCard.closeIcon)}
    </Touchable>
  );
}

/** One face of a card, turned to lie along the upright screen. */
export function ZoomableIdCard({
  isVisible,
  onIconPress,
  uri,
}: {
  isVisible: boolean;
  onIconPress: () => void;
  uri: string;
}) {
  const { content, navigationHandler, state, styles, theme } = useIDCardContext();
  const getFaceLabel = useFaceLabel();
  const { width } = useWindowDimensions();
  // The initializer function makes a single Animated.Value that lasts as long as the component.
  // Creating it directly in the body would give each render a new value and lose the running
  // animation.
  const [turn] = useState(() => new Animated.Value(0));

  // The value still stands at 1 after an earlier opening, so it is set back to 0 before the timing
  // starts. Without that, the second opening would show no turn.
  useEffect(() => {
    if (!isVisible) return;
    turn.setValue(0);
    Animated.timing(turn, {
      duration: TURN_DURATION,
      easing: Easing.ease,
      toValue: 1,
      useNativeDriver: hasNativeDriver,
    }).start();
  }, [isVisible, turn]);

  // This return has to stay below the hooks, which must run in the same order whether or not the
  // picture is visible.
  if (!isVisible) return null;
  // Collects the label of each face whose image equals uri and takes the first. If none matches,
  // for example because the cards have changed meanwhile, the array is empty and the default text
  // is used.
  const [label = content.idCard.fullScreen] = getSelectedCards(state).flatMap((card) =>
    FACES.filter((face) => card[face] === uri).map((face) => getFaceLabel(card, face)),
  );
  // The picture says them to nobody who can't see it.
  const hint = navigationHandler.canLinkTo(AppUrl.BENEFITS_PLAN_SUMMARY) ? `. ${content.idCard.numbersAsText}` : '';
  // Maps progress to an angle, so 0.5 gives 45 degrees and the finished turn 90.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '90deg'] });
  // After the quarter turn the picture's height runs across the screen, which is why it is worked
  // out from the window's width: 390 - 60 = 330 on a phone, 800 - 200 = 600 on a tablet. The modal
  // is named by the label alone, and the hint about reading the numbers as text is added just to
  // the image. No onPress is passed, so the image is not a button.
  return (
    <FullScreenModal backgroundColor={theme.colorScheme.white} label={label} onRequestClose={onIconPress}>
      <IdCardCloseIcon onIconPress={onIconPress} />
      <View style={styles.idCard.zoomStage}>
        <Animated.View style={{ transform: [{ rotate }] }}>
          <ImageContainer
            accessibilityLabel={label + hint}
            height={width - (state.isTablet ? MARGIN.tablet : MARGIN.phone)}
            testID="idCard.fullScreen"
            uri={uri}
          />
        </Animated.View>
      </View>
    </FullScreenModal>
  );
}
