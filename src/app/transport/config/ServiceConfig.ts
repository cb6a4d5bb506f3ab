/*
 * Gives each request its base URL, its headers and the hosts it may reach. A configuration joins a
 * fixed environment entry with the live state of the business context, which the getters read at
 * each access, so a login or a change of language shows in the next request. Headers that have to
 * be awaited come from getDynamicEndpointHeaders, apart from the synchronous ones.
 */
import { CoreFeatures } from '@core/features';
import type { EndpointTable, ServiceEndpoint } from '@core/service';
import { botSensor } from '@platform/vendors';

import type { TransportHost } from '../TransportHost';
import type { EnvironmentServiceConfig, TolvaEnvironmentServiceConfig } from './environments';
import { getClientHeaders, getSharedHeaders } from './headers';

/** Where and how one line of business sends its requests in one environment. */
export abstract class ServiceConfig<Entry extends EnvironmentServiceConfig = EnvironmentServiceConfig> {
  readonly timeoutInterval: number = 45_000;

  constructor(
    protected readonly businessContext: TransportHost,
    protected readonly entry: Entry,
  ) {}

  /** Built at each access, so that every request has a transaction id of its own. */
  abstract get headers(): Record<string, string>;

  get baseUrl(): string {
    return this.entry.baseUrl;
  }

  get additionalHosts() {
    return this.entry.additionalHosts;
  }

  /** Every base URL that this configuration can lead to. */
  get hosts(): string[] {
    // Uses the entry's own URL, not the baseUrl getter, which a subclass may point elsewhere.
    return [this.entry.baseUrl, ...Object.values(this.entry.additionalHosts ?? {})];
  }

  get sslPinningDisabled(): boolean {
    // Pinning stays on unless the entry turns it off.
    return this.entry.sslPinningDisabled ?? false;
  }

  getDynamicEndpointHeaders(_endpoint: ServiceEndpoint): Promise<Record<string, string>> {
    return Promise.resolve({});
  }
}

export class CommercialServiceConfig extends ServiceConfig {
  get headers() {
    const { businessContext } = this;
    // Both helpers set a transactionid; the later spread wins, so the request carries a single
    // one.
    return {
      ...getSharedHeaders(businessContext.state.current),
      ...getClientHeaders(businessContext),
      'meta-brandCd': '',
    };
  }
}

/**
 * Sends a logged-in member to the host of their state where the environment has one.
 */
export class TolvaServiceConfig extends ServiceConfig<TolvaEnvironmentServiceConfig> {
  override get baseUrl(): string {
    const { loggedIn, memberContext } = this.businessContext.state.current;
    // Before login, without a state, or for a state missing from the table, this is undefined and
    // the main URL is used.
    const stateUrl = loggedIn && memberContext.state ? this.entry.hotStateBaseUrls?.[memberContext.state] : undefined;
    return stateUrl ?? this.entry.baseUrl;
  }

  override get hosts(): string[] {
    // Lists the hosts of all states, whoever is logged in, because baseUrl can switch to one of
    // them later.
    return [...super.hosts, ...Object.values(this.entry.hotStateBaseUrls ?? {})];
  }

  get headers() {
    const appState = this.businessContext.state.current;
    // The entry's headers come first, so the shared and literal ones below win where names are
    // equal.
    return {
      ...this.entry.headers,
      ...getSharedHeaders(appState),
      'content-type': 'application/json',
      'meta-senderapp': 'tolvambl',
      'x-madt-appversion': this.entry.headers['X-MADT-AppVersion'] ?? '',
      'x-madt-language': appState.appLanguage,
    };
  }
}

/** Serves the endpoints marked `cold`, for both lines. */
export class ColdServiceConfig extends ServiceConfig {
  constructor(
    businessContext: TransportHost,
    entry: EnvironmentServiceConfig,
    private readonly endpointConfig: EndpointTable,
  ) {
    super(businessContext, entry);
  }

  get headers() {
    return getClientHeaders(this.businessContext);
  }

  override async getDynamicEndpointHeaders(endpoint: ServiceEndpoint): Promise<Record<string, string>> {
    // The endpoint must ask for the header in the table and the feature must be on; otherwise the
    // sensor is not called at all.
    const isProtected =
      endpoint.getOptions(this.endpointConfig).akamaiBMPHeader &&
      this.businessContext.enabledFeatures.has(CoreFeatures.AKAMAI_BMP);
    return isProtected ? { 'x-acf-sensor-data': await botSensor.getSensorData() } : {};
  }
}
