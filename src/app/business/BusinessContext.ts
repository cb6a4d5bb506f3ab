import type { AppConfig } from '@context/shared/appConfig';
import type { BrandingContext } from '@context/shared/branding';
import type { AppContent, ContentArea } from '@context/shared/content';
import type { MenuSection } from '@context/shared/menu';
import { createTheme } from '@context/shared/theme';
import { MappedCache } from '@core/cache';
import { AppEvent, eventBus } from '@core/events';
import type { Logger, Metrics, Theme } from '@core/host';
import { runCleanUp, runLogout } from '@core/lifecycle';
import {
  Analytics,
  type Business,
  type Environment,
  type FeatureSet,
  type GetIcon,
  getMbrUid,
  type Language,
  type MemberContext,
} from '@core/models';
import type { ServiceProvider } from '@core/service';
import { isLoggedInMemberContext } from '@core/utils';
import { randomId } from '@platform/crypto';
import { GEN_AI_ACTION_PREFIX } from '@sdks/dashboard/contract';

import {
  type AnalyticsData,
  getStringValue,
  toAnalyticsData,
  UserAuthenticationStatus,
} from '../analytics/analyticsData';
import { deliverEvent, type EventKind } from '../analytics/deliverEvent';
import { startTrace, stopTrace } from '../analytics/traces';
import { IS_RELEASE_BUILD } from '../environment';
import { isTavrinFeature } from '../featureRegistry';
import { createLogger, type LogService, RemoteLogQueue } from '../logging';
import type { DeviceRegistrationService } from '../push/deviceRegistration';
import type { PushPreferencesService } from '../push/pushPreferences';
import type { AppStateRef } from '../state/appState';
import {
  type AbstractURLProvider,
  ColdServiceConfig,
  coldServiceConfig,
  endpointTable,
  sessionKeepAliveService,
  type TavrinServiceProvider,
} from '../transport';
import { ContentResolver, REMOTE_CONTENT_LOADED } from './ContentResolver';
import { InMemoryCredentialStorage } from './credentialStorage';
import { drawIcon } from './drawIcon';
import { GET_LAZY_FEATURES, GET_PUBLIC_FEATURES } from './endpoints';
import { applyDebugOverrides, enabledNames } from './featureFlags';
import type { ServiceFactory } from './hostService';
import { withoutMissingPartners } from './missingPartners';
import { createServiceContext, type HostServiceContext } from './serviceContext';

const logsSessionId = randomId();

/**
 * Everything that differs by line of business and by brand. It serves one line in one environment, and reads the
 * language and the member from the live app state. What a single feature needs of it lives with that feature, in
 * `src/app/features`, and is built on `forLine` and `hostService`.
 */
export abstract class BusinessContext {
  static readonly remoteContentLoadedKey = REMOTE_CONTENT_LOADED;

  abstract readonly business: Business;
  readonly state: AppStateRef;
  readonly environment: Environment;
  readonly logger: Logger;
  readonly inMemoryCredentialStorage = new InMemoryCredentialStorage();

  /** Connects on the first call, so an environment that the line lacks fails that call and not the whole app. */
  readonly serviceProvider: ServiceProvider & Pick<TavrinServiceProvider, 'getHosts' | 'isOwnHost'> = {
    callService: async (endpoint, body, options) => this.connection.callService(endpoint, body, options),
    getHosts: () => this.connection.getHosts(),
    isOwnHost: (url) => this.connection.isOwnHost(url),
  };

  readonly metrics: Metrics = {
    trackAction: (tag, data) => void this.trackAction(tag, data),
    trackState: (tag, data) => void this.track('state', tag, data),
    startTrace: (name) => startTrace(name),
    stopTrace: (name) => stopTrace(name),
  };

  /** The context of the services that the host builds outside any SDK. */
  readonly serviceContext: HostServiceContext = createServiceContext(this);

