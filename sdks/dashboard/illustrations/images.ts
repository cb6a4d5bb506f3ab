/*
 * Resolves a member's co-brand logos to image sources, looked up by name.
 */
import type { ImageSourcePropType } from 'react-native';

import type { CoBrandLogo, MemberContext } from '@core/models';

export enum dashboardImage {
  BRAND_LOGO = 'BRAND_LOGO',
  POWERED_BY_LOGO = 'POWERED_BY_LOGO',
}

export type GetDashboardImage = (name: dashboardImage) => ImageSourcePropType | undefined;

/**
 * Without an image the result is undefined, not an object with an empty uri, because the ?? below
 * needs that to reach the fallback.
 */
const sourceOf = (logo: CoBrandLogo | undefined) => (logo?.image ? { uri: logo.image } : undefined);

/** An employer's own logo takes the place of the brand's. */
export function createGetImage(member: MemberContext, brandLogo: ImageSourcePropType | undefined): GetDashboardImage {
  // Built once per getter, so another member needs a new getter.
  const images: Partial<Record<dashboardImage, ImageSourcePropType>> = {
    BRAND_LOGO: sourceOf(member.brandLogo) ?? brandLogo,
    POWERED_BY_LOGO: sourceOf(member.poweredByLogo),
  };
  return (name) => images[name];
}
