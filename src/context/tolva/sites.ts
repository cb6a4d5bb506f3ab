import type { Translate } from '@core/content';
import { TolvaStateCode } from '@core/models';
import { injectQueryParams, keysOf } from '@core/utils';

import { TOLVA_SEARCH_CLIENT } from '../shared/appConfig/domains';
import { type Site, site } from '../shared/appConfig/sites';

/** The pages of a brand's site in one language, optionally those of one state or plan. */
export function pages(domain: string, t: Translate, folder = ''): Site {
  return (path = '/') => site(`www.${domain}`)(`${t('', '/es')}${folder}${path}`);
}

export function postalCode(state: TolvaStateCode): string {
  if (state === TolvaStateCode.WNYMCD) return 'NY';
  return keysOf(TolvaStateCode).find((name) => TolvaStateCode[name] === state) ?? state;
}

export const stateFolder = (state: TolvaStateCode) => `/${postalCode(state).toLowerCase()}`;

/** The page of the state's own Medicaid agency on which members renew their coverage. */
export const renewalPage = (state: TolvaStateCode): string =>
  site(`medicaid.${postalCode(state).toLowerCase()}.example`)('/renew');

/** A search without a plan's prefix takes that of the member's own card. */
export function providerSearch(domain: string, brand?: string, alphaprefix?: number): string {
  return injectQueryParams(site(`findcare.${domain}`)('/search-providers/'), {
    brand,
    alphaprefix,
    client: TOLVA_SEARCH_CLIENT,
  });
}
