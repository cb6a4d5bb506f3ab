import { ENGAGE_PATH, setEngagementEnvironmentConfig } from '../engagementServiceConfig';
import { TavrinServiceProvider } from './TavrinServiceProvider';

/** Below this are the operations of My Health, whichever generation of its screens asks for them. */
const ENGAGEMENT_PATH = 'secure/engagement';

export class TolvaServiceProvider extends TavrinServiceProvider {
  constructor(...args: ConstructorParameters<typeof TavrinServiceProvider>) {
    super(...args);
    const { additionalHosts, baseUrl } = this.serviceConfig;
    const ssoHost = additionalHosts?.ENGAGEMENT_SSO_HOST;
    if (!ssoHost) {
      this.logger.warn('no engagement SSO host set, defaulting to base url - engagement SSOs may not work right');
    }
    setEngagementEnvironmentConfig({
      host: baseUrl + ENGAGEMENT_PATH,
      contentPath: `${baseUrl}public/content`,
      damImageBasePath: `${baseUrl}public/images/dam/engage/`,
      imageBasePath: `${baseUrl}public/images/`,
      semImageBasePath: `${baseUrl}public/images/dam/engage/`,
      ssoHost: ssoHost ?? baseUrl,
    });
  }

  protected override getPath(path: string): string {
    return path.startsWith(ENGAGE_PATH) ? ENGAGEMENT_PATH + path : path;
  }
}
