import type { NavConfig } from '@core/host';
import { AppUrl } from '@core/models';

export enum MyHealthRecordsFeatures {
  FAMILY_HEALTH_RECORDS = 'MYFHR',
  FAMILY_HEALTH_RECORDS_WEBVIEW = 'MYFHR_WEBVIEW',
  HEALTHPASS = 'HEALTHPASS_V2',
  MULTIPLE_USERS = 'MHR_MULTIPLE_USERS',
  MY_FHR_BANNER = 'MY_FHR_BANNER',
  MY_HEALTH_RECORDS = 'MY_HEALTH_RECORDS',
  VISIT_SUMMARY = 'VISITSUMMARY',
}

export enum MyHealthRecordsURLConfig {
  FAMILY_HEALTH_RECORD = 'FAMILY_HEALTH_RECORD',
  IMPORT_RECORDS = 'MY_HEALTH_RECORDS_IMPORT_RECORDS',
}

export enum Screen {
  HEALTH_CONDITIONS = 'HEALTH_CONDITIONS',
  IMMUNIZATIONS_VACCINES = 'IMMUNIZATIONS_VACCINES',
  IMPORT_RECORDS = 'IMPORT_RECORDS',
  LAB_RESULTS_LANDING = 'LAB_RESULTS_LANDING',
  LANDING = 'MY_HEALTH_RECORDS_LANDING',
  MEDICATIONS = 'MEDICATIONS',
}

export enum LabResultTab {
  FAVORITES = 'FAVORITES',
  LAB_RESULTS = 'LAB_RESULTS',
}

export type MyHealthRecordsParamList = Record<Exclude<Screen, Screen.LAB_RESULTS_LANDING>, undefined> & {
  /** `diagnosticReport` is the id of the report to show unfolded. */
  [Screen.LAB_RESULTS_LANDING]: { diagnosticReport?: string } | undefined;
};

export const myHealthRecordsNavConfig: NavConfig = {
  initialRouteName: Screen.LANDING,
  screens: { [Screen.LANDING]: AppUrl.MY_HEALTH_RECORDS },
};

export enum MyFamilyHealthRecordsScreen {
  MY_FAMILY_HEALTH_DOWNLOAD_RECORDS = 'MY_FAMILY_HEALTH_DOWNLOAD_RECORDS',
  MY_FAMILY_HEALTH_RECORDS = 'MY_FAMILY_HEALTH_RECORDS',
}

export type MyFamilyHealthRecordsParamList = Record<MyFamilyHealthRecordsScreen, undefined>;

export const myFamilyHealthRecordsNavConfig: NavConfig = {
  initialRouteName: MyFamilyHealthRecordsScreen.MY_FAMILY_HEALTH_RECORDS,
  screens: { [MyFamilyHealthRecordsScreen.MY_FAMILY_HEALTH_RECORDS]: AppUrl.MY_FHR },
};
