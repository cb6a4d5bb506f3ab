/*
 * Supplies the full app configuration by laying a brand's record over defaults. Two sets of
 * defaults are built once, when the module loads: one for the production environments and one for
 * the rest. withDefaults picks the set by environment, merges the record into it and remembers the
 * result, so later calls with the same record get the same object.
 */
import { Environment } from '@core/models';
import { deepmergeReplaceArray } from '@core/utils';
import { outsideUrl, ownUrl, vendorSettings } from '@platform/settings';

import { site, tavrinSite } from './sites';
import type { AppConfig, BrandConfig, VendorConfig } from './types';
import { LOWER_ENVIRONMENT_VENDOR_CONFIG, PROD_VENDOR_CONFIG } from './vendorConfig';

/**
 * In milliseconds, the unit of keepAliveInterval: 5 * MINUTE is 300,000.
 */
const MINUTE = 60_000;
/**
 * In bytes: the limits below come to 5,242,880 for one file and 10,485,760 for all together.
 */
const MEGABYTE = 1024 * 1024;

/** The environments that hold real members' data. */
const PRODUCTION_ENVIRONMENTS = [
  Environment.PROD,
  Environment.DR,
  Environment.OFFPROD,
  Environment.OFFPROD2,
  Environment.OFFPROD3,
];

const records = (path: string) => outsideUrl(ownUrl(path, 'records'));
const reviews = site('www.provider-reviews.example');
const telehealth = site('www.pellora.example');

// Holds no link that a brand's map may set: a link that a brand leaves out has to stay absent.
function defaultConfig(vendors: VendorConfig, loginHost: string) {
  const config: AppConfig = {
    ...vendors,
    attachmentUploadSize: { singleFileLimit: 5 * MEGABYTE, totalFilesLimit: 10 * MEGABYTE },
    brightcove: { accountId: vendorSettings.videoAccountId, policyKey: vendorSettings.videoPolicyKey },
    externalUrls: {
      about: { faq: tavrinSite('/faq'), rebrandingAlertFaq: tavrinSite('/faq/our-new-name') },
      auth: { oktaLogin: vendorSettings.identityProviderUrl ?? ownUrl('/oauth2/authorize', loginHost) },
      care: { symptomChecker: telehealth('/symptom-checker'), virtualVisit: telehealth('/virtual-visit') },
      covid: { virtualCareRedirectUrl: tavrinSite('/virtual-care') },
      myHealthRecords: {
        myFamilyHealthRecords: records('/family-health-record'),
        myFamilyHealthRecordsWebview: records('/family-health-record/mobile'),
      },
      providerFinder: { rateProvider: '{host}member/rate-provider', viewProviderReviews: reviews('/reviews') },
    },
    keepAliveInterval: 5 * MINUTE,
    medallia: { medalliaKey: vendorSettings.surveyKey },
  };
  // Each set of defaults has its own cache, because one record gives different results over
  // different defaults. The weak keys let a record and its merged result be collected once nothing
  // else refers to the record.
  return { config, composed: new WeakMap<BrandConfig, AppConfig>() };
}

const production = defaultConfig(PROD_VENDOR_CONFIG, 'login');
const lower = defaultConfig(LOWER_ENVIRONMENT_VENDOR_CONFIG, 'login.test');

/** The brand's record over the defaults. The same arguments give the same object, so hooks can depend on it. */
export function withDefaults(record: BrandConfig | undefined, environment: Environment): AppConfig {
  const { config, composed } = PRODUCTION_ENVIRONMENTS.includes(environment) ? production : lower;
  // Must come before the cache: undefined cannot be a WeakMap key, and set would throw.
  if (!record) return config;
  // The cache goes by the identity of the record. A record rebuilt with equal contents is a new
  // key and gives a new object, so callers should keep their tables and not build them per call.
  const result = composed.get(record) ?? deepmergeReplaceArray(config, record);
  composed.set(record, result);
  return result;
}
