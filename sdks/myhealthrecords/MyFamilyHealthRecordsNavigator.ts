/*
 * Builds the navigation stack for the landing and download screens of the family records. It runs
 * on the same context hook as the main records stack, so both read the same kind of context value.
 */
import { createFeatureStack } from '@core/navigation';

import { type MyFamilyHealthRecordsParamList, MyFamilyHealthRecordsScreen as Screen } from './contract';
import { type MyHealthRecordsContextValue, useMyHealthRecordsContextOnly } from './MyHealthRecordsContext';
import { DownloadRecords } from './screens/FamilyRecords/DownloadRecords';
import { MyFamilyHealthRecordsLanding } from './screens/FamilyRecords/FamilyRecords';

/**
 * Shared by both screens, so moving between them leaves the title unchanged.
 */
const title = ({ content }: MyHealthRecordsContextValue) => content.myFamilyHealthRecords.title;

export const MyFamilyHealthRecordsNavigator = createFeatureStack<
  MyHealthRecordsContextValue,
  MyFamilyHealthRecordsParamList
>(useMyHealthRecordsContextOnly, {
  [Screen.MY_FAMILY_HEALTH_RECORDS]: { getComponent: () => MyFamilyHealthRecordsLanding, title },
  [Screen.MY_FAMILY_HEALTH_DOWNLOAD_RECORDS]: { getComponent: () => DownloadRecords, title },
});
