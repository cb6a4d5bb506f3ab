/*
 * Keeps dismissals in the host's key-value store, with false as the default. The alert has one key
 * for the whole store, while the flex card's key ends in the user id, so users dismiss it
 * separately.
 */
import type { KeyValueStorage } from '@core/host';

const BENEFITS_ALERT_DISMISS_KEY = 'alertDismiss';
const FLEX_CARD_REUSE_DISMISS_KEY = 'flexCardDismiss';

export const getAlertDismissFlag = (store: KeyValueStorage) => store.getBool(BENEFITS_ALERT_DISMISS_KEY, false);

export const setAlertDismissFlag = (store: KeyValueStorage, value: boolean) =>
  store.setBool(BENEFITS_ALERT_DISMISS_KEY, value);

export const getFlexCardDismissFlag = (store: KeyValueStorage, userId: string) =>
  store.getBool(FLEX_CARD_REUSE_DISMISS_KEY + userId, false);

export const setFlexCardDismissFlag = (store: KeyValueStorage, userId: string, value: boolean) =>
  store.setBool(FLEX_CARD_REUSE_DISMISS_KEY + userId, value);
