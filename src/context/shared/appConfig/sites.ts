import { outsideUrl, settings } from '@platform/settings';

export type Site = (path?: string) => string;

/** Makes the addresses of one outside site, so that a sandbox run leads each of them to a sandbox page. */
export const site =
  (host: string): Site =>
  (path = '/') =>
    outsideUrl(`https://${host}${path}`);

export const tavrinSite = site(`www.${settings.commercialDomain}`);
export const melvaneSite = site('www.melvane.example');
export const fraudReportingSite = site('www.report-health-fraud.example');
