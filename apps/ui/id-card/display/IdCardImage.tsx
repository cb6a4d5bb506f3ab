/*
 * Draws the cards one below the other with a labelled picture for each face that has a URI. The
 * row and its frames are laid out first and the transform is applied to the container, so zooming
 * and panning don't change the layout. The caller keeps the scale and the offset and passes them
 * in anew as they change.
 */
import { Surface } from '@microapps/ui';
import type { HealthIdentificationCard } from '@models/lib/idcard';
import { Image, View } from 'react-native';

import { formatLabel } from '@core/format';

import { getCardId } from '../data/cards';
import { useIdCardComponentContext } from '../useIdCardComponentContext';

export interface Offset {
  x: number;
  y: number;
}

interface IdCardImageProps {
  cards: readonly HealthIdentificationCard[];
  /** Whose card it is, and which of theirs. */
  nameCard: (card: HealthIdentificationCard) => string;
  panOffset?: Offset;
  scale?: number;
  /**
   * Root of the inner test ids: "zoom" gives "zoom-0" for the first row and "zoom-card-front-0"
   * for its front picture.
   */
  testID: string;
  /**
   * Chooses the style of the frames only. The scale is set separately.
   */
  zoomModal?: boolean;
}

/** Both faces of each card. The scale and the offset move the drawing as a whole. */
export function IdCardImage({ cards, nameCard, panOffset, scale, testID, zoomModal = false }: IdCardImageProps) {
  const { content, styles } = useIdCardComponentContext('idCardImage');
  // The scale comes before the shift, so the offset is multiplied by it: at scale 2 an x of 10
  // moves the drawing by 20.
  const transform = [
    ...(scale === undefined ? [] : [{ scale }]),
    ...(panOffset ? [{ translateX: panOffset.x }, { translateY: panOffset.y }] : []),
  ];
  return (
    <View style={[styles.container, { transform }]} testID={testID}>
      {cards.map((card, index) => {
        // A face without a URI is skipped together with its frame.
        const faces = [
          ['front', card.frontImageUri, content.altTextFront],
          ['back', card.backImageUri, content.altTextBack],
        ] as const;
        return (
          <View key={getCardId(card)} style={styles.row} testID={`${testID}-${index}`}>
            {faces.map(
              ([face, uri, label]) =>
                uri && (
                  <Surface
                    backgroundColor="Schemes/Surface Container High"
                    key={face}
                    style={zoomModal ? styles.zoomFrame : styles.normalFrame}
                  >
                    <Image
                      accessible
                      accessibilityIgnoresInvertColors
                      aria-label={formatLabel(label, { patientName: nameCard(card) })}
                      resizeMode="contain"
                      role="img"
                      source={{ uri }}
                      style={styles.image}
                      testID={`${testID}-card-${face}-${index}`}
                    />
                  </Surface>
                ),
            )}
          </View>
        );
      })}
    </View>
  );
}
