/*
 * Defines the settings of outside vendors in two variants, which defaults.ts uses as the base of
 * its production and lower defaults. The lower variant is written out in full, and the production
 * one is derived from it by overriding only what differs.
 */
import { deepmergeReplaceArray } from '@core/utils';
import { outsideUrl, ownUrl, partnerHost, settings, vendorSettings } from '@platform/settings';
import { system } from '@platform/system';

import type { VendorConfig } from './types';

/**
 * Shared by both variants, which differ only in the host argument given to ownUrl.
 */
const COACHING_SIGN_IN_PATH = '/member/public/api/tcp/webaccount/tavrinIncomingAppSso';

/**
 * The feedback credentials are picked by operating system when the module loads. Whatever is added
 * here also reaches production unless it is overridden below.
 */
export const LOWER_ENVIRONMENT_VENDOR_CONFIG: VendorConfig = {
  appsFlyer: { appId: vendorSettings.appStoreId, customDomains: [`go.test.${settings.commercialDomain}`] },
  apptentive: vendorSettings.feedback[system.os],
  employeeAssistanceProgram: { url: outsideUrl(ownUrl('/employer-select', 'assistance.test')) },
  google: {
    maps: {
      apiKey: vendorSettings.geocodingKey,
      url: outsideUrl(`${vendorSettings.geocodingOrigin}/maps/api/geocode/json?sensor=true`),
    },
    wallet: { issuerId: vendorSettings.walletIssuerId },
  },
  larkAppLink: outsideUrl(ownUrl(COACHING_SIGN_IN_PATH, 'www.test')),
  quantumMetric: {
    key: vendorSettings.sessionReplayKey,
    subscriptionId: 'tavrintest',
    url: outsideUrl('https://tavrintest.session-replay.example/#/users/search?'),
  },
};

/**
 * The merge replaces arrays instead of joining them, so the test domain in customDomains does not
 * carry over into production. Fields not named here, such as the app id, the maps settings, the
 * wallet issuer and the session replay key, keep the values from above.
 */
export const PROD_VENDOR_CONFIG = deepmergeReplaceArray(LOWER_ENVIRONMENT_VENDOR_CONFIG, {
  appsFlyer: { customDomains: [`go.${settings.commercialDomain}`, partnerHost('tavrin.app-links.example')] },
  employeeAssistanceProgram: { url: outsideUrl(ownUrl('/employer-select', 'assistance')) },
  larkAppLink: outsideUrl(ownUrl(COACHING_SIGN_IN_PATH)),
  quantumMetric: { subscriptionId: 'tavrin', url: outsideUrl('https://tavrin.session-replay.example/#/users/search?') },
});
