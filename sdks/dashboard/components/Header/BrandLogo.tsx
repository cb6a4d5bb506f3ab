/*
 * Draws the brand's logo and, when the member's context has one, the "powered by" logo beneath it.
 * Each is wrapped in a labelled element with the image role, and the image inside is hidden from
 * screen readers so that it is not announced twice. The label remains even when there is no logo
 * source to draw.
 */
import { Image, useWindowDimensions, View } from 'react-native';

import { ScalableImage, useHasLargeText } from '@ui';

import { useDashboardContextOnly } from '../../DashboardContext';
import { dashboardImage } from '../../illustrations/images';

const MAX_LOGO_WIDTH = 170;
// The header's padding and its two buttons.
const TAKEN_WIDTH = 215;

/**
 * The logo's width lies between the style's width and MAX_LOGO_WIDTH. At a scale of 1 and normal
 * text, a window of 375 leaves 160, which is used; a window of 320 leaves 105, so the style's 110
 * applies.
 */
export function BrandLogo() {
  const { content, getImage, state, styles: sheets, theme } = useDashboardContextOnly();
  const styles = sheets.brandLogo;
  const { brandLogo, poweredByLogo } = state.memberContext;
  const source = getImage(dashboardImage.BRAND_LOGO);
  const { width } = useWindowDimensions();
  // A long brand name takes the room that there is, or it would be too small to read. Large text moves the buttons below it.
  const room = Math.min(MAX_LOGO_WIDTH * theme.scale, useHasLargeText() ? width : width - TAKEN_WIDTH * theme.scale);

  return (
    <View style={styles.logoContainer} testID="dashboard.brandLogo.logoContainer">
      <View
        accessible
        aria-label={brandLogo?.image ? brandLogo.clientName : content.brandName}
        role="img"
        testID="dashboard.brandLogo.logo"
      >
        {source ? (
          <ScalableImage
            aria-hidden
            height={styles.logo.height}
            resizeMode="contain"
            source={source}
            style={styles.logo}
            width={Math.max(styles.logo.width, room)}
          />
        ) : null}
      </View>
      {poweredByLogo?.image ? (
        <View accessible aria-label={poweredByLogo.clientName} role="img" testID="dashboard.brandLogo.poweredByLogo">
          <Image
            aria-hidden
            resizeMode="contain"
            source={getImage(dashboardImage.POWERED_BY_LOGO)}
            style={styles.poweredByLogo}
          />
        </View>
      ) : null}
    </View>
  );
}
