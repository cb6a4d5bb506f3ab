import { Dimensions, PixelRatio } from 'react-native';

const DESIGN_WIDTH = 375;

const { height, width } = Dimensions.get('window');

// Fixed at start-up. Unlike the common kit's, this factor has no upper limit.
export const SCALE_FACTOR = width > DESIGN_WIDTH ? Math.sqrt(width / DESIGN_WIDTH) : 1;

export const IS_TABLET = height / width < 1.6;

/** The member's text size. */
export const PIXEL_RATIO = PixelRatio.getFontScale();
