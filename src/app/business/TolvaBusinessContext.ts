/*
 * Supplies the Tolva line's side of a business context, with configuration, session handler and
 * webview provider built on first use and kept. Two overrides shape the features: one widens the
 * inherited defaults with a fixed list and the brand's own, the other takes away what doesn't suit
 * the member's age or restrictions. Analytics defaults need only the member context and the
 * features, so they are made without waiting for any service.
 */
import type { BrandingContext } from '@context/shared/branding';
import { filterMenu, type MenuSection } from '@context/shared/menu';
import { createTolvaBranding, menuConfig } from '@context/tolva';
import { Analytics, Business, type MemberContext, Restriction } from '@core/models';
import { AuthFeatures } from '@sdks/auth/contract';
import { CareGapFeatures } from '@sdks/caregaps/contract';
import { ColdStateFeatures } from '@sdks/coldstate/contract';
import { EngagementFeatures, UntypedEngagementFeatures } from '@sdks/engagement/contract';

import { type AnalyticsData, getStringValue } from '../analytics/analyticsData';
import { generateTolvaAnalyticsInfo } from '../analytics/analyticsDefaults';
import { type LogService, LogServiceTolva } from '../logging';
import { getPushPreferencesServiceTolva } from '../push/pushPreferences';
import {
  endpointTable,
  TolvaServiceConfig,
  tolvaServiceConfig,
  TolvaServiceProvider,
  TolvaSessionHandler,
  TolvaURLProvider,
} from '../transport';
import { BusinessContext } from './BusinessContext';

/**
 * Added to the inherited defaults for this line, whoever the member is.
 */
const DEFAULT_FEATURES = [
  AuthFeatures.ACCOUNT_TYPE_SELECTION,
  AuthFeatures.FUP_VALIDATE_OTP_USE_ACCOUNT_RECOVERY_SERVICE,
  AuthFeatures.GENERIC_AUTH_ERROR,
  AuthFeatures.REGISTRATION_PASSWORD_CONTAINS_AT_LEAST_ONE_SPECIAL_CHARACTER,
  AuthFeatures.REGISTRATION_PASSWORD_CONTAINS_MIXED_CHARACTERS,
  AuthFeatures.REGISTRATION_SERVICE_SECURITY_QUESTIONS,
  AuthFeatures.REGISTRATION_USERNAME_DOES_NOT_HAVE_TWO_LETTERS_FOLLOWED_BY_ALL_NUMBERS,
  AuthFeatures.REGISTRATION_USERNAME_DOES_NOT_START_OR_END_WITH_PERIOD,
  AuthFeatures.REGISTRATION_USERNAME_DOES_NOT_START_WITH_A_NUMBER,
  AuthFeatures.REVIEW_AND_REGISTER,
  AuthFeatures.SHOW_REMEMBER_DEVICE,
  ColdStateFeatures.CHANGE_STATE,
  ColdStateFeatures.PRIVACY_POLICY_EXTERNAL,
  ColdStateFeatures.NONDISCRIMINATION_EXTERNAL,
  ColdStateFeatures.TERMS_OF_USE_EXTERNAL,
];

/**
 * Meant for adults, so getEnabledFeaturesBase removes these from a member under 18.
 */
const ADULT_FEATURES = [
  UntypedEngagementFeatures.LARK,
  UntypedEngagementFeatures.WEBMDHRA,
  EngagementFeatures.PROGRAMS_WEBMD_HEALTH_RISK,
  EngagementFeatures.PROGRAMS_ADULT_HEALTH_RISK_ASSESSMENT,
];

/**
 * Removed from everyone not marked as under 18, which includes a member context without a profile.
 */
const CHILD_FEATURES = [EngagementFeatures.PROGRAMS_CHILD_HEALTH_RISK_ASSESSMENT];

/** The government-sponsored line: Medicaid and Medicare plans, branded by state. */
export class TolvaBusinessContext extends BusinessContext {
  readonly business = Business.TOLVA;

  private heldServiceConfig: TolvaServiceConfig | undefined;
  private heldSessionHandler: TolvaSessionHandler | undefined;
  private webviewProvider: TolvaURLProvider | undefined;

