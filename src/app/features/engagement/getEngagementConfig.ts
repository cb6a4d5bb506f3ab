import type { AppContent } from '@context/shared/content';
import type { NavigationHandler } from '@core/host';
import { Business, ID, type Language, type MemberContext } from '@core/models';
import { defaultServiceParams, type EngagementConfig, type ScreenList } from '@sdks/engagement';
import type { QuestionnaireService } from '@sdks/myhealthdashboard/contract';

import type { BusinessContext } from '../../business';
import { getServiceConfig } from '../../transport/engagementServiceConfig';
import { getChatHoursService } from './chatHours';
import { getNavigationService } from './navigationService';
import { ssoNavigate } from './ssoNavigate';

/** What the wellness area needs of the host. */
export interface EngagementInput {
  appLanguage: Language;
  businessContext: BusinessContext;
  /** Absent until the back end has named one. */
  clinicalFeatures?: ReadonlySet<string>;
  content: AppContent['engagement'];
  enabledFeatures: ReadonlySet<string>;
  memberContext: MemberContext;
  mockMode: boolean;
  navigationHandler: NavigationHandler;
  questionnaireService: QuestionnaireService;
}

function getEncryptedMcId({ profile }: MemberContext): string {
  const id = profile?.ids?.[ID.ENCRYPTED_MCID];
  if (!id) throw new Error('engagement services require an encrypted MCID to work');
  return id;
}

const withoutSlash = (address: string) => address.replace(/\/$/, '');

/** Nothing is asked for without a name, and the editors may have written a whole address. */
const imageIn = (folder: string) => (name: string) =>
  !name || /^https?:/.test(name) ? name : `${withoutSlash(folder)}/${name.replace(/^\//, '')}`;

function getContextLink(member: MemberContext): EngagementConfig['contextLink'] {
  return {
    brand: member.brand?.primaryBrand,
    canAskDentist: member.business === Business.COMMERCIAL,
    contractEffectiveDate: member.contract?.effectiveDate,
    emulated: member.emulation !== undefined,
    firstName: member.profile?.firstName,
  };
}

const getFeatures = ({ clinicalFeatures = new Set(), enabledFeatures }: EngagementInput): ReadonlySet<string> =>
  new Set([...enabledFeatures, ...clinicalFeatures]);

const keepScreens = (screens: ScreenList) => screens;

export function getEngagementConfig(input: EngagementInput): EngagementConfig {
  const { appLanguage, businessContext, content, memberContext, mockMode, navigationHandler } = input;
  const { endpoint, fetchApi } = getServiceConfig();
  const { damImageBasePath, imageBasePath, semImageBasePath } = endpoint;
  return {
    contentOverrides: content,
    contextLink: getContextLink(memberContext),
    createStackNavigator: keepScreens,
    features: getFeatures(input),
    fetchApi,
    getChatHours: (programCode) => getChatHoursService(businessContext).getChatHours(programCode),
    getDamImage: imageIn(damImageBasePath),
    getImage: imageIn(imageBasePath),
    getSemImage: imageIn(semImageBasePath),
    headerColor: businessContext.theme.colorScheme.secondary,
    language: appLanguage,
    navigation: getNavigationService(navigationHandler, () => businessContext.enabledFeatures),
    serviceOverrides: { clinicalService: input.questionnaireService },
    serviceParams: {
      ...defaultServiceParams,
      basePath: withoutSlash(endpoint.basePath),
      contentPath: withoutSlash(endpoint.contentPath),
      damImageBasePath,
      imagePath: imageBasePath,
      isSnapMember: memberContext.snapPreferred,
      mbrUid: getEncryptedMcId(memberContext),
      mockData: mockMode,
      planCode: memberContext.planCode,
      semImageBasePath,
      stateLob: memberContext.state ?? '',
    },
    ssoNavigate: (payload) => ssoNavigate(navigationHandler, payload),
    track: (kind, tag, data) => void businessContext.track(kind, tag, data),
    viewModelOverrides: {},
  };
}
