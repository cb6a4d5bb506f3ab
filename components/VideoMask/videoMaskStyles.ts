/*
 * Builds the sheet of the dark layer over a video's picture and of its play button, with fixed
 * colours that follow no scheme. The layer is pinned at the top and both sides but has no height,
 * which its user must add.
 */
import { centered, square } from '../theming/shapes';
import type { Views } from '../theming/types';

/**
 * The triangle is a box of no size, drawn by its borders: the transparent 25 above and below make
 * it 50 high, and the white left border makes it 40 wide, pointing right.
 */
export const defaultStyles = (): Views<'maskContainer' | 'playIconContainer' | 'playIconTriangle'> => ({
  maskContainer: {
    alignItems: 'center',
    backgroundColor: 'rgba(0,0,0,0.5)',
    left: 0,
    position: 'absolute',
    right: 0,
    top: 0,
    zIndex: 100,
  },
  playIconContainer: {
    ...centered,
    ...square(85),
    backgroundColor: 'transparent',
    borderColor: 'white',
    borderRadius: 50,
    borderWidth: 1,
  },
  playIconTriangle: {
    borderBottomColor: 'transparent',
    borderBottomWidth: 25,
    borderLeftColor: 'white',
    borderLeftWidth: 40,
    borderRightWidth: 0,
    borderStyle: 'solid',
    borderTopColor: 'transparent',
    borderTopWidth: 25,
    height: 0,
    transform: [{ translateX: 12 }],
    width: 0,
  },
});