  /** The analytics defaults of the signed-in member, once they have been built. */
  analyticsData: AnalyticsData | undefined;

  /** Whether the public features were asked for and have not come. */
  lacksPublicFeatures = false;

  private readonly content = new ContentResolver(this);
  private readonly logQueue = new RemoteLogQueue(() => this.getLogService());
  private readonly cachedServices = new Map<ServiceFactory<unknown>, unknown>();
  private featuresPublic: string[] = [];
  private readonly lazyFeatures = new MappedCache<Set<string>>();
  private branding: { key: string; context: BrandingContext; theme?: Theme } | undefined;
  private heldColdConfig: ColdServiceConfig | undefined;
  private heldConnection: TavrinServiceProvider | undefined;

  constructor(state: AppStateRef) {
    this.state = state;
    this.environment = state.current.environment;
    this.logger = createLogger(this, this.logQueue);
  }

  abstract getBrand(memberContext: MemberContext): BrandingContext;
  abstract getHotMenu(language?: Language): MenuSection[];
  abstract getWebviewUrlProvider(): AbstractURLProvider;
  abstract getPushPreferencesService(): PushPreferencesService;
  /** Absent where the line registers no devices. */
  abstract getPushDeviceRegistrationService(): DeviceRegistrationService | undefined;
  abstract getCachedAnalyticsDefaults(): Promise<AnalyticsData>;
  abstract publishActionItemInteraction(tag: string): Promise<void>;
  protected abstract connect(): TavrinServiceProvider;
  protected abstract getLogService(): LogService;

  // Services

  /** Picks this line's variant of anything: a service class, an adapter, a setting. */
  forLine = <Commercial, Tolva>(variants: { COMMERCIAL: Commercial; TOLVA: Tolva }): Commercial | Tolva =>
    variants[this.business];

  /** The service cache behind `hostService`. */
  localeAwareServiceFactory<Service>(factory: ServiceFactory<Service>): Service {
    if (!this.cachedServices.has(factory)) this.cachedServices.set(factory, factory(this));
    // Each entry is what its own key built.
    return this.cachedServices.get(factory) as Service;
  }

  forgetServices(): void {
    this.cachedServices.clear();
  }

  protected get connection(): TavrinServiceProvider {
    return (this.heldConnection ??= this.connect());
  }

  get serviceConfigCold(): ColdServiceConfig {
    return (this.heldColdConfig ??= new ColdServiceConfig(this, coldServiceConfig[this.environment], endpointTable));
  }

  getSessionKeepAliveService() {
    return sessionKeepAliveService(this.serviceProvider);
  }

  getLogsSessionId(): string {
    return logsSessionId;
  }

  async resendSavedLogs(): Promise<void> {
    await this.logQueue
      .resendSaved()
      .catch((error: unknown) => this.logger.warn('failed to read saved logs', { error }));
  }

  // The member

  /** A switch to a family member's account keeps the session and drops what was loaded for the last member. */
  switchMember(): void {
    this.forgetMember();
    // A partner's page would still know whom it has signed on.
    void this.heldConnection?.clearCookies();
    void runCleanUp('familySwitch');
  }

  /** Logout. Never rejects. */
  async endSession(userInteraction = false): Promise<void> {
    const logout = runLogout(async () => {
      this.inMemoryCredentialStorage.clear();
      await this.heldConnection?.endSession();
    }, userInteraction);
    this.forgetMember();
    await logout;
  }

  protected forgetMember(): void {
    this.forgetServices();
    this.analyticsData = undefined;
  }

  // Branding and content

  /** Rebuilt whenever what selects it has changed: at login, at logout and when another account is chosen. */
  private get currentBranding() {
    const { memberContext } = this.state.current;
    const key = [memberContext.brand?.primaryBrand, memberContext.state, memberContext.planCode].join('#');
    if (this.branding?.key !== key) this.branding = { key, context: this.getBrand(memberContext) };
    return this.branding;
  }

