import {
  type AppContent,
  type ContentArea,
  type ContentOverrideBlock,
  getContent,
  mergeContentOverrides,
  tavrinContent,
} from '@context/shared/content';
import { AppEvent, eventBus } from '@core/events';
import { deepmergeReplaceArray, overlay, retry } from '@core/utils';

import type { BusinessContext } from './BusinessContext';

/** The marker in resolved content that tells whether the remote document was part of it. */
export const REMOTE_CONTENT_LOADED = '__remoteContentLoaded';

// The areas of a screen are asked for together, and each announcement has the app look at all its texts again.
const MAX_GATHERING_MS = 300;

type Overrides = Record<string, unknown>;
type ContentHost = Pick<BusinessContext, 'brandingContext' | 'business' | 'logger' | 'serviceProvider' | 'state'>;

/** Lays the brand's and the content service's overrides over each other, for the current member and language. */
export class ContentResolver {
  private readonly contentOverridesCache = new Map<string, Overrides>();
  private readonly remoteContentCache = new Map<string, ContentOverrideBlock>();
  private readonly remoteContentLoading = new Set<string>();
  private documentsUnderWay = 0;
  private announcement: ReturnType<typeof setTimeout> | undefined;
  private readonly appContentCache = new WeakMap<Overrides, AppContent>();
  private readonly host: ContentHost;

  constructor(host: ContentHost) {
    this.host = host;
  }

  /** The same record until the language, brand, state or plan changes or the remote document arrives. */
  getContentOverrides(area: ContentArea): Overrides {
    void this.loadRemoteContent(area);

    const { brandingContext, business } = this.host;
    const { appLanguage, memberContext } = this.host.state.current;
    const { planCode, state } = memberContext;
    const remoteOverrides = this.remoteContentCache.get(this.remoteContentCacheKey(area));

    const key = [area, appLanguage, business, brandingContext.brandCode, state, planCode].join('#');
    const held = this.contentOverridesCache.get(key);
    if (held && (held[REMOTE_CONTENT_LOADED] || !remoteOverrides)) return held;

    const brandOverrides = brandingContext.contentOverrides[appLanguage][area] ?? {};
    const block = deepmergeReplaceArray(brandOverrides, remoteOverrides ?? {});
    const resolved = {
      ...mergeContentOverrides(block, { business, brand: brandingContext.brandCode, state, planCode }),
      [REMOTE_CONTENT_LOADED]: remoteOverrides !== undefined,
    };
    this.contentOverridesCache.set(key, resolved);
    return resolved;
  }

  getAppContent(): AppContent {
    const overrides = this.getContentOverrides('app');
    const content =
      this.appContentCache.get(overrides) ?? overlay(tavrinContent[this.host.state.current.appLanguage], overrides);
    this.appContentCache.set(overrides, content);
    return content;
  }

  /** Grows with each document that brings texts. */
  get revision(): number {
    return this.remoteContentCache.size;
  }

  private remoteContentCacheKey(area: ContentArea): string {
    return `${area}#${this.host.state.current.appLocale}`;
  }

  /** Loads an area's document once per locale. After a failure the next request for the area tries again. */
  private async loadRemoteContent(area: ContentArea): Promise<void> {
    const key = this.remoteContentCacheKey(area);
    if (this.remoteContentLoading.has(key)) return;
    this.remoteContentLoading.add(key);
    this.documentsUnderWay++;

    try {
      // Overrides are asked for while rendering, where a call must not start: it raises events that set state.
      await Promise.resolve();
      const document = await retry({ maxAttempts: 3, delay: 1000, exponential: true }, async () =>
        // After a language change the service would answer in the new language.
        key === this.remoteContentCacheKey(area)
          ? getContent(area, this.host.state.current, this.host.serviceProvider)
          : undefined,
      );
      if (!document) {
        this.remoteContentLoading.delete(key);
        return;
      }
      if (Object.keys(document).length === 0) return;
      this.remoteContentCache.set(key, document);
      this.announcement ??= setTimeout(this.announce, MAX_GATHERING_MS);
    } catch (error) {
      this.remoteContentLoading.delete(key);
      this.host.logger.warn(`failed to load remote content for ${area}`, { error });
    } finally {
      if (--this.documentsUnderWay === 0 && this.announcement) this.announce();
    }
  }

  private readonly announce = () => {
    clearTimeout(this.announcement);
    this.announcement = undefined;
    eventBus.emit(AppEvent.CONTEXT_UPDATE);
  };
}
