import type { Theme } from '@core/host';

import { memberAvatarStyles } from '../components/MemberAvatar/memberAvatarStyles';
import {
  ostrelMedicalStyles,
  ostrelMedicalSuppressionStyles,
  providerFinderSuppressionStyles,
} from '../screens/ProviderFinderSuppression/suppressionStyles';

export const landingStyles = (theme: Theme) => ({
  avatar: {},
  changeLocationByCityZip: {},
  changeLocationDrawer: {},
  changeLocationStreetAddress: {},
  changeMemberDrawer: {},
  contractDetails: {},
  disclaimerContent: {},
  disclaimerLink: {},
  divider: {},
  getCareNow: {},
  informationDrawer: {},
  locationSuggestion: {},
  macroCosts: {},
  memberAvatar: memberAvatarStyles(theme),
  moreSearchOption: {},
  ostrelMedicalError: ostrelMedicalStyles(theme),
  ostrelMedicalSuppression: ostrelMedicalSuppressionStyles(theme),
  planSelection: {},
  providerFinderSuppression: providerFinderSuppressionStyles(theme),
  reroRaroLanding: {},
  reroRaroLandingDisclaimer: {},
  reroRaroLandingDisclaimerContent: {},
});
