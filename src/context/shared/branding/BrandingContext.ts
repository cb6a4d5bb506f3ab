import type { ImageSourcePropType } from 'react-native';

import type { ColorSchemeOverrides, Logger } from '@core/host';
import type { Environment, IconMap, Language } from '@core/models';
import { deepmerge, lazyValues } from '@core/utils';

import { type AppConfig, type AppConfigMap, LoginStatus, withDefaults } from '../appConfig';
import type { ContentOverrideTree } from '../content/mergeContentOverrides';
import { iconMap } from '../theme/iconMap';
import type { ImageAsset } from './ImageAsset';

/** What a branding context needs of the business context that owns it. */
export interface BrandingHost {
  readonly logger: Logger;
}

export type BrandImages = Partial<Record<ImageAsset, ImageSourcePropType>>;

/** One row of a line's table of brands. */
export interface BrandDefinition {
  /** Selects content overrides. The Florida brands have none. */
  brandCode: string | null;
  colors?: ColorSchemeOverrides;
  content?: ContentOverrideTree;
  features?: readonly string[];
  images: BrandImages;
  /** The micro apps' theme. Brands without one look like the parent brand there. */
  themeKey?: string;
}

export interface AppConfigQuery {
  environment: Environment;
  language: Language;
  loggedIn: boolean;
}

/** Everything that differs by plan brand, for one member. Screens reach it through the business context. */
export abstract class BrandingContext {
  readonly brandCode: string | null;
  readonly colorSchemeOverrides: ColorSchemeOverrides;
  /** The line's overrides with the brand's laid over them. */
  readonly contentOverrides: ContentOverrideTree;

  constructor(
    protected readonly businessContext: BrandingHost,
    private readonly definition: BrandDefinition,
    lineContent: ContentOverrideTree,
  ) {
    this.brandCode = definition.brandCode;
    this.colorSchemeOverrides = definition.colors ?? {};
    this.contentOverrides = lazyValues(lineContent, (areas, language) =>
      deepmerge(areas, definition.content?.[language]),
    );
  }

  get enabledFeatures(): Set<string> {
    return new Set(this.definition.features);
  }

  get themeKey(): string {
    return this.definition.themeKey ?? 'brevant';
  }

  get iconMap(): IconMap {
    return iconMap;
  }

  getImage(asset: string): ImageSourcePropType | undefined {
    const images: Partial<Record<string, ImageSourcePropType>> = this.definition.images;
    return images[asset];
  }

  getAppConfig({ environment, language, loggedIn }: AppConfigQuery): AppConfig {
    const loginStatus = loggedIn ? LoginStatus.HOT_STATE : LoginStatus.COLD_STATE;
    return withDefaults(this.appConfigMap[loginStatus][language][environment], environment);
  }

  /** Whether `url` is a page of the brand's member portal. */
  isPortalDeeplink(_url: string): boolean {
    return true;
  }

  getPortalDeeplinkBootstrapDomainReplacement(): string | undefined {
    return undefined;
  }

  protected abstract readonly appConfigMap: AppConfigMap;
}