  /**
   * The entry is looked up at every read, so an environment without one throws even when a
   * configuration is already held. The held configuration keeps the entry it was first made with.
   */
  get serviceConfig(): TolvaServiceConfig {
    const entry = tolvaServiceConfig[this.environment];
    if (!entry) throw new Error(`${this.environment} is not supported, please select Tolva environment.`);
    return (this.heldServiceConfig ??= new TolvaServiceConfig(this, entry));
  }

  /**
   * Needs no service configuration, so reading it can't raise the unsupported environment error.
   */
  get sessionHandler(): TolvaSessionHandler {
    return (this.heldSessionHandler ??= new TolvaSessionHandler(endpointTable));
  }

  /**
   * Makes a new provider at each call, but always hands it the held configuration and session
   * handler.
   */
  protected connect(): TolvaServiceProvider {
    const { serviceConfig, serviceConfigCold, sessionHandler } = this;
    return new TolvaServiceProvider(this, endpointTable, serviceConfig, serviceConfigCold, sessionHandler);
  }

  /**
   * Built once and kept across language changes. The two callbacks read brandingContext when they
   * are called, so the kept provider asks the brand that is current then.
   */
  getWebviewUrlProvider(): TolvaURLProvider {
    return (this.webviewProvider ??= new TolvaURLProvider(
      this,
      this.serviceConfig,
      this.connection,
      this.sessionHandler,
      (url) => this.brandingContext.isPortalDeeplink(url),
      () => this.brandingContext.getPortalDeeplinkBootstrapDomainReplacement(),
    ));
  }

  protected getLogService(): LogService {
    return new LogServiceTolva();
  }

  /**
   * This line has no device registration, so callers must be ready for undefined.
   */
  getPushDeviceRegistrationService(): undefined {
    return undefined;
  }

  getPushPreferencesService() {
    return getPushPreferencesServiceTolva();
  }

  getBrand(memberContext: MemberContext): BrandingContext {
    return createTolvaBranding(this, memberContext);
  }

  /**
   * Built anew at each call from the current content and features, so a change in either shows the
   * next time the menu is asked for.
   */
  getHotMenu(): MenuSection[] {
    return filterMenu(menuConfig(this.getAppContent()), [...this.enabledFeatures]);
  }

  /**
   * Joins three lists without removing duplicates. The brand's part is read at call time and so
   * depends on the current brandingContext.
   */
  protected override getDefaultEnabledFeatures(): string[] {
    return [...super.getDefaultEnabledFeatures(), ...DEFAULT_FEATURES, ...this.brandingContext.enabledFeatures];
  }

  protected override getEnabledFeaturesBase(): Set<string> {
    const features = super.getEnabledFeaturesBase();
    const { profile, restrictions } = this.state.current.memberContext;

    // Only removes, never switches on. With under18 true the four adult features go and the child
    // assessment stays if the inherited set had it; with false or no profile it is the reverse.
    for (const feature of profile?.under18 ? ADULT_FEATURES : CHILD_FEATURES) features.delete(feature);
    if (restrictions?.includes(Restriction.ASCA_RESTRICTION)) features.delete(EngagementFeatures.PROGRAMS_YOUR_CARE);
    // This line's back end has no care gaps.
    features.delete(CareGapFeatures.CARE_GAP);
    // Added whatever the inherited set holds. Set.add returns the set itself, so this is the same
    // set that was trimmed above.
    return features.add(AuthFeatures.ACCOUNT_RECOVERY_ALL_OTP_METHODS);
  }

  async getCachedAnalyticsDefaults(): Promise<AnalyticsData> {
    const { memberContext } = this.state.current;
    // Nothing is held at first, and after a change of member the held ID differs; both lead to new
    // defaults. No await stands between this check and the assignment, so the member can't change
    // in between.
    if (this.analyticsData?.[Analytics.USERID] !== getStringValue(memberContext.webGuid)) {
      const defaults = generateTolvaAnalyticsInfo(memberContext, this.enabledFeatures);
      this.analyticsData = { ...defaults, [Analytics.ENV]: this.environment };
    }
    return this.analyticsData;
  }

  /** This line's action items are static, so there is nobody to tell. */
  async publishActionItemInteraction(): Promise<void> {}
}
