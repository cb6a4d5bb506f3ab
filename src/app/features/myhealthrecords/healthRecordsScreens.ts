/*
 * Registers the two health records screens, each pairing a screen name and a nav config from the
 * SDK's contract with the wrapper that mounts the SDK.
 */
import { myFamilyHealthRecordsNavConfig, myHealthRecordsNavConfig } from '@sdks/myhealthrecords/contract';

import { ScreenNames } from '../../navigation/ScreenNames';
import type { FeatureScreen } from '../types';
import { MyFamilyHealthRecordsWrapper, MyHealthRecordsWrapper } from './MyHealthRecordsWrapper';

export const healthRecordsScreens: FeatureScreen[] = [
  {
    name: ScreenNames.MY_HEALTH_RECORDS_SDK,
    navConfig: myHealthRecordsNavConfig,
    // Hands over the component, not an element, so its sign-in hook runs only when it is rendered.
    getComponent: () => MyHealthRecordsWrapper,
  },
  {
    name: ScreenNames.MY_FAMILY_HEALTH_RECORDS_SDK,
    navConfig: myFamilyHealthRecordsNavConfig,
    getComponent: () => MyFamilyHealthRecordsWrapper,
  },
];
