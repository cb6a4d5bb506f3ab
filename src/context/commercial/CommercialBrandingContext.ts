/*
 * Supplies the shared branding base with the look, texts and links of a commercial member. Brand
 * and state are read once, at construction, so another member needs a new instance. Without a
 * member both are undefined, and the lookups choose the defaults.
 */
import type { MemberContext } from '@core/models';

import type { AppConfigMap } from '../shared/appConfig';
import { BrandingContext, type BrandingHost } from '../shared/branding';
import { getCommercialAppConfigMap } from './appConfig';
import { getCommercialBrand } from './brands';
import { commercialContent } from './content';

export class CommercialBrandingContext extends BrandingContext {
  /**
   * Assigned after super(), so the base constructor can't read it yet.
   */
  protected readonly appConfigMap: AppConfigMap;

  constructor(businessContext: BrandingHost, memberContext?: MemberContext) {
    const brand = memberContext?.brand?.primaryBrand;
    super(businessContext, getCommercialBrand(brand), commercialContent);
    this.appConfigMap = getCommercialAppConfigMap(brand, memberContext?.state);
  }
}

export function createCommercialBranding(host: BrandingHost, memberContext?: MemberContext): BrandingContext {
  return new CommercialBrandingContext(host, memberContext);
}
