/*
 * Gathers the style sheets of the pharmacy screens into one object, built from a single theme so
 * that colours and scale agree.
 */
import type { Theme } from '@core/host';

import {
  pharmacyLandingStyles,
  yourPharmacyActionStyles,
  makePaymentSectionStyles,
  prescriptionDataStyles,
} from './screens/PharmacyLanding/pharmacyLandingStyles';
import { ordersDetailStyles, searchAndFilterStyles } from './screens/PharmacyOrders/pharmacyOrdersStyles';

/**
 * Components read these keys from the context, as in styles.searchAndFilter.summary, so renaming
 * one affects them.
 */
export const defaultStyles = (theme: Theme) => ({
  actionStyle: yourPharmacyActionStyles(theme),
  makePaymentStyle: makePaymentSectionStyles(theme),
  ordersDetail: ordersDetailStyles(theme),
  pharmacyLanding: pharmacyLandingStyles(theme),
  prescriptionStyle: prescriptionDataStyles(theme),
  searchAndFilter: searchAndFilterStyles(theme),
});

/**
 * Derived from the function, so a new sheet is typed without a second list to maintain.
 */
export type PharmacyStyles = ReturnType<typeof defaultStyles>;
