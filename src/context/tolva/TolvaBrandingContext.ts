import type { ImageSourcePropType } from 'react-native';

import { type MemberContext, TolvaStateCode } from '@core/models';
import { asEnumOrUndefined, consoleLog } from '@core/utils';
import { isSandboxUrl, originalUrl } from '@platform/settings';

import type { AppConfigMap } from '../shared/appConfig';
import { BrandingContext, type BrandingHost } from '../shared/branding';
import { getTolvaAppConfigMap } from './appConfig';
import { brevantMedicaid, getTolvaBrand, type TolvaBrand } from './brands';
import { getStateContent } from './content/states';
import { tolvaContent } from './content/tolvaContent';

export class TolvaBrandingContext extends BrandingContext {
  protected readonly appConfigMap: AppConfigMap;
  private readonly brand: TolvaBrand;

  constructor(businessContext: BrandingHost, state?: TolvaStateCode, planCode?: string) {
    const brand = state ? getTolvaBrand(state, planCode) : brevantMedicaid;
    super(
      businessContext,
      { ...brand, content: state && getStateContent(state, brand.domain, planCode) },
      tolvaContent,
    );
    this.brand = brand;
    this.appConfigMap = getTolvaAppConfigMap(brand.domain, state, planCode);
  }

  override getImage(asset: string): ImageSourcePropType | undefined {
    const image = super.getImage(asset);
    if (!image) this.businessContext.logger.error(`no image specified for ${asset}`);
    return image;
  }

  override isPortalDeeplink(url: string): boolean {
    const address = originalUrl(url);
    // Apart from its stand-ins for other sites, the sandbox is every brand's portal.
    return isSandboxUrl(address) || (this.brand.isPortal?.(address) ?? true);
  }

  override getPortalDeeplinkBootstrapDomainReplacement(): string | undefined {
    return this.brand.isPortal && this.brand.domain;
  }
}

export function createTolvaBranding(host: BrandingHost, memberContext?: MemberContext): BrandingContext {
  const given = memberContext?.state;
  consoleLog.info(`Updating brand, state is: ${given}`);
  const state = asEnumOrUndefined(TolvaStateCode)(given);
  if (given && !state) consoleLog.warn(`no specific branding context found for state ${given}`);
  return new TolvaBrandingContext(host, state, memberContext?.planCode);
}
