/*
 * Shows cards one at a time in a carousel, each item being a list of a single card without a
 * checkbox. The carousel wants its height as a share of the window, so the height of the card
 * faces is worked out first, from the window width on a phone and from a fixed size elsewhere.
 */
import { Carousel } from '@microapps/ui';
import type { HealthIdentificationCard } from '@models/lib/idcard';
import { useWindowDimensions } from 'react-native';

import { formatLabel } from '@core/format';

import { getCardId } from '../data/cards';
import { ID_CARD_DIMENSIONS } from '../styles/dimensions';
import { useIdCardComponentContext } from '../useIdCardComponentContext';
import { NormalCardsContent } from './NormalCardsContent';

interface SavedCardsSwiperProps {
  cards: readonly HealthIdentificationCard[];
  nameCard: (card: HealthIdentificationCard) => string;
  onCardShown?: (card: HealthIdentificationCard) => void;
  onZoomPress: (card: HealthIdentificationCard) => void;
}

/** What stands beside and between the two faces of a card on a phone. */
const MARGINS = { horizontal: 58, vertical: 56 };

export function SavedCardsSwiper({ cards, nameCard, onCardShown, onZoomPress }: SavedCardsSwiperProps) {
  const { content, isMobile, testId } = useIdCardComponentContext('idCardContent');
  // Renders again when the window changes size, so turning the phone recomputes the height.
  const { height, width } = useWindowDimensions();
  const { aspectRatio, desktopHeight } = ID_CARD_DIMENSIONS;
  // A phone stacks two faces as wide as the window less its margins. With a width of 390 and an
  // aspect ratio of 1.6 that is 2 * 332 / 1.6 = 415; adding 56 and dividing by a window height of
  // 844 gives a ratio of about 0.56.
  const facesHeight = isMobile ? (2 * (width - MARGINS.horizontal)) / aspectRatio : desktopHeight;
  return (
    <Carousel
      data={cards}
      keyExtractor={getCardId}
      onItemShown={onCardShown}
      paginationAccessibilityLabel={(current, total) => formatLabel(content.pagination, { current, total })}
      renderItem={(card) => <NormalCardsContent cards={[card]} nameCard={nameCard} onZoomPress={onZoomPress} />}
      testID={testId`swiper`}
      viewportHeightRatio={(facesHeight + MARGINS.vertical) / height}
    />
  );
}
