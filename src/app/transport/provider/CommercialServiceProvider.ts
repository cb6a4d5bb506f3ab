import type { ServiceError } from '@core/errors';
import type { ServiceEndpoint } from '@core/service';

import { setEngagementEnvironmentConfig } from '../engagementServiceConfig';
import { joinUrl } from './request';
import { TavrinServiceProvider } from './TavrinServiceProvider';

/** These answer 404 for a member who simply has none. */
const EXPECTED_NOT_FOUND = new Set([
  'GET_BENEFIT_PLAN_PROGRESS',
  'GET_BENEFITS_FORMULARY',
  'GET_CLAIMS_SUMMARY',
  'GET_CLAIMS_SUMMARY_FED',
  'GET_NSS_PLAN_PROGRESS',
  'GET_PLAN_DOCUMENTS',
]);

export class CommercialServiceProvider extends TavrinServiceProvider {
  constructor(...args: ConstructorParameters<typeof TavrinServiceProvider>) {
    super(...args);
    const { additionalHosts, baseUrl } = this.serviceConfig;
    const imageBasePath = joinUrl(baseUrl, '/massets/dam/engage/');
    setEngagementEnvironmentConfig({
      host: baseUrl,
      contentPath: joinUrl(additionalHosts?.ENGAGEMENT_DCS_HOST ?? baseUrl, '/member/public/api/tcp/utility/content'),
      damImageBasePath: imageBasePath,
      imageBasePath,
      semImageBasePath: joinUrl(baseUrl, '/semassets/'),
    });
  }

  protected override logError(endpoint: ServiceEndpoint, error: ServiceError): void {
    if (error.status !== 404 || !EXPECTED_NOT_FOUND.has(endpoint.configKey)) super.logError(endpoint, error);
  }
}
