/*
 * Builds the default hero image styles, with a picture as high as the window. `HeroImage` derives
 * its box height from `imageBackgroundImageStyle` and lays its own `height` and `top` over the
 * values given here.
 */
import { Dimensions } from 'react-native';

import type { ColorScheme } from '../theming/colors';
import { centered } from '../theming/shapes';
import type { Images, Texts, Views } from '../theming/types';

/**
 * `headerIcon` counts as text because `Icon` takes its size and colour from `fontSize` and
 * `color`.
 */
type HeroImageSheet = Views<
  | 'headerContainer'
  | 'headerContainerCenter'
  | 'headerContainerLeft'
  | 'headerContainerRight'
  | 'imageBackgroundStyle'
  | 'rootContainer'
> &
  Texts<'headerIcon' | 'headerText'> &
  Images<'imageBackgroundImageStyle'>;

export function defaultStyles({ heroImage }: ColorScheme): HeroImageSheet {
  // Read once per call, so styles already built keep this height when the window changes size.
  const { height } = Dimensions.get('window');
  return {
    headerContainer: { alignItems: 'center', flexDirection: 'row', minHeight: 44 },
    headerContainerCenter: { ...centered, flex: 1 },
    headerContainerLeft: { flexGrow: 0 },
    headerContainerRight: { flexGrow: 0 },
    headerIcon: { color: heroImage.headerIcon, fontSize: 16 },
    headerText: { color: heroImage.headerText, textAlign: 'center' },
    imageBackgroundImageStyle: { height, left: 0, position: 'absolute', right: 0, top: 0 },
    imageBackgroundStyle: { backgroundColor: '#666666', height },
    rootContainer: {},
  };
}
