/*
 * Builds the styles for the landing and the member, plan and location choices around it. Imported
 * builders and small inline groups each receive the same theme and are stored under a key of their
 * own. The result is one level of named groups, which `defaultStyles` spreads first, so a group of
 * the same name from a later area would replace the one here.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

import { changeMemberDrawerStyles } from '../components/ChangeMemberDrawer/changeMemberDrawerStyles';
import { disclaimerContentStyles } from '../components/Disclaimers/disclaimerStyles';
import { informationDrawerStyles } from '../components/InformationDrawer/informationDrawerStyles';
import { locationSuggestionStyles } from '../components/LocationSuggestion/locationSuggestionStyles';
import { memberAvatarStyles } from '../components/MemberAvatar/memberAvatarStyles';
import { contractDetailsStyles, planSelectionStyles } from '../components/PlanSelection/planSelectionStyles';
import { changeLocationByCityZipStyles } from '../screens/ChangeLocationByCityZip/changeLocationByCityZipStyles';
import { changeLocationStreetAddressStyles } from '../screens/ChangeLocationStreetAddress/changeLocationStreetAddressStyles';
import { getCareNowStyles } from '../screens/GetCareNow/getCareNowStyles';
import {
  ostrelMedicalStyles,
  ostrelMedicalSuppressionStyles,
  providerFinderSuppressionStyles,
} from '../screens/ProviderFinderSuppression/suppressionStyles';
import {
  macroCostsStyles,
  moreSearchOptionStyles,
  reroRaroLandingDisclaimerContentStyles,
  reroRaroLandingStyles,
  searchAndResultsHeaderStyles,
} from '../screens/ReroRaroLanding/reroRaroLandingStyles';

/**
 * Inline sizes are multiplied by `theme.scale`: at a scale of 1.5 the avatar is 66 by 66 and its
 * place icon 36 by 36. The divider's height is the exception, staying at 1 while its vertical
 * margin grows from 12 to 18. The negative bottom margin of `goToSettings` pulls what follows it
 * closer. `disclaimerLink` has no styles, but its key is part of the derived
 * `ProviderFinderStyles` type, so removing it would break typed reads of it.
 */
export const landingStyles = (theme: Theme) => ({
  avatar: StyleSheet.create({
    avatar: { height: 44 * theme.scale, width: 44 * theme.scale },
    placeIcon: { color: theme.colorScheme.white, height: 24 * theme.scale, width: 24 * theme.scale },
  }),
  changeLocationByCityZip: changeLocationByCityZipStyles(theme),
  changeLocationDrawer: StyleSheet.create({ goToSettings: { marginBottom: -12 * theme.scale } }),
  changeLocationStreetAddress: changeLocationStreetAddressStyles(theme),
  changeMemberDrawer: changeMemberDrawerStyles(theme),
  contractDetails: contractDetailsStyles(theme),
  disclaimerContent: disclaimerContentStyles(theme),
  disclaimerLink: {},
  divider: StyleSheet.create({
    divider: { backgroundColor: theme.colorScheme.gray, height: 1, marginVertical: 12 * theme.scale },
  }),
  getCareNow: getCareNowStyles(theme),
  informationDrawer: informationDrawerStyles(theme),
  locationSuggestion: locationSuggestionStyles(theme),
  macroCosts: macroCostsStyles(theme),
  memberAvatar: memberAvatarStyles(theme),
  moreSearchOption: moreSearchOptionStyles(theme),
  ostrelMedicalError: ostrelMedicalStyles(theme),
  ostrelMedicalSuppression: ostrelMedicalSuppressionStyles(theme),
  planSelection: planSelectionStyles(theme),
  providerFinderSuppression: providerFinderSuppressionStyles(theme),
  reroRaroLanding: reroRaroLandingStyles(theme),
  reroRaroLandingDisclaimerContent: reroRaroLandingDisclaimerContentStyles(theme),
  searchAndResultsHeader: searchAndResultsHeaderStyles(theme),
});
