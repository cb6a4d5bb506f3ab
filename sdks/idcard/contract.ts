/*
 * Shared vocabulary for the ID card screens: feature keys, route names, route parameters and the
 * storage key. `Screen` ties the parts together, since its values are both the route names in the
 * navigation configs and the keys of `IDCardParamList`. Each config registers a single screen
 * under an app URL and starts on it, the landing in one and the offline screen in the other.
 */
import type { NavConfig } from '@core/host';
import { AppUrl } from '@core/models';

export { ID_CARDS_TAGS } from './tags';

export enum IDCardFeatures {
  APPLE_WALLET = 'APPLE_WALLET',
  APPLE_WALLET_PRIMARY_CONTRACT_MESSAGE = 'APPLE_WALLET_PRIMARY_CONTRACT_MESSAGE',
  CAN_MAIL_TO_PRIMARY_ADDRESS = 'CAN_MAIL_TO_PRIMARY_ADDRESS',
  DIGITAL_ID_CARD_DISCLAIMER = 'DIGITAL_ID_CARD_DISCLAIMER',
  DOWNLOAD_ID_CARD = 'DOWNLOAD_ID_CARD',
  DOWNLOAD_ID_CARD_ALERT = 'DOWNLOAD_ID_CARD_ALERT',
  EMAIL = 'EMAIL',
  FAX = 'FAX',
  FUTURE_ID_CARDS_AVAILABLE_ALERT = 'FUTURE_ID_CARDS_AVAILABLE_ALERT',
  GOOGLE_WALLET = 'GOOGLE_WALLET',
  GO_DIGITAL_EXPERIENCE = 'GO_DIGITAL_EXPERIENCE',
  IDCARD = 'IDCARD',
  IDCARDS_JAA_MESSAGE = 'IDCARDS_JAA_MESSAGE',
  /**
   * The one member whose value differs from its name: a lookup by string has to use
   * 'MULTIPLE_USERS'.
   */
  IDCARD_MULTIPLE_USERS = 'MULTIPLE_USERS',
  IDCARD_V2_EXPERIENCE = 'IDCARD_V2_EXPERIENCE',
  MAIL = 'MAIL',
  OSTREL_STANDALONE = 'OSTREL_STANDALONE',
  REFRESH_DIGITAL_IDCARD = 'REFRESH_DIGITAL_IDCARD',
  SHOW_APPLE_WALLET_BANNERS = 'SHOW_APPLE_WALLET_BANNERS',
  TRANSIENT_IDCARD_FAX_EMAIL = 'TRANSIENT_IDCARD_FAX_EMAIL',
  TRANSIENT_ID_CARD = 'TRANSIENT_ID_CARD',
  TRANSIENT_ID_CARD_HIDE_PLAN_ID = 'TRANSIENT_ID_CARD_HIDE_PLAN_ID',
  UPDATE_MAILING_ADDRESS = 'UPDATE_MAILING_ADDRESS',
  VIEW_IDCARD_WITHOUT_SIGN_IN = 'VIEW_IDCARD_WITHOUT_SIGN_IN',
}

export enum Screen {
  DOWNLOAD = 'DOWNLOAD',
  EMAIL = 'EMAIL',
  FAX = 'FAX',
  LANDING_NAV = 'LANDING_NAV',
  MAIL = 'MAIL',
  OFFLINE = 'OFFLINE',
}

interface IDCardLandingParams {
  /** What to do with the card at once: what its button of that name does. */
  action?: string;
  /**
   * Set by the download confirmation when it goes back to the landing after a successful save.
   */
  showDownloadSuccessAlert?: boolean;
}

/**
 * The landing may be opened without params, so its readers must allow for undefined.
 * `Screen.OFFLINE` has no entry, so a route typed by this list can't name it.
 */
export type IDCardParamList = Record<Screen.DOWNLOAD | Screen.EMAIL | Screen.FAX | Screen.MAIL, undefined> & {
  [Screen.LANDING_NAV]: IDCardLandingParams | undefined;
};

export const idCardSignedInNavConfig: NavConfig = {
  initialRouteName: Screen.LANDING_NAV,
  screens: { [Screen.LANDING_NAV]: AppUrl.IDCARD_LANDING },
};

/** The saved cards, before login. */
export const idCardNavConfig: NavConfig = {
  initialRouteName: Screen.OFFLINE,
  screens: { [Screen.OFFLINE]: AppUrl.IDCARD_OFFLINE },
};

export const IDCARD_STORAGE_KEY = 'IdcardDetails';

/** Stored once the last card is removed, so that the host can tell without deciphering. */
export const offlineIdCardsEmptyValue = 'AAAAAAAAAAAAAAAAAAAAAA==';
