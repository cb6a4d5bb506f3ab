export type { PharmacyService } from './services/PharmacyService';
export type * from './services/types';

export enum PharmacyFeatures {
  ENHANCED_MOBILE_VIEW = 'ENHANCED_MOBILE_VIEW',
  PARTNER_PHARMACY_INTEGRATED = 'PARTNER_PHAR_INTEGRATED',
  PHARMACY = 'PHARMACY',
  PHARMACY_API_MIGRATION = 'PHARMACY_API_MIGRATION',
  PHARMACY_CARVEOUT = 'PHARMACY_CARVEOUT',
  PHARMACY_PRIOR_AUTHORIZATIONS = 'PHARMACY_PRIOR_AUTHORIZATIONS',
  RX_CARVEOUT = 'RX_CARVEOUT',
  RX_CARVEOUT_CDH = 'RX_CARVEOUT_CDH',
  TEMP_PHARMACY_PRIOR_AUTH = 'temp-pharmacyPriorAuthorization',
  VIRTUAL_PHARMACY = 'VIRTUAL_PHARMACY',
}

/** No link opens these screens: the app's pharmacy destination is the pharmacy's own site. */
export enum Screen {
  ORDER_STATUS = 'ORDER_STATUS',
  PHARMACY_LANDING = 'PHARMACY_LANDING',
}

export type PharmacyParamList = Record<Screen, undefined>;
