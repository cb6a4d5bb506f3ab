import { ChangeLocationByCityZip } from '../screens/ChangeLocationByCityZip/ChangeLocationByCityZip';
import { ChangeLocationStreetAddress } from '../screens/ChangeLocationStreetAddress/ChangeLocationStreetAddress';
import { Disclaimer } from '../screens/Disclaimer/Disclaimer';
import { GetCareNow } from '../screens/GetCareNow/GetCareNow';
import { ReroRaroLanding } from '../screens/ReroRaroLanding/ReroRaroLanding';
import { Screen } from './routes';
import type { ProviderFinderScreens } from './types';

export const landingScreens = {
  [Screen.FIND_CARE]: {
    getComponent: () => ReroRaroLanding,
    title: ({ content }) => content.reroRaroLanding.title,
  },
  [Screen.GET_CARE_NOW]: { getComponent: () => GetCareNow, title: ({ content }) => content.getCareNow.title },
  [Screen.CHANGE_LOCATION_CITY_ZIP]: {
    getComponent: () => ChangeLocationByCityZip,
    title: ({ content }) => content.changeLocationByCityZip.title,
  },
  [Screen.CHANGE_LOCATION_STREET_ADDRESS]: {
    getComponent: () => ChangeLocationStreetAddress,
    title: ({ content }) => content.changeLocationStreetAddress.title,
  },
  [Screen.DISCLAIMER]: { getComponent: () => Disclaimer, title: ({ content }) => content.disclaimer.title },
} satisfies ProviderFinderScreens;
