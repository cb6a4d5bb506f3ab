import { allOf, anyOf, type AuthorizationRule } from '@core/features';
import { AppUrl, Icon } from '@core/models';
import { BenefitsFeatures } from '@sdks/benefits/contract';
import { CareFeatures } from '@sdks/care/contract';
import { CareGapFeatures } from '@sdks/caregaps/contract';
import { CareTeamFeatures } from '@sdks/careteam/contract';
import { ChatbotFeatures } from '@sdks/chatbot/contract';
import { claimSubmissionRule } from '@sdks/claims/contract';
import { ColdStateFeatures } from '@sdks/coldstate/contract';
import { CommunityResourcesFeatures } from '@sdks/communityresources/contract';
import { DashboardFeatures } from '@sdks/dashboard/contract';
import { DocumentsFeatures } from '@sdks/documents/contract';
import { HealthPassFeatures } from '@sdks/healthpass/contract';
import { IDCardFeatures } from '@sdks/idcard/contract';
import { IncentivesFeatures } from '@sdks/incentives/contract';
import { MessageCenterFeatures } from '@sdks/messagecenter/contract';
import { MyHealthDashboardFeatures } from '@sdks/myhealthdashboard/contract';
import { MyHealthRecordsFeatures } from '@sdks/myhealthrecords/contract';
import { PharmacyFeatures } from '@sdks/pharmacy/contract';
import { PreventiveCareGuideFeatures } from '@sdks/preventivecare/contract';
import { ProfileFeatures } from '@sdks/profile/contract';
import { ProviderFinderFeatures } from '@sdks/providerfinder/contract';
import { QuillonServiceCentersFeatures } from '@sdks/quillonservicecenters/contract';
import { RenewalsFeatures } from '@sdks/renewals/contract';

import { menuTexts } from '../content/app/menu';
import { MenuItemId as Id } from './MenuItemId';
import type { MenuLabels, MenuSection, MenuSectionId } from './types';

/** The rules that a tab shares with its menu entry. */
export const rules = {
  claims: allOf(ChatbotFeatures.CLAIMS),
  findCare: anyOf(
    CareFeatures.PROVIDER_FINDER,
    CareFeatures.CARE_TEAM,
    CareFeatures.PROVIDER_FINDER_CASTLIGHT,
    CareFeatures.CASTLIGHT,
    CareFeatures.VIRTUAL_CARE_TEXT_WITH_DOCTOR,
  ),
  pharmacy: anyOf(
    PharmacyFeatures.PHARMACY,
    PharmacyFeatures.PHARMACY_CARVEOUT,
    PharmacyFeatures.PARTNER_PHARMACY_INTEGRATED,
  ),
  programs: anyOf(MyHealthDashboardFeatures.PROGRAMS, DashboardFeatures.HEALTH_WELLNESS),
  telehealth: allOf(CareFeatures.TELEHEALTH),
  wellness: anyOf(DashboardFeatures.ENGAGEMENT),
};

type Entry = [icon: Icon, path?: AppUrl, rule?: AuthorizationRule];

