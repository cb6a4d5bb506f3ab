import { ActivityMonitor } from '../session/activity/ActivityMonitor';
import { BenefitsContext } from './benefits/BenefitsContext';
import { CareContext } from './care/CareContext';
import { CareTeamContext } from './careteam/CareTeamContext';
import { ChatbotContext } from './chatbot/ChatbotContext';
import { ClaimsContext } from './claims/ClaimsContext';
import { DashboardContext } from './dashboard/DashboardContext';
import { DocumentsContext } from './documents/DocumentsContext';
import { FamilyAccountsWrapper } from './familyaccounts/FamilyAccountsWrapper';
import { IncentivesContext } from './incentives/IncentivesContext';
import { MessageCenterContext } from './messagecenter/MessageCenterContext';
import { MyHealthDashboardContext } from './myhealthdashboard/MyHealthDashboardContext';
import { PharmacyContext } from './pharmacy/PharmacyContext';
import { BiometricLoginWrapper } from './profile/biometricLogin';
import { ProfileContext } from './profile/ProfileContext';
import { ProviderFinderContext } from './providerfinder/ProviderFinderContext';
import type { GetProvider, SharedContexts } from './types';

/** The features whose services others use. They nest in their fixed order and start afresh after a family switch. */
export const sharedContexts: SharedContexts = {
  // One line for each feature.
  care: () => CareContext,
  careTeam: () => CareTeamContext,
  messageCenter: () => MessageCenterContext,
  dashboard: () => DashboardContext,
  benefits: () => BenefitsContext,
  pharmacy: () => PharmacyContext,
  incentives: () => IncentivesContext,
  documents: () => DocumentsContext,
  claims: () => ClaimsContext,
  profile: () => ProfileContext,
  chatbot: () => ChatbotContext,
  providerFinder: () => ProviderFinderContext,
  myHealthDashboard: () => MyHealthDashboardContext,
};

/** Providers around the whole signed-in app, outermost first. They last until logout, through any family switch. */
export const sessionProviders: GetProvider[] = [
  () => ActivityMonitor,
  // One line for each feature.
  () => FamilyAccountsWrapper,
  () => BiometricLoginWrapper,
];
