/*
 * Shows the member's ID card enlarged and turned by 90 degrees, with buttons to flip it, act on
 * it, follow a link or close it. The hook measures the free area through onLayout and derives the
 * card's size from it, and it also holds which side is showing. The component passes that side to
 * IdCardFaces and moves the accessibility focus to the card. Leaving through the link closes the
 * modal before it navigates, while the close button reports a dismissal.
 */
import { useEffect, useRef, useState } from 'react';
import { type HostInstance, type LayoutChangeEvent, View } from 'react-native';

import { Icon } from '@core/models';
import { LinearGradient } from '@platform/gradient';
import { useInsets } from '@platform/safeArea';
import { Text, Touchable, useAccessibility } from '@ui';

import { useChatbotContextOnly } from '../../ChatbotContext';
import type { IdCardDisplayModal } from '../../services/types';
import { IdCardActions } from '../cards/IdCardActions';
import { CARD_PROPORTIONS, IdCardFaces } from '../cards/IdCardFaces';
import type { ModalProps } from './types';

/**
 * The share of the measured space that the card may take in either direction, which leaves a tenth
 * free.
 */
const FILLED = 0.9;

/** The card lies sideways across the upright screen, as large as fits. */
function useIdCardDisplay() {
  // Zero until the first layout is reported, so the card has no size in the first render instead
  // of a wrong one.
  const [localDimensions, setLocalDimensions] = useState({ height: 0, width: 0 });
  const [showingFront, setShowingFront] = useState(true);
  const { height, width } = localDimensions;
  // After the turn the card's long side runs down the screen, so the height limits the length and
  // the width limits the short side, length / CARD_PROPORTIONS. Were the proportions 1.6, an area
  // 400 wide and 800 high would allow min(720, 576) = 576, with a short side of 360, which is 0.9
  // of the width.
  const length = Math.min(height * FILLED, width * FILLED * CARD_PROPORTIONS);

  return {
    containerDynamicStyle: { height: length / CARD_PROPORTIONS, transform: [{ rotate: '90deg' }], width: length },
    onLayoutChange: ({ nativeEvent }: LayoutChangeEvent) => setLocalDimensions(nativeEvent.layout),
    setShowingFront,
    showingFront,
  };
}

export function IdCardDisplay({ closeModal, modal: { idCard } }: ModalProps & { modal: IdCardDisplayModal }) {
  const { canFollowTag, content, getIcon, styles: allStyles, tagNavigation } = useChatbotContextOnly();
  const { gradient, stylesheet: styles } = allStyles.modals.idCardDisplay;
  const { containerDynamicStyle, onLayoutChange, setShowingFront, showingFront } = useIdCardDisplay();
  const labels = content.blockKit.inlineIdCard;
  const { more } = idCard;
  const { top } = useInsets();

  // The card opens over the chat, and not as a window or a screen.
  const { setAccessibilityFocus } = useAccessibility();
  const card = useRef<HostInstance>(null);
  // The ref is already filled when an effect runs. The returned cancel serves as the effect's
  // cleanup, so a focus request that is still pending is called off when the card goes away.
  useEffect(() => setAccessibilityFocus(card).cancel, [setAccessibilityFocus]);

  function onMorePress(): void {
    // The card lies over the chat, so it makes way before the navigation starts. No flag is
    // passed, since following the link is not a dismissal.
    closeModal();
    // The link is drawn only when there is a `more` and canFollowTag accepts its url, so the
    // optional chaining is there for the types. Nothing waits for the navigation to finish.
    void tagNavigation(more?.url, more?.params);
  }

  return (
    <View style={styles.container} testID="chatbot.modal.idCardDisplay">
      <LinearGradient colors={gradient} style={styles.gradient} />
      <View style={{ flex: 1, marginTop: top }}>
        <View onLayout={onLayoutChange} style={styles.contentContainer}>
          <View style={containerDynamicStyle}>
            <IdCardFaces ref={card} idCard={idCard} showingFront={showingFront} />
          </View>
        </View>
        <View style={styles.iconContainer}>
          <Touchable aria-label={labels.turn} onPress={() => setShowingFront(!showingFront)} style={styles.flipButton}>
            {getIcon(Icon.REFRESH, { style: styles.flipIcon })}
          </Touchable>
          <IdCardActions idCard={idCard} onLeave={closeModal} styles={styles} />
          {more && canFollowTag(more.url) && (
            <Touchable aria-label={labels.moreLabel} onPress={onMorePress} role="link" style={styles.moreContainer}>
              <Text style={styles.moreText}>{labels.more}</Text>
            </Touchable>
          )}
        </View>
        <Touchable
          aria-label={content.modal.idCardDisplay.close}
          onPress={() => closeModal(true)}
          style={styles.closeContainer}
          testID="chatbot.modal.idCardDisplay.close"
        >
          {getIcon(Icon.DELETE, { style: styles.closeIcon })}
        </Touchable>
      </View>
    </View>
  );
}
