/*
 * Shows cards enlarged in a dialog that is open for as long as it is mounted. ZoomView picks one
 * of two dialogs by screen size, and both take their scale, pan offset and touch handlers from
 * their own useZoom. The handlers sit on the view around the picture, which is also the view whose
 * measured size limits the panning, while scale and offset go into the picture itself. The caller
 * closes the dialog by unmounting it in onDismiss.
 */
import { isWebPage, useNavigationHandler } from '@microapps/runtime';
import { Dialog, Slider, Surface, Text } from '@microapps/ui';
import type { HealthIdentificationCard } from '@models/lib/idcard';
import { View } from 'react-native';

import { useIdCardComponentContext } from '../useIdCardComponentContext';
import { IdCardImage } from './IdCardImage';
import { useZoom } from './useZoom';

interface ZoomViewProps {
  cards: readonly HealthIdentificationCard[];
  nameCard: (card: HealthIdentificationCard) => string;
  /**
   * Called by the close button and by the dialog's own dismissal alike.
   */
  onDismiss: () => void;
}

const DIALOG_WIDTH = 760;
/**
 * Typed as a bare object so that a cursor meant for browsers can sit among React Native styles.
 */
const GRAB: object = { cursor: 'grab' };

/** A picture says them to nobody who can't see it. */
function NumbersAsText() {
  const { content } = useIdCardComponentContext('displayIdCard');
  const { canNavigate } = useNavigationHandler();
  // The text is left out where the plan summary can't be opened.
  return canNavigate('benefits/plan-summary') ? (
    <Text color="Schemes/On Surface Variant">{content.numbersAsText}</Text>
  ) : null;
}

/**
 * There is no slider here, so zoomTo and maxScale are left unused and the scale changes through
 * the gestures alone. The touch style lies on the surface around the picture, so a browser leaves
 * touches on its edge alone too once the card is enlarged.
 */
function MobileZoomIdCardModal({ cards, nameCard, onDismiss }: ZoomViewProps) {
  const { content, styles, testId } = useIdCardComponentContext('mobileZoomIdCardModal');
  const { gestures, panOffset, scale, touchStyle } = useZoom();
  return (
    <Dialog
      actions={[{ label: content.close, onPress: onDismiss, testID: testId`close` }]}
      onDismiss={onDismiss}
      title={content.title}
      visible
    >
      <Text color="Schemes/On Surface Variant">{content.hint}</Text>
      <Surface
        backgroundColor="Schemes/Surface Container Lowest"
        style={[styles.container, touchStyle]}
        testID={testId`modal`}
      >
        <View {...gestures}>
          <IdCardImage
            cards={cards}
            nameCard={nameCard}
            panOffset={panOffset}
            scale={scale}
            testID={testId`id-card-display`}
            zoomModal
          />
        </View>
      </Surface>
      <NumbersAsText />
    </Dialog>
  );
}

/**
 * The slider runs from 0 to 1 and the scale from 1 to maxScale, so each is converted to the other.
 * With a maxScale of 4, a slider at 0.5 asks for 1 + 0.5 * 3 = 2.5 and reads 250 %; back again,
 * (2.5 - 1) / 3 gives 0.5. Change the value, the label and the callback together, or the thumb
 * jumps away from where it was dropped.
 */
function ZoomIdCardDialog({ cards, nameCard, onDismiss }: ZoomViewProps) {
  const { content, styles, testId } = useIdCardComponentContext('zoomIdCardDialog');
  // Slider and gestures share this one scale, so a pinch on a touch screen moves the thumb as
  // well.
  const { gestures, maxScale, panOffset, scale, touchStyle, zoomTo } = useZoom();
  return (
    <Dialog
      actions={[{ label: content.close, onPress: onDismiss, testID: testId`close` }]}
      desktopWidth={DIALOG_WIDTH}
      onDismiss={onDismiss}
      testID={testId`container`}
      title={content.title}
      visible
    >
      <Text testID={testId`subtitle`}>{content.subtitle}</Text>
      <Surface backgroundColor="Schemes/Surface Container" style={styles.content}>
        <View {...gestures} style={[touchStyle, isWebPage() && scale > 1 && GRAB]} testID={testId`content`}>
          <IdCardImage
            cards={cards}
            nameCard={nameCard}
            panOffset={panOffset}
            scale={scale}
            testID={testId`id-card-display`}
          />
        </View>
      </Surface>
      <View style={styles.sliderRow}>
        <Slider
          accessibilityLabel={content.slider}
          formatValue={(value) => `${Math.round((1 + value * (maxScale - 1)) * 100)} %`}
          max={1}
          onValueChange={(progress) => zoomTo(1 + progress * (maxScale - 1))}
          step={0.01}
          style={styles.slider}
          testID={testId`zoom-slider`}
          value={(scale - 1) / (maxScale - 1)}
          variant="xxSmall"
        />
      </View>
      <NumbersAsText />
    </Dialog>
  );
}

/** A phone zooms by pinch, a wider screen by slider. Both move the card by dragging it. */
export function ZoomView(props: ZoomViewProps) {
  // Crossing the phone width while open swaps one component for the other, and with it the zoom
  // state: the card is back at its own size.
  const { isMobile } = useIdCardComponentContext('displayIdCard');
  return isMobile ? <MobileZoomIdCardModal {...props} /> : <ZoomIdCardDialog {...props} />;
}
