import type { Theme } from '@core/host';

import {
  datePickerContainerStyles,
  downloadRecordsContainerStyles,
  floatingActionButtonContainerStyles,
} from './components/DownloadRecords/downloadRecordsStyles';
import { practitionerInfoStyles, practitionerPhoneStyles } from './components/Practitioner/practitionerStyles';
import { noDataCardStyles, rowElementStyles } from './components/sharedStyles';
import {
  subcategoryTemplateStyles,
  userInfoHeaderStyles,
  userToggleStyles,
} from './components/SubcategoryTemplate/subcategoryTemplateStyles';
import { myFamilyRecordsLandingStyles } from './screens/FamilyRecords/familyRecordsStyles';
import { healthConditionsStyles } from './screens/HealthConditions/healthConditionsStyles';
import { immunizationsStyles } from './screens/Immunizations/immunizationsStyles';
import {
  addFavoriteContainerStyles,
  favoritesSectionStyles,
  historicalObservationsGraphContainerStyles,
  labResultsLandingStyles,
  labResultsStyles,
  noFavoritesStyles,
  observationCircleGraphStyles,
  recentLabResultsCardStyles,
} from './screens/LabResults/labResultsStyles';
import { medicationsStyles } from './screens/Medications/medicationsStyles';
import {
  menuCardStyles,
  myHealthRecordsLandingStyles,
  recentVistsCardStyles,
} from './screens/MyHealthRecordsLanding/myHealthRecordsLandingStyles';

export const defaultStyles = (theme: Theme) => ({
  addFavoriteContainer: addFavoriteContainerStyles(theme),
  datePickerContainer: datePickerContainerStyles(theme),
  downloadRecordsContainer: downloadRecordsContainerStyles(theme),
  favoritesSection: favoritesSectionStyles(theme),
  floatingActionButtonContainer: floatingActionButtonContainerStyles(theme),
  healthConditions: healthConditionsStyles(theme),
  historicalObservationsGraphContainer: historicalObservationsGraphContainerStyles(theme),
  immunization: immunizationsStyles(theme),
  labResults: labResultsStyles(theme),
  labResultsLanding: labResultsLandingStyles(theme),
  medications: medicationsStyles(theme),
  menuCard: menuCardStyles(theme),
  myFamilyHealthRecords: myFamilyRecordsLandingStyles(theme),
  myHealthRecordsLanding: myHealthRecordsLandingStyles(theme),
  noDataCard: noDataCardStyles(theme),
  noFavorites: noFavoritesStyles(theme),
  observationCircleGraph: observationCircleGraphStyles(theme),
  practitionerInfo: practitionerInfoStyles(theme),
  practitionerPhone: practitionerPhoneStyles(theme),
  recentLabResultsCard: recentLabResultsCardStyles(theme),
  recentVisitsCard: recentVistsCardStyles(theme),
  rowElement: rowElementStyles(theme),
  subcategoryTemplate: subcategoryTemplateStyles(theme),
  userInfoHeader: userInfoHeaderStyles(theme),
  userToggle: userToggleStyles(theme),
});

export type MyHealthRecordsStyles = ReturnType<typeof defaultStyles>;
