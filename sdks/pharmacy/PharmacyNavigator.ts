import { createFeatureStack } from '@core/navigation';

import { type PharmacyParamList, Screen } from './contract';
import { type PharmacyContextValue, usePharmacyContextOnly } from './PharmacyContext';
import { PharmacyLanding } from './screens/PharmacyLanding/PharmacyLanding';
import { PharmacyOrders } from './screens/PharmacyOrders/PharmacyOrders';

export const PharmacyNavigator = createFeatureStack<PharmacyContextValue, PharmacyParamList>(usePharmacyContextOnly, {
  [Screen.PHARMACY_LANDING]: {
    getComponent: () => PharmacyLanding,
    options: () => ({ headerLeft: () => null }),
    title: ({ content }) => content.pharmacyLanding.pharmacy,
  },
  [Screen.ORDER_STATUS]: {
    getComponent: () => PharmacyOrders,
    title: ({ content }) => content.pharmacyLanding.orderStatus,
  },
});
