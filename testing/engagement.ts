import { defaultServiceParams } from '@sdks/engagement/core/serviceParams';
import type { EngagementServices } from '@sdks/engagement/core/services';
import type { EngagementConfig, NavigationService, ServiceParams } from '@sdks/engagement/core/types';

interface Settings extends Partial<Omit<EngagementConfig, 'navigation' | 'serviceOverrides' | 'serviceParams'>> {
  navigation?: Partial<NavigationService>;
  /** As much of each service as the test calls. */
  serviceOverrides?: { [Name in keyof EngagementServices]?: Partial<EngagementServices[Name]> };
  serviceParams?: Partial<ServiceParams>;
}

/** What the host would start the wellness area with. */
export function engagementConfig({
  navigation,
  serviceOverrides,
  serviceParams,
  ...settings
}: Settings = {}): EngagementConfig {
  return {
    contextLink: { emulated: false },
    createStackNavigator: (screens) => screens,
    features: new Set(),
    fetchApi: jest.fn(),
    getChatHours: async () => [],
    getDamImage: String,
    getImage: String,
    getSemImage: String,
    language: 'EN',
    navigation: {
      getNavigationParams: () => ({}),
      navigate: jest.fn(),
      pop: jest.fn(),
      push: jest.fn(),
      replace: jest.fn(),
      ...navigation,
    },
    serviceOverrides: (serviceOverrides ?? {}) as EngagementConfig['serviceOverrides'],
    serviceParams: {
      ...defaultServiceParams,
      basePath: 'https://api.example',
      mbrUid: 'maria',
      mockData: false,
      ...serviceParams,
    },
    ssoNavigate: jest.fn(),
    track: jest.fn(),
    viewModelOverrides: {},
    ...settings,
  };
}