  get brandingContext(): BrandingContext {
    return this.currentBranding.context;
  }

  get theme(): Theme {
    const branding = this.currentBranding;
    const { getAppContent, getIcon } = this;
    return (branding.theme ??= createTheme({ branding: branding.context, getAppContent, getIcon }));
  }

  getIcon: GetIcon = (name, props) => drawIcon(this.brandingContext.iconMap[name], props);

  getImage = (asset: string) => this.brandingContext.getImage(asset);

  getAppContent = (): AppContent => this.content.getAppContent();

  /** Differs once features or published texts have changed, which the app state does not hold. */
  get revision(): string {
    return [this.content.revision, ...this.enabledFeatures].join();
  }

  getContentOverrides(area: ContentArea): Record<string, unknown> {
    return this.content.getContentOverrides(area);
  }

  getAppConfig(): AppConfig {
    const { appLanguage: language, loggedIn } = this.state.current;
    return this.brandingContext.getAppConfig({ environment: this.environment, language, loggedIn });
  }

  // Features

  /** Built anew on every read: take it once when testing several flags. */
  get enabledFeatures(): Set<string> {
    const features = this.getEnabledFeaturesBase();
    return IS_RELEASE_BUILD ? features : applyDebugOverrides(features, this.state.current.debugFeatureFlagOverrides);
  }

  protected getEnabledFeaturesBase(): Set<string> {
    const memberFeatures = this.state.current.memberContext.featureFlags ?? this.brandingContext.enabledFeatures;
    const names = [...this.featuresPublic, ...memberFeatures, ...this.getDefaultEnabledFeatures()];
    return withoutMissingPartners(new Set(names.filter(isTavrinFeature)), this.getAppConfig());
  }

  protected getDefaultEnabledFeatures(): string[] {
    return [];
  }

  /** Loads the features that are on for everyone, signed in or not. */
  async fetchPublicFeatures(): Promise<void> {
    this.lacksPublicFeatures = false;
    try {
      const { features } = await this.serviceProvider.callService(GET_PUBLIC_FEATURES);
      this.featuresPublic = enabledNames(features);
    } catch (error) {
      this.lacksPublicFeatures = true;
      throw error;
    }
    eventBus.emit(AppEvent.CONTEXT_UPDATE);
  }

  /** The member's features of a group that is too slow to work out at login. */
  getEnabledLazyFeatures(featureSet: FeatureSet): Promise<Set<string>> {
    return this.lazyFeatures.getCachedOrExecute(async () => {
      const mbrUid = getMbrUid(this.state.current.memberContext);
      const { features } = await this.serviceProvider.callService(GET_LAZY_FEATURES.setParams({ featureSet, mbrUid }));
      return new Set(enabledNames(features));
    }, featureSet);
  }

  // Analytics

  async mergeAnalyticsDefaults(data: object | undefined): Promise<AnalyticsData> {
    const entries = toAnalyticsData(data);
    if (!isLoggedInMemberContext(this.state.current.memberContext)) {
      return { ...entries, [Analytics.AUTH_STATUS]: UserAuthenticationStatus.UNAUTHENTICATED };
    }
    return { ...(await this.getCachedAnalyticsDefaults()), ...entries };
  }

  trackAction(tag: string, data?: object): Promise<void> {
    // These go into the held record, so that they stay for the member's later events.
    const defaults = this.analyticsData;
    const coverageStatus = getStringValue(this.state.current.memberContext.coverageStatus);
    if (defaults && tag.startsWith(GEN_AI_ACTION_PREFIX)) defaults[Analytics.GEN_AI_USER] = 'Yes';
    if (defaults && coverageStatus) defaults[Analytics.COVERAGE_STATUS] = coverageStatus;
    return this.track('action', tag, data);
  }

  /** Never rejects. */
  track(kind: EventKind, tag: string, data?: object): Promise<void> {
    return deliverEvent(this, kind, tag, data);
  }
}
