/*
 * Builds the default sheet of the round icon button, with one container and one icon entry for
 * each state, and the ring of a reward.
 */
import type { ColorScheme } from '../theming/colors';
import { centered, circle, square } from '../theming/shapes';
import type { Texts, Views } from '../theming/types';

export function defaultStyles({
  toggleableIcon: { rewardDecorator, selected, unselected },
}: ColorScheme): Views<'containerSelected' | 'containerUnselected' | 'rewardDecorator'> &
  Texts<'iconSelected' | 'iconUnselected'> {
  // Both states keep the border, so selecting changes no size; the selected one merely paints it
  // like the background. The ring's 34 fit into the 36 that the border leaves (40 - 2 × 2).
  const container = { ...centered, ...circle(40), borderWidth: 2, marginHorizontal: 10 };
  return {
    containerSelected: { ...container, backgroundColor: selected.background, borderColor: selected.background },
    containerUnselected: { ...container, backgroundColor: unselected.background, borderColor: unselected.icon },
    iconSelected: { color: selected.icon },
    iconUnselected: { color: unselected.icon },
    rewardDecorator: {
      ...square(34),
      borderColor: rewardDecorator,
      borderRadius: 30,
      borderStyle: 'solid',
      borderWidth: 2,
      position: 'absolute',
    },
  };
}
