/*
 * Stacks the front and back image of a card and turns both together around the vertical axis. The
 * parent owns showingFront; a change to it starts the animation, moves the ref to the other image
 * and has the new face announced. One animated value drives both faces, 0 for the front and 1 for
 * the back.
 */
import { type Ref, useEffect, useState } from 'react';
import { Animated, type HostInstance, Image, StyleSheet, View } from 'react-native';

import { toImageDataUrl } from '@core/format';
import { useSpokenText } from '@platform/accessibility/useSpokenText';
import { hasNativeDriver } from '@platform/animations';

import { useChatbotContextOnly } from '../../ChatbotContext';
import type { ChatIdCard } from '../../services/types';

/**
 * In milliseconds.
 */
const TURN_DURATION = 400;
/** Of a card's width to its height. */
export const CARD_PROPORTIONS = 1.586;

interface IdCardFacesProps {
  idCard: ChatIdCard;
  /** Of the face that is shown. */
  ref?: Ref<HostInstance>;
  showingFront: boolean;
}

/** Both faces of a card, which turns over when the other one is to be shown. */
export function IdCardFaces({ idCard, ref, showingFront }: IdCardFacesProps) {
  const { inlineIdCard } = useChatbotContextOnly().content.blockKit;
  // Created once, at the end that matches the first showingFront, so a card that starts on its
  // back doesn't turn on arrival.
  const [turn] = useState(() => new Animated.Value(showingFront ? 0 : 1));

  useEffect(() => {
    const toValue = showingFront ? 0 : 1;
    const animation = Animated.timing(turn, { duration: TURN_DURATION, toValue, useNativeDriver: hasNativeDriver });
    animation.start();
    // Ends a turn that is still under way when the member turns the card again, so two animations
    // don't drive the same value.
    return () => animation.stop();
  }, [showingFront, turn]);

  // A screen reader stays on the button that turns the card.
  const [hasTurned, setHasTurned] = useState(false);
  // Setting state while rendering is allowed here because hasTurned guards it and it happens only
  // once. A card that has only shown its front stays silent; once the back has been shown, the
  // return to the front is spoken too.
  if (!showingFront && !hasTurned) setHasTurned(true);
  const shownLabel = showingFront ? inlineIdCard.front : inlineIdCard.back;
  useSpokenText(hasTurned ? shownLabel : '');

  // At 0 the front stands at 0 degrees and the back at 180, facing away; at 1 they stand at 180
  // and 360. Halfway they are at 90 and 270, both edge-on, so the change of face isn't noticed.
  // The labels double as keys and must differ.
  const faces = [
    { angles: ['0deg', '180deg'], image: idCard.frontImage, isShown: showingFront, label: inlineIdCard.front },
    { angles: ['180deg', '360deg'], image: idCard.backImage, isShown: !showingFront, label: inlineIdCard.back },
  ];
  return (
    <View style={sheet.card}>
      {faces.map(({ angles, image, isShown, label }) => (
        <Animated.View
          key={label}
          aria-hidden={!isShown}
          style={[
            sheet.face,
            {
              transform: [
                { perspective: 1000 },
                { rotateY: turn.interpolate({ inputRange: [0, 1], outputRange: angles }) },
              ],
            },
          ]}
        >
          <Image
            ref={isShown ? ref : undefined}
            accessible
            aria-label={label}
            resizeMode="contain"
            role="img"
            source={{ uri: toImageDataUrl(image) }}
            style={sheet.image}
          />
        </Animated.View>
      ))}
    </View>
  );
}

/**
 * The faces are positioned absolutely and add no height, so the card gets its own from the
 * proportions: a width of 317.2 gives a height of 200.
 */
const sheet = StyleSheet.create({
  card: { aspectRatio: CARD_PROPORTIONS, width: '100%' },
  face: { ...StyleSheet.absoluteFill, backfaceVisibility: 'hidden' },
  image: { height: '100%', width: '100%' },
});
