/*
 * Supplies the commercial line's side of a business context: service configuration, session
 * handling, webview addresses, menu, features and analytics defaults. The configuration and the
 * session handler are built on first use and kept, and reading one builds what it depends on.
 * Analytics defaults join a personalization session with eligibilities that arrive from outside
 * through resolveEligibilities; a promise held in a field links the side that waits with the side
 * that delivers. forgetMember ends that wait and starts a new one, so no member's answer reaches
 * the next.
 */
import { createCommercialBranding } from '@context/commercial';
import type { BrandingContext } from '@context/shared/branding';
import { AppName, getHotMenu, type MenuSection } from '@context/shared/menu';
import { watchMember } from '@core/lifecycle';
import { Analytics, type Eligibility, Business, type Language, type MemberContext } from '@core/models';
import { AuthFeatures } from '@sdks/auth/contract';
import { CareFeatures } from '@sdks/care/contract';
import { IDCardFeatures } from '@sdks/idcard/contract';
import { MessageCenterFeatures } from '@sdks/messagecenter/contract';

import { type AnalyticsData, getStringValue } from '../analytics/analyticsData';
import { generateAnalyticsInfo } from '../analytics/analyticsDefaults';
import { type LogService, LogServiceCommercial } from '../logging';
import { getDeviceRegistrationServiceCommercial } from '../push/deviceRegistration';
import { getPushPreferencesServiceCommercial } from '../push/pushPreferences';
import type { AppStateRef } from '../state/appState';
import {
  CommercialServiceConfig,
  commercialServiceConfig,
  CommercialServiceProvider,
  CommercialSessionHandler,
  CommercialURLProvider,
  endpointTable,
  isCommercialEnvironment,
} from '../transport';
import { BusinessContext } from './BusinessContext';
import type { ServiceFactory } from './hostService';

/** What analytics need of the home dashboard's personalization service. */
export interface PersonalizationChannel {
  getPersonalizationSession(): Promise<{ personalizedSessionId?: string }>;
  publishActionItemInteraction(tag: string): Promise<unknown>;
}

type Eligibilities = readonly Eligibility[];

/**
 * Pairs a promise with the function that settles it, so one method can wait while another
 * delivers. The executor runs at once, so the variable is set before the return, and calls after
 * the first change nothing.
 */
function awaitedEligibilities() {
  let resolve: (eligibilities: Eligibilities) => void;
  const promise = new Promise<Eligibilities>((settle) => (resolve = settle));
  return { promise, resolve: (eligibilities: Eligibilities) => resolve(eligibilities) };
}

export class CommercialBusinessContext extends BusinessContext {
  readonly business = Business.COMMERCIAL;

  /**
   * Without a loader the session ID stays undefined and interactions go nowhere, both without an
   * error.
   */
  private readonly loadPersonalization: ServiceFactory<Promise<PersonalizationChannel>> | undefined;
  /**
   * Replaced for each member, so code that waits must keep the object it started with. Comparing
   * that object with this field tells whether the member is still the same.
   */
  private eligibilities = awaitedEligibilities();
  private heldServiceConfig: CommercialServiceConfig | undefined;
  private heldSessionHandler: CommercialSessionHandler | undefined;
  private webviewProvider: CommercialURLProvider | undefined;

  constructor(state: AppStateRef, loadPersonalization?: ServiceFactory<Promise<PersonalizationChannel>>) {
    super(state);
    this.loadPersonalization = loadPersonalization;
  }

  /**
   * The environment is checked at every read, before the held configuration is returned. The
   * configuration itself is made once, from the entry of the first environment that passes.
   */
  get serviceConfig(): CommercialServiceConfig {
    const { environment } = this;
    if (!isCommercialEnvironment(environment)) {
      throw new Error(`${environment} is not supported, please select Commercial environment.`);
    }
    return (this.heldServiceConfig ??= new CommercialServiceConfig(this, commercialServiceConfig[environment]));
  }

  get sessionHandler(): CommercialSessionHandler {
    return (this.heldSessionHandler ??= new CommercialSessionHandler(this, endpointTable, this.serviceConfig));
  }

  /**
   * Each call makes a new provider around the held configuration and session handler, so session
   * state in the handler outlives a reconnect.
   */
  protected connect(): CommercialServiceProvider {
    const { serviceConfig, serviceConfigCold, sessionHandler } = this;
    return new CommercialServiceProvider(this, endpointTable, serviceConfig, serviceConfigCold, sessionHandler);
  }

  /**
   * Builds a new provider on the first call and whenever the app language differs from the one the
   * held provider started with; otherwise the same provider comes back.
   */
  getWebviewUrlProvider(): CommercialURLProvider {
    if (this.webviewProvider?.initialLanguage !== this.state.current.appLanguage) {
      this.webviewProvider = new CommercialURLProvider(this, this.serviceConfig, this.connection, this.sessionHandler);
    }
    return this.webviewProvider;
  }

