import { setEngagementEnvironmentConfig } from '../engagementServiceConfig';
import { TavrinServiceProvider } from './TavrinServiceProvider';

export class TolvaServiceProvider extends TavrinServiceProvider {
  constructor(...args: ConstructorParameters<typeof TavrinServiceProvider>) {
    super(...args);
    const { additionalHosts, baseUrl } = this.serviceConfig;
    const ssoHost = additionalHosts?.ENGAGEMENT_SSO_HOST;
    if (!ssoHost) {
      this.logger.warn('no engagement SSO host set, defaulting to base url - engagement SSOs may not work right');
    }
    setEngagementEnvironmentConfig({
      host: `${baseUrl}secure/engagement`,
      contentPath: `${baseUrl}public/content`,
      damImageBasePath: `${baseUrl}public/images/dam/engage/`,
      imageBasePath: `${baseUrl}public/images/`,
      semImageBasePath: `${baseUrl}public/images/dam/engage/`,
      ssoHost: ssoHost ?? baseUrl,
    });
  }
}
