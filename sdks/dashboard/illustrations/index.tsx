/*
 * Keeps the dashboard's drawings in one table and renders them by name. Lucide glyphs pass through
 * createIcon, while the local pictures are components already. The type of the names is derived
 * from the table, so a new entry extends it without a second edit.
 */
import BadgeDollarSign from 'lucide-react-native/icons/badge-dollar-sign';
import CloudCog from 'lucide-react-native/icons/cloud-cog';
import Flame from 'lucide-react-native/icons/flame';
import Footprints from 'lucide-react-native/icons/footprints';
import Gift from 'lucide-react-native/icons/gift';
import MapPinPlus from 'lucide-react-native/icons/map-pin-plus';
import MoonStar from 'lucide-react-native/icons/moon-star';
import ShoppingBag from 'lucide-react-native/icons/shopping-bag';
import Target from 'lucide-react-native/icons/target';
import Trophy from 'lucide-react-native/icons/trophy';
import type { ReactElement } from 'react';

import type { IconComponent, IconProps } from '@core/models';
import { createIcon } from '@ui';

import { CareGuideSummaryPicture, CareGuideWelcomePicture } from './careGuide';
import { KestrovaRxLogotype } from './KestrovaRxLogotype';

/**
 * Checked with satisfies because a Record<string, IconComponent> annotation would widen the keys
 * to string, and DashboardIllustration would then accept every name.
 */
const dashboardIllustrationAssets = {
  ACTIVE_CHALLENGE: createIcon(Target),
  CHALLENGES: createIcon(Trophy),
  DIGITAL_CARE_GUIDE_SUMMARY: CareGuideSummaryPicture,
  DIGITAL_CARE_GUIDE_WELCOME: CareGuideWelcomePicture,
  FIND_PHARMACY: createIcon(MapPinPlus),
  GENAI_ERROR: createIcon(CloudCog),
  KESTROVA_RX_PHARMACY: KestrovaRxLogotype,
  MY_HEALTH_CALORIES: createIcon(Flame),
  MY_HEALTH_SLEEP: createIcon(MoonStar),
  MY_HEALTH_STEPS: createIcon(Footprints),
  PRICE_MEDICATIONS: createIcon(BadgeDollarSign),
  REWARDS: createIcon(Gift),
  STOREFRONT: createIcon(ShoppingBag),
} satisfies Record<string, IconComponent>;

export type DashboardIllustration = keyof typeof dashboardIllustrationAssets;

export type GetDashboardIllustration = (name: DashboardIllustration, props?: IconProps) => ReactElement | null;

export const getIllustration: GetDashboardIllustration = (name, props) => {
  // Remote content can name a drawing that this version lacks.
  const Drawing: IconComponent | undefined = dashboardIllustrationAssets[name];
  // React throws on an undefined element type, so an unknown name yields null. The two care guide
  // pictures take no parameters, so props do not affect them.
  return Drawing ? <Drawing {...props} /> : null;
};
