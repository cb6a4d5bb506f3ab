/*
 * Styles the feature link as a row whose label column takes the width beside the icon. The circle
 * and the link have sheets of their own, so just their differences are given here.
 */
import type { ViewStyle } from 'react-native';

import type { ComponentsColors } from '../../theming/componentsColors';
import { scaled, spacing, square } from '../../theming/metrics';
import type { IconStyle, Overrides } from '../../theming/types';
import type { CircleSheet } from '../Circle/circleStyles';
import type { LinkSheet } from '../Link/linkStyles';
import type { TextPreset } from '../Text/textPresets';

interface FeatureLinkSheet {
  container: ViewStyle;
  icon: IconStyle;
  labelsContainer: ViewStyle;
  iconCircle: Overrides<CircleSheet>;
  link: Overrides<LinkSheet>;
  textPreset?: TextPreset;
}

/**
 * `rowGap` spaces the title, the description and the links evenly. The component sets the column's
 * side margins to 0 when it hides the icon, so a spacing meant to stay in that case does not
 * belong there.
 */
export const makeFeatureLinkStyles = ({ featureLink }: ComponentsColors): { featureLink: FeatureLinkSheet } => ({
  featureLink: {
    container: { flexDirection: 'row' },
    icon: { ...square(22), color: featureLink.icon },
    labelsContainer: { flex: 1, justifyContent: 'center', marginHorizontal: spacing.u10, rowGap: scaled(4) },
    iconCircle: {
      container: { backgroundColor: featureLink.iconCircleBackground, borderColor: featureLink.iconCircleBorder },
    },
    // The link's own touch target makes the gap above it.
    link: { container: { marginBottom: 0 } },
    textPreset: 'h4',
  },
});
