/*
 * Styles the measuring mirror, the ellipsis and the inner accordion. Pinning the mirror left and
 * right keeps its text wrapping at the parent's width, so the measured height stays true.
 * `column-reverse` puts the link below the content, though it is drawn first.
 */
import type { ViewStyle } from 'react-native';

import { spacing } from '../../theming/metrics';
import type { Overrides, TextPart } from '../../theming/types';
import type { AccordionSheet } from '../Accordion/accordionStyles';

interface AccordionIfNeededSheet {
  mirrorContainer: ViewStyle;
  elipsis: TextPart;
  accordion: Overrides<AccordionSheet>;
}

export const makeAccordionIfNeededStyles = (): { accordionIfNeeded: AccordionIfNeededSheet } => ({
  accordionIfNeeded: {
    mirrorContainer: { left: 0, opacity: 0, pointerEvents: 'none', position: 'absolute', right: 0, top: 0 },
    elipsis: { backgroundColor: 'white', bottom: 0, paddingLeft: spacing.u5, position: 'absolute', right: 0 },
    accordion: { singleLine: { container: { flexDirection: 'column-reverse' }, contentContainer: { paddingTop: 0 } } },
  },
});
