/*
 * Gives the alert box fixed colours, since it takes no colour scheme. The component also reads the
 * left border colours and the image height back as the colour and size of the icon, so a change
 * here alters both.
 */
import { square } from '../theming/shapes';
import type { Views } from '../theming/types';

/**
 * The flex values 1 and 8 split the row: 360 of inner width gives 40 and 320. In a narrower row
 * the minimum of 40 holds the icon's column.
 */
export const inlineAlertStyles = (): Views<
  'alertContainer' | 'alertImage' | 'errorContainer' | 'leftContainer' | 'rightContainer'
> => ({
  alertContainer: {
    backgroundColor: '#ffffff',
    borderColor: '#cccccc',
    borderLeftColor: '#286ce2',
    borderLeftWidth: 5,
    borderWidth: 1,
    flexDirection: 'row',
    paddingRight: 15,
    paddingVertical: 15,
  },
  alertImage: square(22),
  errorContainer: { borderLeftColor: '#cc0033' },
  leftContainer: { alignItems: 'center', flex: 1, minWidth: 40 },
  // Clips the shadow of an `ApiError`, which would look like a second box.
  rightContainer: { borderBottomLeftRadius: 10, borderBottomRightRadius: 10, flex: 8, overflow: 'hidden' },
});
