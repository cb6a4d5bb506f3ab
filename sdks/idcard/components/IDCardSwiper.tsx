/*
 * Lays out the given cards as slides and records which one is in view. The list and the press
 * handler come from the parent, while the selected member, the texts and the styles come from
 * IDCardContext. Moving the swiper writes activeIdCardIndex to the shared state, which UserToggle
 * puts back to 0 when another member is picked. Pressing a face hands over just its image string,
 * so the receiver has to find the card and face again from that string, as ZoomableIdCard does.
 */
import { useWindowDimensions, View } from 'react-native';

import { formatDate, formatLabel } from '@core/format';
import { IdCard } from '@core/models';
import { Swiper, Tag, useFocusAfterRemoval } from '@ui';

import { useIDCardContext } from '../IDCardContext';
import type { IDCard } from '../services/types';
import { FACES, useFaceLabel } from '../utils/useFaceLabel';
import { ImageContainer } from './ImageContainer';
import { TransientIdCard } from './TransientIdCard';

const MAX_CARD_WIDTH = 480;
/**
 * Given to the Swiper and also subtracted on both sides in the width below, so the two stay in
 * step when it changes.
 */
const CARD_INSET = 2;

interface SlideProps {
  card: IDCard;
  index: number;
  onPress: (image: string) => void;
  width: number;
}

/**
 * The Swiper keys its slides by position, so this one stays mounted when a real card replaces a
 * provisional one in the same place. That lets useFocusAfterRemoval see its count go from 1 to 0.
 * A key made from the card's contents would mount a new slide, and the change would go unseen.
 */
function Slide({ card, index, onPress, width }: SlideProps) {
  const { content, styles } = useIDCardContext();
  const getFaceLabel = useFaceLabel();
  // The card takes the place of a provisional one, with whose button it was asked for.
  const { emptyRef: cardRef } = useFocusAfterRemoval(card.transientData ? 1 : 0);
  // The body is chosen by transientData, not by the card's type: a card of type TRANSIENT without
  // that data still shows its images, just without the border. Faces are filtered before they are
  // mapped, so position counts those that have a picture. With a back and no front, the back is at
  // position 0 and takes the ref.
  return (
    <View style={styles.idCard.slide}>
      {card.futureActive && card.effectiveDate ? (
        <Tag
          color="info"
          label={formatLabel(content.idCard.startsOn, { date: formatDate(card.effectiveDate) })}
          numberOfLines={2}
        />
      ) : null}
      {card.transientData ? (
        <TransientIdCard card={card} />
      ) : (
        FACES.filter((face) => card[face]).map((face, position) => (
          <ImageContainer
            key={face}
            ref={position === 0 ? cardRef : undefined}
            accessibilityLabel={`${getFaceLabel(card, face)}. ${content.idCard.showFullScreen}`}
            isTransientCard={card.type === IdCard.CardType.TRANSIENT}
            onPress={() => onPress(card[face])}
            testID={`idCard.${face}.${index}`}
            uri={card[face]}
            width={width}
          />
        ))
      )}
    </View>
  );
}

/** The selected member's cards, one at a time, each with its front above its back. */
export function IDCardSwiper({
  idCards,
  onPressIdCard,
}: {
  idCards: IDCard[];
  onPressIdCard: (image: string) => void;
}) {
  const { setState, state, theme } = useIDCardContext();
  // The width left inside the page padding and the inset, up to the cap. With a padding of 16, a
  // 390 wide window gives 390 - 2 * (16 + 2) = 354, and a 1024 wide one gives 988, cut to 480.
  // Reading the window through the hook recomputes it on rotation.
  const width = Math.min(
    MAX_CARD_WIDTH,
    useWindowDimensions().width - 2 * (theme.layout.paddingHorizontal + CARD_INSET),
  );

  // The key joins the member and the number of cards, so a change in either mounts a new Swiper
  // rather than keeping a position that belonged to another list. Replacing a card without
  // changing the count keeps the Swiper, and the slide with it.
  return (
    <Swiper
      key={`${state.selectedMemberId}/${idCards.length}`}
      cardInset={CARD_INSET}
      onIndexChanged={(activeIdCardIndex) => setState({ activeIdCardIndex })}
      showButtons="below"
      showPagination
      styles={{ cardWrapper: { paddingBottom: 0, paddingTop: 0 }, container: { marginBottom: 0 } }}
    >
      {idCards.map((card, index) => (
        <Slide key={index} card={card} index={index} onPress={onPressIdCard} width={width} />
      ))}
    </Swiper>
  );
}