  /** The bot-manager sensor guards the host of the logged-out calls. */
  getAkamaiBmpDomain(): string {
    return this.serviceConfigCold.baseUrl;
  }

  protected getLogService(): LogService {
    return new LogServiceCommercial(this.serviceProvider);
  }

  getPushDeviceRegistrationService() {
    return getDeviceRegistrationServiceCommercial(this, this.serviceProvider);
  }

  getPushPreferencesService() {
    return getPushPreferencesServiceCommercial(this, this.serviceProvider);
  }

  getBrand(memberContext: MemberContext): BrandingContext {
    return createCommercialBranding(this, memberContext);
  }

  /**
   * Copies sections and items instead of writing into them. Each item's subLabel comes from the
   * app content by item id, and is undefined where the content has none.
   */
  getHotMenu(language: Language = this.state.current.appLanguage): MenuSection[] {
    const subLabels: Partial<Record<string, string>> = this.getAppContent().menuConfig.subLabels;
    const sections = getHotMenu({ features: [...this.enabledFeatures], language, appName: AppName.ONE_TAVRIN });
    return sections.map((section) => ({
      ...section,
      menuItems: section.menuItems.map((item) => ({ ...item, subLabel: subLabels[item.id] })),
    }));
  }

  protected override getEnabledFeaturesBase(): Set<string> {
    const features = super.getEnabledFeaturesBase();
    // Looks at the inherited set, so the message center's access flag follows virtual primary care
    // and needs no flag of its own.
    if (features.has(CareFeatures.VIRTUAL_PRIMARY_CARE))
      features.add(MessageCenterFeatures.VIRTUAL_PRIMARY_CARE_ACCESS);
    return features
      .add(IDCardFeatures.CAN_MAIL_TO_PRIMARY_ADDRESS)
      .add(AuthFeatures.OKTA_REGISTRATION_SERVICES)
      .add(AuthFeatures.ADD_RECOVERY_NUMBER);
  }

  /** A signed-in member's analytics wait for this, after each login and each family switch. */
  resolveEligibilities(eligibilities: Eligibilities): void {
    // Only the first call per member counts. A later one is ignored until forgetMember has put a
    // new promise in place.
    this.eligibilities.resolve(eligibilities);
  }

  protected override forgetMember(): void {
    super.forgetMember();
    // Lets the events go that still wait for the last member's eligibilities.
    this.eligibilities.resolve([]);
    // Must come after the resolve above: the other way round, the empty list would settle the new
    // member's promise and leave the old waiters hanging.
    this.eligibilities = awaitedEligibilities();
  }

  /**
   * Returns the held defaults while they carry the current member's webGuid, else gathers new
   * ones. That wait lasts until resolveEligibilities or forgetMember is called.
   */
  async getCachedAnalyticsDefaults(): Promise<AnalyticsData> {
    const { memberContext } = this.state.current;
    if (this.analyticsData?.[Analytics.USERID] === getStringValue(memberContext.webGuid)) return this.analyticsData;

    // Both are read before the first await, so they belong to the same member as memberContext
    // even if someone else signs in during the wait.
    const { eligibilities, enabledFeatures } = this;
    const [sessionId, contracts] = await Promise.all([this.getPersonalizedSessionId(), eligibilities.promise]);
    const defaults = {
      ...generateAnalyticsInfo(memberContext, enabledFeatures, sessionId, contracts),
      [Analytics.ENV]: this.environment,
    };
    // The member may have left while we waited.
    if (eligibilities === this.eligibilities) this.analyticsData = defaults;
    // The caller still gets the defaults of the member it asked for, even when they were not kept.
    return defaults;
  }

  /** Gives nothing to a member who leaves meanwhile: the session that its calls need is ending. */
  private async getPersonalization(): Promise<PersonalizationChannel | undefined> {
    // Has to start before the await, or a departure during loading would go unnoticed.
    const hasMemberLeft = watchMember();
    const personalization = await this.loadPersonalization?.(this);
    return hasMemberLeft() ? undefined : personalization;
  }

  /**
   * Turns a failure into undefined, so a broken personalization service costs the analytics
   * defaults their session ID but doesn't reject them.
   */
  private async getPersonalizedSessionId(): Promise<string | undefined> {
    try {
      const personalization = await this.getPersonalization();
      return (await personalization?.getPersonalizationSession())?.personalizedSessionId;
    } catch (error) {
      this.logger.error('failed to get the personalization session', { error, remote: true });
      return undefined;
    }
  }

  /**
   * Failures are logged and not passed on, so callers need no handling. When logged out it returns
   * before the personalization service is loaded.
   */
  async publishActionItemInteraction(tag: string): Promise<void> {
    if (!this.state.current.loggedIn) return;
    try {
      const personalization = await this.getPersonalization();
      await personalization?.publishActionItemInteraction(tag);
    } catch (error) {
      this.logger.error('Error publishing the action item analytic interaction tag', { error, interactionTag: tag });
    }
  }
}
