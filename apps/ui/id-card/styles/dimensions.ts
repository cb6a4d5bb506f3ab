/** Of a card's face. On a phone it is as wide as its row. */
export const ID_CARD_DIMENSIONS = { aspectRatio: 1.58, desktopHeight: 200 };

export const widthFromHeight = (height: number): number => Math.round(height * ID_CARD_DIMENSIONS.aspectRatio);