const entries = {
  [Id.ABOUT]: [Icon.ABOUT, AppUrl.ABOUT],
  [Id.ABOUT_FAQ]: [Icon.HELP, AppUrl.ABOUT_FAQ],
  [Id.ADD_FAMILY_MEMBER]: [Icon.PLUS],
  [Id.APP_LANGUAGE]: [Icon.LANGUAGE, AppUrl.APP_LANGUAGE],
  [Id.BENEFITS_HUB]: [
    Icon.TRUST,
    AppUrl.BENEFITS_LANDING,
    anyOf(ChatbotFeatures.BENEFITS, BenefitsFeatures.BENEFITS_STATIC),
  ],
  [Id.CARE_GAP]: [Icon.HEART_HEALTH, AppUrl.CARE_GAP, allOf(CareGapFeatures.CARE_GAP)],
  [Id.CARE_LANDING]: [Icon.STETHOSCOPE, AppUrl.CARE_LANDING, rules.findCare],
  [Id.CARE_TEAM]: [
    Icon.MENU_CARE_TEAM,
    AppUrl.CARE_TEAM,
    anyOf(CareFeatures.CARE_TEAM, CareTeamFeatures.CARE_TEAM_SDK),
  ],
  [Id.CARE_COORDINATOR_CHAT]: [Icon.CHAT, AppUrl.CHATBOT, allOf(ChatbotFeatures.CHAT_CARE_COORDINATOR)],
  [Id.CHATBOT_LIVE]: [Icon.CHAT, AppUrl.CHATBOT, anyOf(ChatbotFeatures.CHAT, ChatbotFeatures.CHATBOT)],
  [Id.CLAIMS_HUB]: [Icon.PAID_BILL, AppUrl.CLAIMS_LANDING, rules.claims],
  [Id.COMMUNITY_RESOURCES]: [
    Icon.HANDSHAKE_HEART,
    AppUrl.COMMUNITY_RESOURCES,
    anyOf(CommunityResourcesFeatures.COMMUNITY_RESOURCES, CommunityResourcesFeatures.COMMUNITY_RESOURCES_EXTERNAL),
  ],
  [Id.CONTACT_US_OVERVIEW]: [Icon.CUSTOMER_SUPPORT, AppUrl.CONTACT_US],
  // A release build has no such destination, and so no entry.
  [Id.DEBUG]: [Icon.COMPUTER_SUPPORT, AppUrl.DEBUG],
  [Id.DOCUMENTS]: [Icon.DOCUMENTS, AppUrl.DOCUMENTS, allOf(DocumentsFeatures.DOCUMENTS)],
  [Id.DOWNLOAD_APP]: [Icon.DOWNLOAD],
  [Id.ENGAGEMENT_PROGRAMS_LANDING]: [Icon.YOGA, AppUrl.ENGAGEMENT_PROGRAMS_LANDING, rules.programs],
  [Id.HEALTHPASS]: [Icon.SYRINGE, AppUrl.HEALTHPASS, allOf(HealthPassFeatures.HEALTHPASS)],
  [Id.ID_CARD_LANDING]: [Icon.ID_CARD, AppUrl.IDCARD_LANDING, allOf(IDCardFeatures.IDCARD)],
  [Id.INCENTIVES]: [
    Icon.LOYALTY,
    AppUrl.INCENTIVES_LANDING,
    anyOf(IncentivesFeatures.INCENTIVES, IncentivesFeatures.SMART_REWARDS),
  ],
  [Id.MANAGE_APPOINTMENTS]: [
    Icon.CALENDAR,
    AppUrl.MANAGE_APPOINTMENTS,
    allOf(ProviderFinderFeatures.FC_PROVIDER_APPOINTMENT_SCHEDULE),
  ],
  [Id.MANAGE_MY_ACCOUNT]: [Icon.LOCK, AppUrl.MANAGE_ACCOUNT],
  [Id.MEM_ENGAGEMENT_HEALTH_DASHBOARD]: [Icon.HEART_WITH_PULSE, AppUrl.MEM_ENGAGEMENT_HEALTH_DASHBOARD, rules.wellness],
  [Id.MESSAGE_CENTER]: [Icon.MESSAGE, AppUrl.MESSAGE_CENTER_SUMMARY, allOf(MessageCenterFeatures.MESSAGE_CENTER)],
  [Id.MY_FHR]: [Icon.FAMILY, AppUrl.MY_FHR, allOf(MyHealthRecordsFeatures.FAMILY_HEALTH_RECORDS)],
  [Id.MY_HEALTH_RECORDS]: [
    Icon.HEALTH_BOOK,
    AppUrl.MY_HEALTH_RECORDS,
    allOf(MyHealthRecordsFeatures.MY_HEALTH_RECORDS),
  ],
  [Id.PHARMACY_LANDING]: [Icon.PILL, AppUrl.PHARMACY_LANDING, rules.pharmacy],
  [Id.PREVENTIVE_CARE_GUIDE]: [
    Icon.TEST_PARTIAL_PASSED,
    AppUrl.PREVENTIVE_CARE_GUIDE,
    allOf(PreventiveCareGuideFeatures.PREVENTIVE_CARE_GUIDE),
  ],
  [Id.PRIMARY_CARE_PROVIDER]: [Icon.MEDICAL_DOCTOR, AppUrl.PRIMARY_CARE_PROVIDER],
  [Id.PRIOR_AUTHORIZATION]: [Icon.CHECKED, AppUrl.PRIOR_AUTHORIZATION],
  [Id.PROFILE]: [Icon.USER_MALE_CIRCLE, AppUrl.PROFILE, allOf(ProfileFeatures.PROFILE)],
  [Id.QUILLON_SERVICE_CENTERS]: [
    Icon.MARKER,
    AppUrl.QUILLON_SERVICE_CENTERS,
    anyOf(QuillonServiceCentersFeatures.QUILLON_SERVICE_CENTERS, ColdStateFeatures.COMMUNITY_SERVICE_CENTERS),
  ],
  [Id.RENEWALS]: [Icon.REFRESH, AppUrl.RENEWALS, allOf(RenewalsFeatures.RENEWALS)],
  [Id.SPENDING]: [Icon.WALLET, AppUrl.SPENDING_ACCOUNTS],
  [Id.SUBMIT_CLAIM]: [Icon.UPLOAD, AppUrl.SUBMIT_CLAIMS, claimSubmissionRule],
  [Id.SWITCH_FAMILY_ACCOUNTS]: [Icon.FAMILY],
  [Id.VIRTUAL_PRIMARY_CARE]: [
    Icon.VIRTUAL_PRIMARY_CARE,
    AppUrl.VIRTUAL_CARE_HUB,
    allOf(CareFeatures.VIRTUAL_PRIMARY_CARE),
  ],
  [Id.VIRTUAL_VISIT]: [Icon.VIDEO_CONFERENCE, AppUrl.VIRTUAL_VISIT, rules.telehealth],
} satisfies Partial<Record<Id, Entry>>;

const sectionIcons: Record<MenuSectionId, Icon> = {
  accountsAndSettings: Icon.COMMERCIAL_DEVELOPMENT_MANAGEMENT,
  care: Icon.STETHOSCOPE,
  claims: Icon.PAID_BILL,
  plans: Icon.TRUST,
  profile: Icon.HEART_WITH_PULSE,
  support: Icon.CUSTOMER_SUPPORT,
};

/** The sections of a line's menu and the entries of each, in order. */
export type MenuLayout = [section: MenuSectionId, items: (keyof typeof entries)[]][];

// Analytics are always in English.
const englishLabels = menuTexts((english) => english).menuItems;

export function buildMenu(layout: MenuLayout, labels: MenuLabels): MenuSection[] {
  return layout.map(([section, items]) => ({
    id: section,
    icon: sectionIcons[section],
    title: labels.sections[section],
    menuItems: items.map((id) => {
      const [icon, path, authorizationRule]: Entry = entries[id];
      const analyticsTag = `Navigation - Hot State - ${englishLabels[id].trim()} Menu`;
      return { id, analyticsTag, authorizationRule, icon, label: labels.menuItems[id], path };
    }),
  }));
}
