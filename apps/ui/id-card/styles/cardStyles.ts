/*
 * Builds the style sheets for a card's header, pictures, transient form and zoomed views. Each
 * factory gets the theme, and where the layout differs also isMobile: a phone stacks cards at full
 * width, a wider screen sets them side by side at a fixed size. The exported names are the keys by
 * which components ask for their sheet, so renaming one breaks its lookup.
 */
import type { StyleFactoryInput } from '@microapps/shell';
import { StyleSheet, type ViewStyle } from 'react-native';

import { ID_CARD_DIMENSIONS, widthFromHeight } from './dimensions';

const { aspectRatio, desktopHeight } = ID_CARD_DIMENSIONS;
const TRANSIENT_MAX_WIDTH = 444;
const SLIDER_MAX_WIDTH = 394;

/**
 * The text fills the row on a phone and keeps its own width elsewhere. It may shrink, but not
 * below 120. The auto margin pushes zoom to the far end of the row.
 */
export const displayIdCard = ({ isMobile, theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    // On a phone it stands above those of the cards, and the name above the cards.
    checkbox: isMobile ? { marginLeft: -dimensions['Spacings/1'], marginRight: -dimensions['Spacings/2'] } : {},
    header: {
      alignItems: 'center',
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: dimensions['Spacings/2'],
      padding: dimensions['Paddings/Paddings/Cards/16'],
    },
    text: { flexGrow: isMobile ? 1 : 0, flexShrink: 1, minWidth: 120 },
    zoom: { marginLeft: 'auto' },
  });

export const idCardActionButtons = ({ theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    container: { alignItems: 'center', gap: dimensions['Spacings/half'], paddingVertical: dimensions['Spacings/1'] },
    wallet: { paddingVertical: dimensions['Spacings/1'] },
  });

/**
 * The container has no side padding. The alert, noPicture and transient styles bring the same side
 * space themselves, so padding on the container would add to theirs.
 */
export const idCardContent = ({ theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    alert: { marginHorizontal: dimensions['Paddings/Paddings/Cards/16'] },
    container: { gap: dimensions['Spacings/2'], paddingBottom: dimensions['Paddings/Paddings/Cards/16'] },
    noPicture: { marginHorizontal: dimensions['Paddings/Paddings/Cards/16'] },
    transient: { alignItems: 'center', paddingHorizontal: dimensions['Paddings/Paddings/Cards/16'] },
  });

export const idCardImage = ({ isMobile, theme }: StyleFactoryInput) => {
  const { borderRadius, colors, dimensions, effects } = theme;
  // Shared by both frames below. A wide screen gets a height of 200 and a width of 200 × 1.58 =
  // 316; a phone takes the full width and derives the height, so 316 wide gives 200 high. The
  // hidden overflow clips the picture to the rounded corners.
  const frame: ViewStyle = {
    borderRadius: borderRadius['Corner/Medium'],
    overflow: 'hidden',
    ...(isMobile ? { aspectRatio, width: '100%' } : { height: desktopHeight, width: widthFromHeight(desktopHeight) }),
  };
  // The order of the spreads matters in normalFrame: the elevation wins over the frame where both
  // set a key, and the border set last wins over both.
  return StyleSheet.create({
    container: { gap: dimensions['Spacings/3'], paddingVertical: dimensions['Spacings/2'] },
    image: { height: '100%', width: '100%' },
    normalFrame: { ...frame, ...effects.elevation[1], borderColor: colors['Schemes/On Surface'], borderWidth: 2 },
    row: {
      alignItems: isMobile ? 'stretch' : 'center',
      flexDirection: isMobile ? 'column' : 'row',
      flexWrap: isMobile ? 'nowrap' : 'wrap',
      gap: 24,
      justifyContent: 'center',
      paddingHorizontal: dimensions['Paddings/Paddings/Cards/12'],
    },
    zoomFrame: { ...frame, aspectRatio, borderColor: colors['Schemes/Outline Variant'], borderWidth: 1, width: '100%' },
  });
};

/**
 * Without the hidden overflow the content would cover the rounded corners.
 */
export const mobileZoomIdCardModal = ({ theme: { borderRadius, dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    container: {
      borderRadius: borderRadius['Corner/Medium'],
      marginVertical: dimensions['Spacings/half'],
      overflow: 'hidden',
    },
  });

/**
 * On a phone the checkbox has a column of its own and the picture takes the rest of the row.
 * Elsewhere it is laid over the card's top left corner, where it takes no room, and zIndex keeps
 * it above the picture.
 */
export const normalCardsContent = ({ isMobile, theme: { dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    card: isMobile ? { alignItems: 'center', flexDirection: 'row' } : { alignItems: 'center' },
    checkbox: isMobile
      ? { paddingLeft: dimensions['Spacings/1'], width: dimensions['Spacings/5'] }
      : { left: dimensions['Spacings/2'], position: 'absolute', top: dimensions['Spacings/2'], zIndex: 10 },
    container: { gap: dimensions['Spacings/1'], width: '100%' },
    image: { flex: isMobile ? 1 : undefined },
  });

/**
 * Fills the width it is given; off the phone it stops growing at 444.
 */
export const transientIdCard = ({ isMobile, theme }: StyleFactoryInput) => {
  const { borderRadius, colors, dimensions } = theme;
  return StyleSheet.create({
    container: {
      borderColor: colors['Schemes/Outline Variant'],
      borderRadius: borderRadius['Corner/Medium'],
      borderWidth: 1,
      gap: dimensions['Spacings/2'],
      maxWidth: isMobile ? undefined : TRANSIENT_MAX_WIDTH,
      padding: isMobile ? dimensions['Paddings/Paddings/Cards/24'] : dimensions['Spacings/2'],
      width: '100%',
    },
    field: { flex: 1, flexShrink: 1 },
    header: { flexDirection: 'row', flexWrap: 'wrap', gap: dimensions['Spacings/1'], justifyContent: 'space-between' },
    row: { flexDirection: 'row', gap: isMobile ? dimensions['Spacings/3'] : dimensions['Spacings/4'] },
    summary: { textTransform: 'uppercase' },
  });
};

/**
 * The content may shrink to fit a low dialog, and what sticks out is clipped. The slider follows
 * the row's width up to 394.
 */
export const zoomIdCardDialog = ({ theme: { borderRadius, dimensions } }: StyleFactoryInput) =>
  StyleSheet.create({
    content: {
      borderRadius: borderRadius['Corner/Medium'],
      flexShrink: 1,
      gap: dimensions['Spacings/2'],
      marginTop: dimensions['Spacings/2'],
      overflow: 'hidden',
    },
    slider: { maxWidth: SLIDER_MAX_WIDTH, width: '100%' },
    sliderRow: {
      alignItems: 'center',
      paddingHorizontal: dimensions['Spacings/9'],
      paddingVertical: dimensions['Spacings/3'],
    },
  });
